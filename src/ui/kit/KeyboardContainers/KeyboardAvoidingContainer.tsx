import type { ReactNode } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { scaleHeightSize } from '@/ui/theme';
import { DefaultStyles } from '../DefaultStyles';

/** Scrolls a form so that the focused field stays above the keyboard. */
export function KeyboardAvoidingContainer({ children }: { children: ReactNode }) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={scaleHeightSize(20)}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      style={DefaultStyles.flex1}
      // The form is at least as high as the screen and scrolls if it is longer.
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
