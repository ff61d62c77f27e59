import { type ReactNode, useEffect } from 'react';
import { Keyboard, Modal } from 'react-native';
import Toast from 'react-native-toast-message';
import { useStatusBar } from '@/core/hooks';
import { navigationRef } from '@/core/navigation/navigationRef';
import { isRTL } from '@/i18n';
import { direction } from '@/platform/direction';
import { Container, toastConfig } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';

interface LayerProps {
  background: ColorToken;
  /** The back button does nothing unless this is given. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * A window of its own above the whole app, sheets and PIN gate included. Neither a finger, the back button nor a
 * screen reader gets at what lies below.
 */
export function Layer({ background, onBack = () => {}, children }: LayerProps) {
  useStatusBar({ background });
  useEffect(() => {
    Keyboard.dismiss();
    // The gallery takes the main stack off the screen, and with it every window that belongs to it.
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'ImageGallery')
      navigationRef.goBack();
  }, []);

  return (
    <Modal statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      <direction.Root rightToLeft={isRTL}>
        <Container backgroundColor={background} paddingHorizontal="0">
          {children}
        </Container>
        {/* The app's own toasts would lie below. */}
        <Toast config={toastConfig} />
      </direction.Root>
    </Modal>
  );
}
