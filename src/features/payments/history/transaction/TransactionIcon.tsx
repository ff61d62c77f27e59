import type { FundsTransaction } from '@/api';
import { getTransactionType, type TransactionTypes } from '@/core/units/transactions';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { useTheme } from '@/ui/theme';

const ICONS: Record<TransactionTypes, IconName> = {
  deposit: 'ArrowToLineBottom',
  withdrawal: 'ArrowFromLineBottom',
  transfer: 'Transfer',
  ct_commission: 'Transfer',
};

export function TransactionIcon({ transaction, size }: { transaction: FundsTransaction; size: number }) {
  const { colors } = useTheme();
  return (
    <Icon
      name={ICONS[getTransactionType(transaction)]}
      width={size}
      height={size}
      color={colors.grayTitles}
    />
  );
}
