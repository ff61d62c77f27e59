import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { isActionUnderWay } from '@/core/hooks';
import { restartApp } from '@/core/links/restartApp';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RootStackParams } from '@/core/navigation/params';
import { BottomTabsScreens, MainStackScreens } from '@/core/navigation/routes';
import { useAuth } from '@/core/stores/auth';
import { getUser } from '@/core/stores/userInfo';
import { hasCall } from '@/features/calls';
import { foreground } from '@/platform/foreground';
import { push } from '@/platform/push';
import { isSheetOpen } from '@/ui/kit/BottomSheetCustom';
import { ImageGallery } from '../gallery/ImageGallery';
import { MaintenanceScreen } from '../maintenance/MaintenanceScreen';
import { SplashScreen } from '../splash/SplashScreen';
import { UpdateScreenModal } from '../update/UpdateScreenModal';
import { AuthStack } from './AuthStack';
import { MainStack } from './MainStack';
import { NO_HEADER } from './screensOf';

const Stack = createNativeStackNavigator<RootStackParams>();

/**
 * The outermost navigator. Signing in or out needs no navigation: the stack that no longer applies is removed, and
 * with no route left the navigator starts again at the splash screen.
 */
export function NavigationStack() {
  usePermissionRestart();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  // A change of `navigationKey` closes a screen that is open above the stacks. Otherwise only that screen would stay
  // open after a sign-in or a logout.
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

const PLACES_OF_REST: (string | undefined)[] = [
  MainStackScreens.PinAuth,
  ...Object.values(BottomTabsScreens),
];

/** Whether a restart would interrupt neither a call nor a request, and lose no form. */
const isAtRest = () =>
  navigationRef.isReady() &&
  PLACES_OF_REST.includes(navigationRef.getCurrentRoute()?.name) &&
  !(isSheetOpen() || isActionUnderWay() || hasCall() || getUser()?.preRegistration);

/**
 * When a signed-in user allows push messages, the app restarts, unless that would interrupt something. OneSignal 5.5
 * registers the phone for them at once, so they also arrive without the restart.
 */
function usePermissionRestart(): void {
  useEffect(
    () =>
      push.onPermissionChange(async (isGranted) => {
        if (!isGranted || !getUser()) return;
        await push.requestPermission(true).catch(() => {});
        await foreground();
        if (isAtRest()) restartApp();
      }),
    [],
  );
}
