import { Disc, Icon, Pressable, Text } from '@/ui/kit';
import type { MenuItem } from '@/ui/sheets';
import { RV, useTheme } from '@/ui/theme';

const SIZE = RV(50);

/** A round button with its name under it. */
export function OverviewMenuItem({ icon, label, onPress }: MenuItem) {
  const { colors } = useTheme();
  return (
    <Pressable alignItems="center" gap="s6" minWidth={SIZE} maxWidth={RV(76)} onPress={onPress}>
      <Disc size={SIZE} backgroundColor="card">
        <Icon name={icon} width={RV(20)} height={RV(20)} color={colors.grayTitles} />
      </Disc>
      <Text variant="secondary14-400" color="textSecondary" textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}
