import { type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { Screen, type ScreenProps } from './Screen';

interface FormPageProps extends ScreenProps {
  /** The distance that is kept between the focused field and the keyboard. */
  bottomOffset?: number;
  refreshControl?: ScrollViewProps['refreshControl'];
}

/**
 * A form that is as high as the screen. While the keyboard is open, the form shrinks to the remaining height, so that
 * its end stays visible.
 */
export function FormPage({ bottomOffset, refreshControl, children, ...screen }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Screen backgroundColor="bgPrimary" {...screen}>
      <KeyboardAwareScrollView
        mode="layout"
        bottomOffset={bottomOffset}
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
