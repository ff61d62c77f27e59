import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer, type NavigationState, type PartialState } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { retryFailedQueries } from '@/core/http/queryClient';
import { navigationRef } from '@/core/navigation/navigationRef';
import { BottomTabsScreens, MainStackScreens, RootStacks } from '@/core/navigation/routes';
import { getFxToken } from '@/core/stores/auth';
import { setDeeplinkingStatusFromRoute } from '@/core/stores/deeplinks';
import { useCopyTradingVisibility } from '@/features/copy-trading';
import { analytics } from '@/platform/analytics';
import { Layer } from '@/ui/kit/BottomSheetCustom';
import { useFollowLinks } from './links/followLinks';
import { COPY_TRADING_ROUTES } from './navigation/copyTradingRoutes';
import { NavigationStack } from './navigation/NavigationStack';
import { useNavigationTheme } from './navigation/useNavigationTheme';

const currentRoute = () => navigationRef.getCurrentRoute()?.name;

type State = PartialState<NavigationState>;

const single = (name: string, state?: State): State => ({ index: 0, routes: [{ name, state }] });
const HOME = single(
  RootStacks.MainStack,
  single(MainStackScreens.MainBottomTabs, single(BottomTabsScreens.Home)),
);

/** Renders the navigation and reacts to every change of the current route. */
export function AppNavigation() {
  const theme = useNavigationTheme();
  const lastRoute = useRef<string>(undefined);
  useFollowLinks();

  const begin = () => {
    lastRoute.current = currentRoute();
    setDeeplinkingStatusFromRoute(lastRoute.current ?? '');
  };

  const follow = () => {
    const route = currentRoute() ?? 'Unknown';
    setDeeplinkingStatusFromRoute(route);
    if (route !== lastRoute.current) {
      analytics.logScreenView(route).catch(() => {});
      retryFailedQueries();
    }
    lastRoute.current = route;
  };

  const withCopyTrading = useCopyTradingVisibility();
  const hadCopyTrading = useRef(false);
  useLayoutEffect(() => {
    const isGone = hadCopyTrading.current && !withCopyTrading;
    hadCopyTrading.current = withCopyTrading;
    const wasThere = COPY_TRADING_ROUTES.has(lastRoute.current ?? '');
    // A user who has been signed out is already on the way to the splash screen.
    if (isGone && wasThere && getFxToken() && navigationRef.isReady()) navigationRef.resetRoot(HOME);
  }, [withCopyTrading]);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      // Lets `navigate` reach the screens of nested navigators by their names, as `RootParamList` in `params.ts`
      // promises. React Navigation 7.5 has deprecated this prop, and its next major version removes it.
      navigationInChildEnabled
      onReady={begin}
      onStateChange={follow}
    >
      <BottomSheetModalProvider>
        <Layer style={styles.page}>
          <NavigationStack />
        </Layer>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
