import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { MainStackParams } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { StreamVideoProvider } from '@/features/calls';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { screenLayout } from '@/ui/kit/Screen';
import { COPY_TRADING_ROUTES } from './copyTradingRoutes';
import { mainScreens } from './mainScreens';
import { NO_HEADER, screensOf } from './screensOf';

const Stack = createNativeStackNavigator<MainStackParams>();
const screens = screensOf(MainStackScreens, mainScreens);
const withoutCopyTrading = screens.filter(({ name }) => !COPY_TRADING_ROUTES.has(name));

export function MainStack() {
  const withCopyTrading = useCopyTradingVisibility();
  return (
    <StreamVideoProvider>
      <Stack.Navigator screenOptions={NO_HEADER} screenLayout={screenLayout}>
        {(withCopyTrading ? screens : withoutCopyTrading).map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Navigator>
    </StreamVideoProvider>
  );
}
