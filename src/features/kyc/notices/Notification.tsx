import { Box } from '@/ui/kit/Box';
import { Card } from '@/ui/kit/Card';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text, type TextVariant } from '@/ui/kit/Text';
import { useTheme } from '@/ui/theme';

interface NotificationProps {
  icon: IconName;
  title: string;
  titleVariant?: TextVariant;
  subtitle?: string;
  onPress: () => void;
  isDisabled?: boolean;
}

/** A card that says what is still to do, and leads there. */
export function Notification({
  icon,
  title,
  titleVariant = 'secondary14-500',
  subtitle,
  onPress,
  isDisabled = false,
}: NotificationProps) {
  const { colors } = useTheme();
  return (
    <Pressable disabled={isDisabled} opacity={isDisabled ? 0.5 : 1} onPress={onPress}>
      <Card variant="alert" flexDirection="row" alignItems="center" gap="s12">
        <Icon name={icon} width={20} />
        <Box flex={1} gap="s2">
          <Text variant={titleVariant} color="mainForeground" textAlign="left">
            {title}
          </Text>
          {subtitle ? (
            <Text variant="secondary12-400" textAlign="left">
              {subtitle}
            </Text>
          ) : null}
        </Box>
        <Icon name="ChevronRight" color={colors.iconsLight} />
      </Card>
    </Pressable>
  );
}
