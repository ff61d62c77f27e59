import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { DoubleTapGuard } from '../DoubleTapGuard';

/** Dims everything behind an open sheet. Without `onPress` it only blocks presses on what lies behind. */
export function BottomSheetBackdrop({ onPress }: { onPress?: () => void }) {
  const { t } = useTranslation('tickets');
  return (
    <Box style={StyleSheet.absoluteFill} backgroundColor="bottomSheetBackgroundColor">
      {onPress && (
        <Button
          style={styles.whole}
          activeOpacity={1}
          accessibilityLabel={t('close.close')}
          onPress={onPress}
        />
      )}
      <DoubleTapGuard />
    </Box>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
