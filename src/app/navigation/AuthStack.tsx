import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { AuthStackParams } from '@/core/navigation/params';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useReplayLink } from '../links/useReplayLink';
import { authScreens } from './authScreens';
import { NO_HEADER } from './noHeader';
import { screensOf } from './screensOf';

const Stack = createNativeStackNavigator<AuthStackParams>();
const screens = screensOf(AuthStackScreens, authScreens);

export function AuthStack() {
  useReplayLink();
  return (
    <Stack.Navigator screenOptions={NO_HEADER}>
      {screens.map((screen) => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
