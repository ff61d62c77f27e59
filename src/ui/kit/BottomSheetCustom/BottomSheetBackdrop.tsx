import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { DoubleTapGuard } from '../DoubleTapGuard';

/** Dims everything behind a sheet for as long as the sheet is shown. Without an action it only keeps presses off the page. */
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
