import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analyticsLogEvent } from '@/core/analytics/analytics';
import type { BottomTabsParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { lightTheme } from '@/ui/theme';
import { PlaceholderScreen } from './PlaceholderScreen';
import { useTabs } from './useTabs';

const ICON_SIZE = 26;
const { tabActiveTextColor, defaultTabColor } = lightTheme.colors;

const Tab = createBottomTabNavigator<BottomTabsParams>();

const screens: Record<keyof BottomTabsParams, ComponentType> = {
  HomeScreen: PlaceholderScreen,
  FundsScreen: PlaceholderScreen,
  PromotionsScreen: PlaceholderScreen,
  CopytradeScreen: PlaceholderScreen,
};

export function BottomTabs() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();

  return (
    <Tab.Navigator
      screenOptions={{
        headerShown: false,
        tabBarIconStyle: { height: ICON_SIZE },
        tabBarActiveTintColor: tabActiveTextColor,
        tabBarInactiveTintColor: defaultTabColor,
        tabBarStyle: { paddingBottom: bottom },
      }}
    >
      {useTabs().map(({ name, icon, label, analyticsName }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screens[name]}
          options={{
            tabBarLabel: t(label),
            tabBarIcon: ({ color }) => (
              <Icon name={icon} width={ICON_SIZE} height={ICON_SIZE} color={color} />
            ),
          }}
          listeners={{
            tabPress: () => {
              analyticsLogEvent('navigation', {
                source: 'main',
                section: analyticsName,
                sub_section: 'default',
              });
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
