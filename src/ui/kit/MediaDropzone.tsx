import { RV } from '@/ui/theme';
import { Box } from './Box';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface MediaDropzoneProps {
  label?: string;
  title: string;
  placeholder?: string;
  disabled?: boolean;
  invalid?: boolean;
  onOpenImagePicker: () => void;
}

/** A field that asks for a picture. The owner opens the picker in `onOpenImagePicker`. */
export function MediaDropzone({
  label,
  title,
  placeholder,
  disabled,
  invalid = false,
  onOpenImagePicker,
}: MediaDropzoneProps) {
  return (
    <>
      {label ? (
        <Text variant="secondary14-400" marginBottom="s8">
          {label}
        </Text>
      ) : null}
      <Pressable marginBottom="s8" disabled={disabled} onPress={onOpenImagePicker}>
        <Box
          height={RV(168)}
          width="100%"
          alignItems="center"
          justifyContent="center"
          borderStyle="dashed"
          borderWidth={1}
          borderRadius={RV(10)}
          borderColor={invalid ? 'dangerTextColor' : 'iconsLight'}
          opacity={disabled ? 0.5 : 1}
        >
          <Icon name="PlusCircle" />
          <Text variant="secondary16-600" marginTop="s14">
            {title}
          </Text>
          {placeholder ? (
            <Text variant="secondary14-400" marginTop="s8">
              {placeholder}
            </Text>
          ) : null}
        </Box>
      </Pressable>
    </>
  );
}
