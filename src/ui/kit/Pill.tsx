import { type ColorToken, RV, useTheme } from '@/ui/theme';
import { Box, type BoxProps } from './Box';
import { Gradient } from './Gradient';
import { Icon, type IconName } from './Icon';
import { Text, type TextVariant } from './Text';

interface PillProps extends BoxProps {
  text: string;
  color?: ColorToken;
  textVariant?: TextVariant;
  icon?: IconName;
  /** Colour values for a gradient that replaces the plain background. */
  gradient?: readonly [string, string];
}

/** A short text on a background with round ends. */
export function Pill({
  text,
  color = 'primaryButtonText',
  textVariant = 'secondary14-500',
  icon,
  gradient,
  ...box
}: PillProps) {
  const { colors } = useTheme();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      flexShrink={1}
      gap="s6"
      paddingHorizontal="s12"
      paddingVertical="s4"
      borderRadius={RV(40)}
      overflow="hidden"
      {...box}
    >
      {gradient ? <Gradient colors={gradient} /> : null}
      {icon ? <Icon name={icon} width={16} height={16} color={colors[color]} /> : null}
      <Text variant={textVariant} color={color} numberOfLines={1} flexShrink={1}>
        {text}
      </Text>
    </Box>
  );
}
