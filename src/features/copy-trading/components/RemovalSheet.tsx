import type { ComponentProps } from 'react';
import { Box, ConfirmSheet, type ConfirmSheetProps, MaintenanceAlert, Text } from '@/ui/kit';

interface RemovalSheetProps extends Pick<ConfirmSheetProps, 'ref' | 'title' | 'action' | 'confirmText'> {
  question: string;
  isUnderMaintenance: boolean;
  maintenanceText: ComponentProps<typeof MaintenanceAlert>['translationKey'];
}

/** Asks before a connection or a strategy is ended, which a trade server in maintenance cannot do. */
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
