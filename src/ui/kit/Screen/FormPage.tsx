import { type ScrollViewProps, StyleSheet, useWindowDimensions } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { Screen, type ScreenProps } from './Screen';

/** The room for a keyboard, for the top of the page and for the focused field with its label. */
const KEPT_FREE = 500;

interface FormPageProps extends ScreenProps {
  /** The distance between the focused field and the keyboard. It is smaller on a small phone, to keep the field visible. */
  bottomOffset?: number;
  refreshControl?: ScrollViewProps['refreshControl'];
}

/**
 * A form that is as high as the screen. While the keyboard is open, the form shrinks to the remaining height, so that
 * its end stays visible.
 */
export function FormPage({ bottomOffset = 0, refreshControl, children, ...screen }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return (
    <Screen backgroundColor="bgPrimary" {...screen}>
      <KeyboardAwareScrollView
        mode="layout"
        bottomOffset={Math.min(bottomOffset, Math.max(height - KEPT_FREE, 0))}
        // The page already keeps clear of the system's navigation bar, which the keyboard's height includes.
        extraKeyboardSpace={-bottom}
        refreshControl={refreshControl}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Box flexGrow={1}>{children}</Box>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
