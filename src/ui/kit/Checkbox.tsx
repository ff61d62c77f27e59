import { type ReactNode, useState } from 'react';
import { COLORS } from '@/ui/theme';
import { Box, type BoxProps } from './Box';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

const SIZE = 20;

interface CheckboxProps {
  title?: string;
  /** Replaces the title, for a text that contains links. */
  textComponent?: ReactNode;
  initialValue?: boolean;
  disabled?: boolean;
  onPress: (ticked: boolean) => void;
  containerProps?: BoxProps;
  checkboxWrapperProps?: BoxProps;
}

export function Checkbox({
  title,
  textComponent,
  initialValue = false,
  disabled,
  onPress,
  containerProps,
  checkboxWrapperProps,
}: CheckboxProps) {
  const [ticked, setTicked] = useState(initialValue);

  const toggle = () => {
    setTicked(!ticked);
    onPress(!ticked);
  };

  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={ticked}
      accessibilityLabel={title}
      disabled={disabled}
      opacity={disabled ? 0.6 : 1}
      onPress={toggle}
    >
      <Box flexDirection="row" alignItems="center" {...containerProps}>
        <Box {...checkboxWrapperProps}>
          {ticked ? (
            <Icon name="CheckboxActive" width={SIZE} height={SIZE} />
          ) : (
            <Box
              width={SIZE}
              height={SIZE}
              borderRadius={4}
              borderWidth={2}
              style={{ borderColor: COLORS.iconsLight }}
            />
          )}
        </Box>
        {textComponent ?? <Text variant="secondary15-400">{title}</Text>}
      </Box>
    </Pressable>
  );
}
