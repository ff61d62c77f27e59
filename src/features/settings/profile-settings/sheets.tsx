import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, Button, Icon, Text, useSheet } from '@/ui/kit';

export interface Confirmation {
  confirmTitle: string;
  confirmSubtitle: string;
  confirmButtonTitle: string;
  onConfirm: () => void;
}

interface Held {
  ref: Ref<BottomSheetRef>;
}

export function ConfirmationSheet({ ref, confirmation }: Held & { confirmation?: Confirmation }) {
  const { t } = useTranslation('common');
  const sheet = useSheet(ref);
  const close = () => sheet.current?.dismiss();
  return (
    <SettingsSheet ref={sheet}>
      <Title>{confirmation?.confirmTitle}</Title>
      <Text variant="primary16-400" color="settingsModalsGray" textAlign="center" marginBottom="s12">
        {confirmation?.confirmSubtitle}
      </Text>
      <Button
        variant="primary"
        size="lg"
        onPress={() => {
          close();
          confirmation?.onConfirm();
        }}
      >
        {confirmation?.confirmButtonTitle}
      </Button>
      <Button variant="greyButton" size="lg" onPress={close}>
        {t('alerts.cancel')}
      </Button>
    </SettingsSheet>
  );
}

export function InfoSheet({ ref, message }: Held & { message: string }) {
  const { t } = useTranslation('tickets');
  const sheet = useSheet(ref);
  return (
    <SettingsSheet ref={sheet}>
      <Box alignItems="center" gap="s16" marginBottom="s12">
        <Icon name="CheckCircleWhite" />
        <Title>{message}</Title>
      </Box>
      <Button variant="primary" size="lg" onPress={() => sheet.current?.dismiss()}>
        {t('close.close')}
      </Button>
    </SettingsSheet>
  );
}

function SettingsSheet({ ref, children }: Held & { children: ReactNode }) {
  return (
    <BottomSheetCustom ref={ref}>
      <BottomSheetView>
        <Box gap="s12" padding="s16">
          {children}
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}

const Title = ({ children }: { children?: string }) => (
  <Text variant="primary22-700" color="settingsModalsBlack" textAlign="center" accessibilityRole="header">
    {children}
  </Text>
);
