import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { restartApp } from '@/core/links/restartApp';
import type { RootStackParams } from '@/core/navigation/params';
import { useAuth } from '@/core/stores/auth';
import { getUser } from '@/core/stores/userInfo';
import { push } from '@/platform/push';
import { ImageGallery } from '../gallery/ImageGallery';
import { MaintenanceScreen } from '../maintenance/MaintenanceScreen';
import { SplashScreen } from '../splash/SplashScreen';
import { UpdateScreenModal } from '../update/UpdateScreenModal';
import { AuthStack } from './AuthStack';
import { MainStack } from './MainStack';
import { NO_HEADER } from './screensOf';

const Stack = createNativeStackNavigator<RootStackParams>();

/**
 * The outermost navigator. Who signs in or out needs to navigate nowhere: the stack of the other side is gone
 * then, and with no route left everything starts again at the splash.
 */
export function NavigationStack() {
  usePermissionRestart();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  // A screen with another key is another screen: one that lies above the stacks must not stay on alone.
  const goesWithSession = isSignedIn ? 'signed-in' : 'signed-out';

  return (
    <Stack.Navigator screenOptions={{ ...NO_HEADER, orientation: 'portrait' }}>
      <Stack.Screen name="Splash" component={SplashScreen} />
      <Stack.Screen
        name="Update"
        getComponent={() => UpdateScreenModal}
        options={{ animation: 'slide_from_bottom' }}
      />
      {isSignedIn ? (
        <Stack.Screen name="MainStack" getComponent={() => MainStack} />
      ) : (
        <Stack.Screen name="AuthStack" getComponent={() => AuthStack} />
      )}
      <Stack.Screen
        name="ImageGallery"
        getComponent={() => ImageGallery}
        navigationKey={goesWithSession}
        options={{ presentation: 'fullScreenModal', animation: 'fade' }}
      />
      <Stack.Screen
        name="Maintenance"
        getComponent={() => MaintenanceScreen}
        navigationKey={goesWithSession}
      />
    </Stack.Navigator>
  );
}

/** Push messages that a signed-in person allows in the system's settings take effect with a new start. */
function usePermissionRestart(): void {
  useEffect(
    () =>
      push.onPermissionChange(async (isGranted) => {
        if (!isGranted || !getUser()) return;
        await push.requestPermission(true).catch(() => {});
        restartApp();
      }),
    [],
  );
}
