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
  /** Without this callback, the back button does nothing. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * A window above the whole app, including the sheets and the PIN screen. Touches, the back button and the screen
 * reader cannot reach what lies below.
 */
export function Layer({ background, onBack = () => {}, children }: LayerProps) {
  useStatusBar({ background });
  useEffect(() => {
    Keyboard.dismiss();
    // React Native 0.86 closes a `Modal` when its screen is detached, and the image gallery detaches the whole main
    // stack.
    if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'ImageGallery')
      navigationRef.goBack();
  }, []);

  return (
    <Modal statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      <direction.Root rightToLeft={isRTL}>
        <Container backgroundColor={background} paddingHorizontal="0">
          {children}
        </Container>
        {/* The app's own toasts would be hidden below the modal. */}
        <Toast config={toastConfig} />
      </direction.Root>
    </Modal>
  );
}
