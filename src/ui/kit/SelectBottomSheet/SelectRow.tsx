import type { ReactNode } from 'react';
import { COLORS, RV, useTheme } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { Text } from '../Text';

interface SelectRowProps {
  label: string;
  selected: boolean;
  disabled?: boolean;
  /** For a selection of several options: an empty circle marks those that are not selected. */
  isMulti?: boolean;
  /** Replaces the default look of the row. */
  children?: ReactNode;
  onPress: () => void;
}

export function SelectRow({ label, selected, disabled = false, isMulti, children, onPress }: SelectRowProps) {
  const { colors } = useTheme();
  return (
    <Pressable disabled={disabled} accessibilityLabel={label} aria-selected={selected} onPress={onPress}>
      {children ?? (
        <Box
          flexDirection="row"
          alignItems="center"
          gap="s8"
          paddingVertical="s12"
          paddingHorizontal="s16"
          opacity={disabled ? 0.6 : 1}
        >
          <Text
            flex={1}
            textAlign="left"
            variant="secondary17-400"
            color={selected ? 'green' : 'mainForeground'}
          >
            {label}
          </Text>
          {selected ? <Icon name="CheckCircle" width={RV(24)} color={colors.green} /> : null}
          {!selected && isMulti ? <Icon name="Circle" width={RV(24)} color={COLORS.paleGrey} /> : null}
        </Box>
      )}
    </Pressable>
  );
}
