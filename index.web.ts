// The preview's door: the app, under /gallery the pictures of its kit, and under /empty the bench's yardstick.
import 'expo';
import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { backButton } from '@/platform/back-button';
import { extendDevice } from '@/platform/virtualDevice';

declare module '@/platform/virtualDevice' {
  interface VirtualDevice {
    /** Opens a screen by the name of its route; false while no navigator has such a route. */
    open(route: string, params?: object): boolean;
  }
}

// The whole phone is there from the first moment, though the app asks for its parts only when it needs them.
const phone = require.context('./src/platform', true, /\/index\.web\.tsx?$/);
for (const part of phone.keys()) phone(part);

// On Android the navigation hears the back button by itself, after everybody else.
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
