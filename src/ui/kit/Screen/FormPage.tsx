import { type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../Box';
import { Screen, type ScreenProps } from './Screen';

interface FormPageProps extends ScreenProps {
  /** How far the field with the focus stays clear of the keyboard. */
  bottomOffset?: number;
  refreshControl?: ScrollViewProps['refreshControl'];
}

/** A form as high as the screen. While the keyboard is up it is as high as what is left, so its end stays in sight. */
export function FormPage({ bottomOffset, refreshControl, children, ...screen }: FormPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Screen backgroundColor="bgPrimary" {...screen}>
      <KeyboardAwareScrollView
        mode="layout"
        bottomOffset={bottomOffset}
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
