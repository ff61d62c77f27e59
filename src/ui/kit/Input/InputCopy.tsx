import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

interface InputCopyProps {
  label?: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A value that the user can copy. The caller copies it in `onPress`. */
export function InputCopy({ label, value, style, onPress }: InputCopyProps) {
  const { t } = useTranslation('common');
  return (
    <Button onPress={onPress} accessibilityLabel={[t('spoken.copy'), label, value].filter(Boolean).join(' ')}>
      <Box width="100%" gap="s8">
        <Text variant="secondary14-400">{label}</Text>
        <Box
          width="100%"
          padding="s12"
          flexDirection="row"
          alignItems="center"
          gap="s8"
          backgroundColor="settingsButtonColor"
          borderWidth={1}
          borderColor="stroke"
          borderRadius={10}
          style={style}
        >
          <OnLight>
            <Text variant="secondary16-400" flex={1} numberOfLines={1} ellipsizeMode="head">
              {value}
            </Text>
            <Box flexDirection="row" gap="s8">
              <Icon name="Copy" color={COLORS.mainGreen} />
              <Text variant="secondary17-500" numberOfLines={1}>
                Copy
              </Text>
            </Box>
          </OnLight>
        </Box>
      </Box>
    </Button>
  );
}
