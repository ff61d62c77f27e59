import { type FinancialUnit, isAccount } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { Tooltip } from '../Tooltip';

interface SelfRebateTooltipProps {
  item: FinancialUnit;
  /** Whether the icon lies on a selected card, which is green. */
  selected: boolean;
}

/** Marks an account whose partner is also the account's owner. */
export function SelfRebateTooltip({ item, selected }: SelfRebateTooltipProps) {
  const { t } = useTranslation('funds');
  if (!isAccount(item) || !item.partnerEmail || item.partnerEmail !== item.userEmail) return null;
  return (
    <Tooltip tooltipText={t('self_rebate_account')} iconName={selected ? 'SelfRebateWhite' : 'SelfRebate'} />
  );
}
