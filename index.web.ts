// The entry of the preview. `/gallery` shows the UI kit, `/empty` shows the screen that the benchmark compares the
// app with, and every other path shows the app.
import 'expo';
import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { backButton } from '@/platform/back-button';
import { extendDevice } from '@/platform/virtualDevice';

declare module '@/platform/virtualDevice' {
  interface VirtualDevice {
    /** Opens a screen by the name of its route. Returns false while no navigator has the route. */
    open(route: string, params?: object): boolean;
  }
}

// Loads the web half of every capability at once, so that `device` is complete before the app uses a capability.
const phone = require.context('./src/platform', true, /\/index\.web\.tsx?$/);
for (const part of phone.keys()) phone(part);

// On Android, React Navigation handles the back button when no other handler does. This listener is registered first
// and therefore runs last.
backButton.listen(() => {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
});

const hasRoute = (
  state: NavigationState | PartialState<NavigationState> | undefined,
  name: string,
): boolean =>
  Boolean(state?.routeNames?.includes(name) || state?.routes.some((route) => hasRoute(route.state, name)));

extendDevice({
  open(route, params) {
    const isThere = navigationRef.isReady() && hasRoute(navigationRef.getRootState(), route);
    if (isThere) navigationRef.dispatch(CommonActions.navigate(route, params));
    return isThere;
  },
});

if (location.pathname === '/gallery') import('./preview/gallery');
else if (location.pathname === '/empty') require('./preview/EmptyScreen');
else require('./src/app');
