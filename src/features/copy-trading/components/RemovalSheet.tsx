import type { ComponentProps } from 'react';
import {
  Box,
  Button,
  type ButtonProps,
  ConfirmSheet,
  type ConfirmSheetProps,
  MaintenanceAlert,
  Text,
  useSheet,
} from '@/ui/kit';

interface RemovalSheetProps extends Pick<ConfirmSheetProps, 'ref' | 'title' | 'action' | 'confirmText'> {
  question: string;
  isUnderMaintenance: boolean;
  maintenanceText: ComponentProps<typeof MaintenanceAlert>['translationKey'];
}

/**
 * Asks for confirmation before a connection or a strategy is ended. Neither can be ended while its trade server is
 * under maintenance.
 */
export const RemovalSheet = ({
  question,
  isUnderMaintenance,
  maintenanceText,
  ...sheet
}: RemovalSheetProps) => (
  <ConfirmSheet {...sheet} confirmVariant="red" cancelText={null} isBlocked={isUnderMaintenance}>
    <Box>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {question}
      </Text>
      {isUnderMaintenance ? <MaintenanceAlert translationKey={maintenanceText} /> : null}
    </Box>
  </ConfirmSheet>
);

interface RemovalButtonProps extends Omit<RemovalSheetProps, 'ref'>, Pick<ButtonProps, 'size'> {
  label: string;
}

export function RemovalButton({ label, size, ...removal }: RemovalButtonProps) {
  const sheet = useSheet();
  return (
    <>
      <Button flex={1} variant="greyButton" size={size} onPress={() => sheet.current?.present()}>
        {label}
      </Button>
      <RemovalSheet ref={sheet} {...removal} />
    </>
  );
}
