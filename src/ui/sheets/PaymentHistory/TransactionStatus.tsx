import type { FundsTransaction } from '@/api';
import { getTransactionStatus, getTransactionType, type TransactionTypes } from '@/core/units/transactions';
import { type TextKey, useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';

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

interface Look {
  icon: IconName;
  label: TextKey;
}

const LOOKS: Record<ReturnType<typeof getTransactionStatus>, Look> = {
  inProgress: { icon: 'Clock', label: 'common:statuses.in_progress' },
  success: { icon: 'CheckCircle', label: 'common:statuses.success' },
  cancelled: { icon: 'XMarkCircle', label: 'common:statuses.cancelled' },
  rejected: { icon: 'XMarkCircle', label: 'common:statuses.rejected' },
  error: { icon: 'XMarkCircle', label: 'common:statuses.error' },
  none: { icon: 'XMarkCircle', label: 'common:statuses.error' },
};

/** For a status that is added later. Shown as an error, it would make the user pay a second time. */
const UNKNOWN: Look = { icon: 'ExclamationCircle', label: 'common:statuses.unknown' };

const lookOf = (transaction: FundsTransaction) => LOOKS[getTransactionStatus(transaction)] ?? UNKNOWN;

export function TransactionStatusIcon({ transaction }: { transaction: FundsTransaction }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { icon, label } = lookOf(transaction);
  return (
    <Box accessibilityRole="image" accessibilityLabel={t(label)}>
      <Icon name={icon} width={RV(14)} height={RV(14)} color={colors.grayTitles} />
    </Box>
  );
}

export function TransactionStatusLabel({ transaction }: { transaction: FundsTransaction }) {
  const { t } = useTranslation();
  return <Text variant="secondary17-500">{t(lookOf(transaction).label)}</Text>;
}
