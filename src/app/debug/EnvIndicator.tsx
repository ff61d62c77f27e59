import { StyleSheet, Text, View } from 'react-native';
import { API_URL } from '@/core/http/apiUrl';
import { isRTL } from '@/i18n';
import { COLORS, LAYOUT, RV } from '@/ui/theme';
import { shortNameOf } from './backends';

/** A ribbon that names the current backend. It lies above all screens and takes no touches. */
export function EnvIndicator() {
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.clipped]}>
      <View style={styles.ribbon}>
        <Text numberOfLines={1} style={styles.name}>
          {shortNameOf(API_URL)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  ribbon: {
    position: 'absolute',
    top: RV(6),
    end: -RV(40),
    width: LAYOUT.window.width * 0.4,
    backgroundColor: COLORS.red,
    transform: [{ rotate: isRTL ? '-28deg' : '28deg' }],
  },
  name: {
    color: COLORS.white,
    fontSize: 12,
    fontWeight: '800',
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
