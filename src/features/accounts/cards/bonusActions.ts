import type { MetaAccountBonus } from '@/api';
import type { TextPath } from '@/i18n';

type BonusText = Extract<TextPath<'funds'>, `overview.bonusAdditionalInfo.${string}`>;

export interface BonusAction {
  operation: 'transferCreditToBalance' | 'deactivateBonus';
  button: BonusText;
  isEnabled: (bonus: MetaAccountBonus) => boolean;
  /** Title of the confirmation sheet. */
  title: BonusText;
  description: BonusText;
  /**
   * The amount that the description of the confirmation sheet names. The sheet has no description if the amount is
   * zero.
   */
  sum: (bonus: MetaAccountBonus) => number;
  profit: (bonus: MetaAccountBonus) => number;
  /** Shows the minimum profit even after the profit has reached it. */
  alwaysNamesMinimum?: boolean;
}

const credit = (bonus: MetaAccountBonus) => bonus.credit;
const available = (bonus: MetaAccountBonus) => bonus.availableAmountForTransfer;
const hasAvailable = (bonus: MetaAccountBonus) => available(bonus) > 0;

/** The action that is available for the money of a bonus, by the bonus type. Other types have no action. */
export const bonusActions: Partial<Record<MetaAccountBonus['type'], BonusAction>> = {
  transactionWithCreditTransfer: {
    operation: 'transferCreditToBalance',
    button: 'overview.bonusAdditionalInfo.transferCreditButton',
    isEnabled: ({ canTransferCreditToBalance }) => canTransferCreditToBalance,
    title: 'overview.bonusAdditionalInfo.transferCreditButton',
    description: 'overview.bonusAdditionalInfo.transferCreditDescription',
    sum: available,
    profit: credit,
  },
  voucher: {
    operation: 'transferCreditToBalance',
    button: 'overview.bonusAdditionalInfo.withdrawProfitButton',
    isEnabled: hasAvailable,
    title: 'overview.bonusAdditionalInfo.voucherCreditButton',
    description: 'overview.bonusAdditionalInfo.voucherCreditDescription',
    sum: credit,
    profit: credit,
    alwaysNamesMinimum: true,
  },
  metaAccount: {
    operation: 'deactivateBonus',
    button: 'overview.bonusAdditionalInfo.withdrawProfitButton',
    isEnabled: hasAvailable,
    title: 'overview.bonusAdditionalInfo.withdrawProfitButton',
    description: 'overview.bonusAdditionalInfo.withdrawProfitDescription',
    sum: available,
    profit: available,
  },
};
