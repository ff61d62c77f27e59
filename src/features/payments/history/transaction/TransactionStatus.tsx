import type { FundsTransaction } from '@/api';
import { getTransactionStatus } from '@/core/units/transactions';
import { type TextKey, useTranslation } from '@/i18n';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';

interface Look {
  icon: IconName;
  label: TextKey;
}

const LOOKS: Partial<Record<ReturnType<typeof getTransactionStatus>, Look>> = {
  inProgress: { icon: 'Clock', label: 'common:statuses.in_progress' },
  success: { icon: 'CheckCircle', label: 'common:statuses.success' },
  cancelled: { icon: 'XMarkCircle', label: 'common:statuses.cancelled' },
  rejected: { icon: 'XMarkCircle', label: 'common:statuses.rejected' },
};

const FAILED: Look = { icon: 'XMarkCircle', label: 'common:statuses.error' };

const lookOf = (transaction: FundsTransaction) => LOOKS[getTransactionStatus(transaction)] ?? FAILED;

export function TransactionStatusIcon({ transaction }: { transaction: FundsTransaction }) {
  const { colors } = useTheme();
  return <Icon name={lookOf(transaction).icon} width={RV(14)} height={RV(14)} color={colors.grayTitles} />;
}

export function TransactionStatusLabel({ transaction }: { transaction: FundsTransaction }) {
  const { t } = useTranslation();
  return <Text variant="secondary17-500">{t(lookOf(transaction).label)}</Text>;
}
