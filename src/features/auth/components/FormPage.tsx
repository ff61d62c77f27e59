import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/core/hooks';
import { Box, Container } from '@/ui/kit';
import { useTheme } from '@/ui/theme';

interface FormPageProps {
  /** How far the field with the focus stays clear of the keyboard. */
  bottomOffset?: number;
  children: ReactNode;
}

/** A form as high as the screen. While the keyboard is up it is as high as what is left, so its end stays in sight. */
export function FormPage({ bottomOffset, children }: FormPageProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  useStatusBar({ background: colors.bgPrimary });

  return (
    <Container backgroundColor="bgPrimary">
      <KeyboardAwareScrollView
        mode="layout"
        bottomOffset={bottomOffset}
        extraKeyboardSpace={-bottom}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Box flexGrow={1}>{children}</Box>
      </KeyboardAwareScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
