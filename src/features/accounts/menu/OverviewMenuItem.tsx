import { Box, Icon, Pressable, Text } from '@/ui/kit';
import type { MenuItem } from '@/ui/sheets';
import { RV, useTheme } from '@/ui/theme';

const SIZE = RV(50);

/** A round button with its name under it. */
export function OverviewMenuItem({ icon, label, onPress }: MenuItem) {
  const { colors } = useTheme();
  return (
    <Pressable alignItems="center" gap="s6" minWidth={SIZE} maxWidth={RV(76)} onPress={onPress}>
      <Box
        width={SIZE}
        height={SIZE}
        borderRadius={SIZE / 2}
        alignItems="center"
        justifyContent="center"
        backgroundColor="card"
      >
        <Icon name={icon} width={RV(20)} height={RV(20)} color={colors.grayTitles} />
      </Box>
      <Text variant="secondary14-400" color="textSecondary" textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}
