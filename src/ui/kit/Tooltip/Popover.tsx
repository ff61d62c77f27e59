import { type ReactNode, useEffect, useState } from 'react';
import {
  type LayoutRectangle,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { isRTL, useTranslation } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { placeBubble, type Side } from './placeBubble';

interface PopoverProps {
  /** The position of the anchor in the window. */
  anchor: LayoutRectangle;
  placement: Side;
  dimmed: boolean;
  style: StyleProp<ViewStyle>;
  onClose: () => void;
  children: ReactNode;
}

/**
 * A bubble next to its anchor, on a layer over the whole screen. The bubble is measured first and only becomes
 * visible in its final position.
 */
export function Popover({ anchor, placement, dimmed, style, onClose, children }: PopoverProps) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const [size, setSize] = useState<LayoutRectangle>();
  const at = size && placeBubble(anchor, size, window, placement);
  // A link can open another screen meanwhile, which the bubble would cover.
  useEffect(() => navigationRef.addListener('state', onClose), [onClose]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <Pressable
        style={[StyleSheet.absoluteFill, dimmed && styles.dimmed]}
        accessibilityRole="button"
        accessibilityLabel={t('common:hide')}
        onPress={onClose}
      />
      <View
        style={[
          styles.bubble,
          style,
          // Unlike `start`, `translateX` is not mirrored in right-to-left languages. The anchor is measured from the
          // left.
          size && at
            ? {
                transform: [
                  { translateX: isRTL ? at.x + size.width - window.width : at.x },
                  { translateY: at.y },
                ],
              }
            : styles.unplaced,
        ]}
        onLayout={(event) => setSize(event.nativeEvent.layout)}
      >
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dimmed: { backgroundColor: COLORS.black04 },
  bubble: { position: 'absolute', top: 0, start: 0, boxShadow: `0 4px 16px ${COLORS.black035}` },
  unplaced: { opacity: 0 },
});
