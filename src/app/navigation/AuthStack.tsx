import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AuthStackParams } from '@/core/navigation/params';
import { AuthStackScreens } from '@/core/navigation/routes';
import { screenLayout } from '@/ui/kit/Screen';
import { useReplayLink } from '../links/followLinks';
import { authScreens } from './authScreens';
import { NO_HEADER, screensOf } from './screensOf';

const Stack = createNativeStackNavigator<AuthStackParams>();
const screens = screensOf(AuthStackScreens, authScreens);

export function AuthStack() {
  useReplayLink();
  return (
    <Stack.Navigator screenOptions={NO_HEADER} screenLayout={screenLayout}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
