import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';

interface BackdropProps {
  isVisible: boolean;
  animationType: 'fade' | 'slide';
  onClose: () => void;
  children: ReactNode;
}

/** Darkens the app below the menu. Pressing the backdrop closes the menu, pressing the menu itself does not. */
export function Backdrop({ isVisible, animationType, onClose, children }: BackdropProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isVisible}
      animationType={animationType}
      onRequestClose={onClose}
    >
      <Pressable accessible={false} style={styles.backdrop} onPress={onClose}>
        {children}
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
