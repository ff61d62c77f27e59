import type { ReactNode } from 'react';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { scaleHeightSize } from '@/ui/theme';
import { DefaultStyles } from '../DefaultStyles';

/** Scrolls a form so that the field with the focus stays above the keyboard. */
export function KeyboardAvoidingContainer({ children }: { children: ReactNode }) {
  return (
    <KeyboardAwareScrollView
      bottomOffset={scaleHeightSize(20)}
      bounces={false}
      overScrollMode="never"
      style={DefaultStyles.flex1}
      // Fills the screen, and still scrolls when the form is longer.
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}
