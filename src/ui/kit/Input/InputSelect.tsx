import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, type ColorToken } from '@/ui/theme';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Text, type TextVariant } from '../Text';
import { Tooltip } from '../Tooltip';

export interface InputSelectProps {
  label?: string;
  labelVariant?: TextVariant;
  labelColor?: ColorToken;
  tooltipText?: ReactNode;
  tooltipColor?: ColorToken;
  value?: string;
  placeholder?: string;
  placeholderTextColor?: ColorToken;
  textVariant?: TextVariant;
  /** The name of an icon, or a country's code for its flag. */
  iconName?: string;
  invalid?: boolean;
  /** Read by screen readers after the label. It explains what is wrong with the selection. */
  hint?: string;
  disabled?: boolean;
  isMultilineInput?: boolean;
  /** Whether the options are still loading. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A button that looks like a text field and opens a selection. */
export function InputSelect({
  label,
  labelVariant = 'secondary14-400',
  labelColor,
  tooltipText,
  tooltipColor,
  value,
  placeholder,
  placeholderTextColor = 'grayTitles',
  textVariant = 'secondary16-400',
  iconName,
  invalid,
  hint,
  disabled,
  isMultilineInput,
  isLoading,
  style,
  onPress,
}: InputSelectProps) {
  const showsPlaceholder = !value && Boolean(placeholder);

  return (
    <Box width="100%" gap="s8">
      <Box flexDirection="row" gap="s4">
        <Text variant={labelVariant} color={labelColor}>
          {label}
        </Text>
        {tooltipText ? <Tooltip tooltipText={tooltipText} iconColor={tooltipColor} /> : null}
      </Box>
      <Button
        disabled={disabled}
        disabledColor="transparent"
        opacity={disabled ? 0.5 : 1}
        onPress={onPress}
        accessibilityLabel={[label, value || placeholder].filter(Boolean).join(', ')}
        accessibilityHint={hint}
      >
        <Box
          width="100%"
          padding="s12"
          flexDirection="row"
          alignItems="center"
          backgroundColor="settingsButtonColor"
          borderWidth={1}
          borderColor={invalid ? 'dangerTextColor' : 'stroke'}
          borderRadius={10}
          style={style}
        >
          {iconName ? (
            <Box marginStart="s4" marginEnd="s10">
              <Icon name={iconName} />
            </Box>
          ) : null}
          <Text
            flex={1}
            variant={textVariant}
            numberOfLines={isMultilineInput ? undefined : 1}
            color={showsPlaceholder ? placeholderTextColor : 'mainForeground'}
          >
            {value || placeholder}
          </Text>
          {isLoading ? <ActivityIndicator size="small" /> : null}
          {isLoading || isMultilineInput ? null : (
            <Icon name="ChevronDown" width={20} height={20} color={COLORS.iconsGrey} />
          )}
        </Box>
      </Button>
    </Box>
  );
}
