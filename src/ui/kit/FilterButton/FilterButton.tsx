import { StyleSheet, TouchableOpacity } from 'react-native';
import { lightTheme, RV } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { Text } from '../Text';

interface FilterButtonProps {
  label: string;
  onPress?: () => void;
  /** Whether the filter's options are open. */
  active?: boolean;
}

export function FilterButton({ label, onPress, active = false }: FilterButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={active}
      activeOpacity={0.5}
      hitSlop={5}
      style={styles.button}
      onPress={onPress}
    >
      <Box
        alignSelf="flex-start"
        flexDirection="row"
        alignItems="center"
        gap="s6"
        paddingVertical="s6"
        paddingHorizontal="s12"
        borderRadius={50}
        backgroundColor="darkGreenTagBackground"
      >
        <Text
          variant="secondary14-500"
          color="darkGreenTag"
          numberOfLines={1}
          ellipsizeMode="tail"
          flexShrink={1}
        >
          {label}
        </Text>
        <Icon
          name="ChevronDownSmall"
          width={RV(14)}
          height={RV(14)}
          color={lightTheme.colors.darkGreenTag}
          transform={[{ rotate: active ? '180deg' : '0deg' }]}
        />
      </Box>
    </TouchableOpacity>
  );
}

/** The button is as wide as its label and only shrinks where the row has no more space. */
const styles = StyleSheet.create({ button: { flexShrink: 1 } });
