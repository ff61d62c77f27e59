/*
 * Renders a labelled input for sheets, which becomes read-only when the surrounding `InputLock` or
 * the caller asks for it.
 */
import type { TextInputProps } from 'react-native';
import { SheetTextInput } from '@/platform/sheet-text-input';
import { COLORS, RV } from '@/ui/theme';
import { Box } from '../Box';
import { useIsInputLocked } from '../InputLock';
import { Text } from '../Text';
import { fieldLook } from './fieldLook';

const look = fieldLook(RV);

interface BottomSheetInputProps extends TextInputProps {
  /**
   * Shown above the field and also used as its accessibility label, unless the caller passes
   * another one.
   */
  label?: string;
}

/** A plain text field for use inside a sheet. */
export function BottomSheetInput({ label, readOnly, style, ...field }: BottomSheetInputProps) {
  // The lock wins even over `readOnly={false}`, because the two are joined with "or".
  const isInputLocked = useIsInputLocked();
  return (
    <Box gap="s8">
      <Text variant="secondary14-400" color="grayTitles">
        {label}
      </Text>
      <SheetTextInput
        accessibilityLabel={label}
        placeholderTextColor={COLORS.greyPlaceholder}
        {...field}
        readOnly={isInputLocked || readOnly}
        style={[look, style]}
      />
    </Box>
  );
}
