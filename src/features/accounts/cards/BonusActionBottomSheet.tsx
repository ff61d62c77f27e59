import type { Ref } from 'react';
import { api, type MetaAccountBonus } from '@/api';
import { useAction } from '@/core/hooks';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, ConfirmQuestion, ConfirmSheet, Disc, Icon, useSheet } from '@/ui/kit';
import { RV } from '@/ui/theme';
import type { BonusAction } from './bonusActions';

interface BonusActionBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  action: BonusAction;
  bonus: MetaAccountBonus;
  /** The account's currency, which is also the currency of the bonus. */
  currency: string;
}

/** Asks for a confirmation before money of a bonus is moved. */
export function BonusActionBottomSheet({ ref, action, bonus, currency }: BonusActionBottomSheetProps) {
  const { t } = useTranslation('funds');
  const sheet = useSheet(ref);

  const payout = useAction({
    name: 'BonusActionBottomSheet',
    key: bonus.bonusOperationId,
    perform: () => api.user.bonus.program[action.operation](bonus.bonusOperationId),
    movesMoney: true,
    invalidates: [api.user.meta.getInfoUrl],
    onFailure: () => sheet.current?.dismiss(),
  });

  // The screen goes on refetching the account, so the profit may be gone while the sheet is open.
  const isBlocked = !payout.isBusy && !action.isEnabled(bonus);
  const money = (amount: number) => formatMoney(amount, { currency });
  const sum = action.sum(bonus);
  const noProfit = `${t('overview.bonusAdditionalInfo.profitForWithdrawal')}: ${money(0)}`;

  return (
    <ConfirmSheet
      ref={sheet}
      action={payout}
      isBlocked={isBlocked}
      termsFrom={api.user.meta.account.getAllUrl}
    >
      <ConfirmQuestion
        picture={
          <Disc size={RV(96)} backgroundColor="card">
            <Icon name="Withdrawal" width={RV(40)} height={RV(40)} />
          </Disc>
        }
        title={t(action.title)}
        text={sum ? t(action.description, { sum: money(sum) }) : isBlocked ? noProfit : undefined}
      />
    </ConfirmSheet>
  );
}
