import type { ComponentProps } from 'react';
import { Box, ConfirmSheet, type ConfirmSheetProps, MaintenanceAlert, Text } from '@/ui/kit';

interface RemovalSheetProps
  extends Pick<ConfirmSheetProps, 'ref' | 'title' | 'action' | 'confirmText' | 'termsFrom' | 'children'> {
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
  children,
  ...sheet
}: RemovalSheetProps) => (
  <ConfirmSheet {...sheet} confirmVariant="red" cancelText={null} isBlocked={isUnderMaintenance}>
    <Box>
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {question}
      </Text>
      {children}
      {isUnderMaintenance ? <MaintenanceAlert translationKey={maintenanceText} /> : null}
    </Box>
  </ConfirmSheet>
);
