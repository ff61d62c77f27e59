import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text } from '@/ui/kit/Text';
import { lightTheme } from '@/ui/theme';
import { useTabsProps } from './tabs';

/** The buttons of the bottom tabs, for a screen that covers them. */
export function BottomTabsMenu() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();

  return (
    <Box flexDirection="row" justifyContent="space-around" paddingTop="sz6" style={styles.row}>
      {useTabsProps().map(({ name, icon, label }) => (
        <Pressable
          key={name}
          alignItems="center"
          onPress={() => navigate(MainStackScreens.MainBottomTabs, { screen: name }, { pop: true })}
        >
          <Icon name={icon} width={26} height={26} color={lightTheme.colors.defaultTabColor} />
          <Text variant="primary10-400" color="defaultTabColor" textAlign="center">
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#C7C7CC' },
});
