import type { KycRecord, ObjectOfProof } from '@/api';
import { useLocalizable } from '@/core/hooks/useLocalizable';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { statusToDescription, statusToIconName, statusToTranslate } from '../gate/kycTables';
import { Notification } from './Notification';

/** An identity document may prove the address as well: then there is nothing to ask for. */
function asksForAddress({ documentTypes }: KycRecord, address: ObjectOfProof): boolean {
  if (address.status === 'rejected') return true;
  return (
    !!documentTypes &&
    !Object.values(documentTypes).some(
      ({ name, pages }) =>
        address.implicitDocumentTypes?.includes(name) && pages.some(({ uploaded }) => uploaded),
    )
  );
}

interface KycStepsNotificationProps {
  record?: KycRecord;
  onPress: (kind: ObjectOfProof['kind']) => void;
}

/** How each step of the verification stands. */
export function KycStepsNotification({ record, onPress }: KycStepsNotificationProps) {
  const { t } = useTranslation('common');
  const localize = useLocalizable();
  const steps = record?.objectsOfProof
    ?.filter((step) => step.name !== 'Address' || asksForAddress(record, step))
    .sort((one, other) => one.order - other.order);
  if (!steps?.length) return null;

  return (
    <Box gap="s10">
      {steps.map(({ id, kind, displayName, status }) => (
        <Notification
          key={id}
          icon={statusToIconName[status]}
          title={`${localize(displayName)}: ${t(statusToTranslate[status])}`}
          subtitle={t(statusToDescription[status])}
          onPress={() => onPress(kind)}
        />
      ))}
    </Box>
  );
}
