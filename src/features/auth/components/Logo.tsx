import { COLORS, Icon } from '@/ui/kit';
import { useTheme } from '@/ui/theme';

export function Logo({ height = 32 }: { height?: number }) {
  const { isDark } = useTheme();
  return <Icon name="QJLogo" width={43} height={height} color={isDark ? COLORS.white : COLORS.darkBlue} />;
}
