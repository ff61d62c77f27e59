import { useTranslation } from '@/i18n';
import { Card, Text } from '@/ui/kit';

interface RejectedMessageProps {
  reason?: string | null;
  /** Whether the backend's automatic check rejected the document, and not a reviewer. */
  isAutomatic?: boolean;
}

export function RejectedMessage({ reason, isAutomatic }: RejectedMessageProps) {
  const { t } = useTranslation('kyc');
  const because = reason ? ` (${reason})` : '';
  return (
    <Card variant="danger" backgroundColor={isAutomatic ? 'dangerButtonBackground' : 'redBadge'}>
      <Text variant="secondary16-400">
        <Text variant="secondary16-400" color={isAutomatic ? 'dangerTextColor' : 'fireDark'}>
          {t('documentStatus')}
        </Text>
        {` ${t('documentRejected')} ${t('reuploadDocument')}${isAutomatic ? '.' : ''}${because}`}
      </Text>
    </Card>
  );
}
