import { Switch } from 'react-native';
import { Box } from '@/ui/kit/Box';
import { useIsInputLocked } from '@/ui/kit/InputLock';
import { Text, type TextProps } from '@/ui/kit/Text';
import { COLORS } from '@/ui/theme';

interface SwitchOptionProps {
  label: string;
  value: boolean;
  onChangeValue: (value: boolean) => void;
  textProps?: TextProps;
}

const TRACK = { false: COLORS.lightSilver, true: COLORS.mainGreen };
/** react-native-web 0.21 ignores `thumbColor` while a switch is on and uses this prop instead. */
const IN_A_BROWSER = { activeThumbColor: COLORS.white };

export const SwitchOption = ({ label, value, onChangeValue, textProps }: SwitchOptionProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s12">
    <Text flexShrink={1} variant="secondary17-600" {...textProps}>
      {label}
    </Text>
    <Switch
      accessibilityLabel={label}
      value={value}
      disabled={useIsInputLocked()}
      onValueChange={onChangeValue}
      trackColor={TRACK}
      thumbColor={COLORS.white}
      {...IN_A_BROWSER}
    />
  </Box>
);
