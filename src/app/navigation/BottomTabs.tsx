import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BottomTabsParams } from '@/core/navigation/params';
import { logNavigation } from '@/core/utils';
import * as accounts from '@/features/accounts/screens';
import * as copyTrading from '@/features/copy-trading/screens';
import * as promotions from '@/features/promotions/screens';
import { useTranslation } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { screenLayout } from '@/ui/kit/Screen';
import { FONT_FAMILIES, lightTheme } from '@/ui/theme';
import { useTabsProps } from './tabs';

const ICON_SIZE = 26;
const { tabActiveTextColor, defaultTabColor } = lightTheme.colors;

const Tab = createBottomTabNavigator<BottomTabsParams>();

const screens: Record<keyof BottomTabsParams, () => ComponentType> = {
  HomeScreen: () => accounts.HomeScreen,
  FundsScreen: () => accounts.FundsTabScreen,
  PromotionsScreen: () => promotions.PromotionsScreen,
  CopytradeScreen: () => copyTrading.CopyTradingScreen,
};

export function BottomTabs() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();

  return (
    <Tab.Navigator
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        tabBarIconStyle: { height: ICON_SIZE },
        tabBarActiveTintColor: tabActiveTextColor,
        tabBarInactiveTintColor: defaultTabColor,
        tabBarLabelStyle: { fontFamily: FONT_FAMILIES.primary, fontSize: 10 },
        tabBarStyle: { paddingBottom: bottom },
      }}
    >
      {useTabsProps().map(({ name, icon, label, analyticsName }) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={screens[name]}
          options={{
            tabBarLabel: t(label),
            tabBarIcon: ({ color }) => (
              <Icon name={icon} width={ICON_SIZE} height={ICON_SIZE} color={color} />
            ),
          }}
          listeners={{
            tabPress: () => {
              logNavigation('main', analyticsName, 'default');
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
