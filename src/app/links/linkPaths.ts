import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { DeeplinkPaths } from '@/core/links/deeplinkPaths';
import { AuthStackScreens, BottomTabsScreens, MainStackScreens, RootStacks } from '@/core/navigation/routes';
import { universalLinksPrefixes } from '@/core/stores/deeplinks';

/** Maps screens to their paths, in the format of React Navigation. */
type LinkPaths = NonNullable<Parameters<typeof getStateFromPath>[1]>;

export const authConfig: LinkPaths = {
  screens: {
    [RootStacks.AuthStack]: {
      screens: {
        [AuthStackScreens.NewPasswordSetting]: 'guest/recovery-password/:id/:secret',
        // All other links wait until the user has signed in.
        [AuthStackScreens.SignIn]: '*',
      },
    },
  },
};

/** Voice messages have no path here, because the home screen opens them. */
export const getMainStackConfig = (withCopyTrading: boolean): LinkPaths => ({
  screens: {
    [RootStacks.MainStack]: {
      screens: {
        [MainStackScreens.MainBottomTabs]: {
          screens: {
            [BottomTabsScreens.Promotions]: DeeplinkPaths.promotions,
            ...(withCopyTrading && { [BottomTabsScreens.CopyTrade]: DeeplinkPaths.copytrading }),
          },
        },
        [MainStackScreens.LoyaltyProgram]: DeeplinkPaths.loyaltyprogram,
        [MainStackScreens.Contests]: DeeplinkPaths.contests,
        [MainStackScreens.ContestDetails]: {
          path: `${DeeplinkPaths.contestDetails}(\\d+)`,
          parse: { id: Number },
        },
        [MainStackScreens.Payment]: 'payments/:type(deposit|withdrawal)/:navigatedFrom',
      },
    },
  },
});

const APP_SCHEME = 'brimora:/';

/**
 * Returns the path of a link into the app. Its query and fragment are left out, because they are meant for the web
 * area and not for a screen.
 */
function pathOf(url: string): string | undefined {
  for (const prefix of [APP_SCHEME, ...universalLinksPrefixes]) {
    const rest = url.startsWith(prefix) ? url.slice(prefix.length) : '';
    if (rest.startsWith('/')) return rest.replace(/[?#].*$/s, '');
  }
  return undefined;
}

/** Returns the navigation action for a link, or `undefined` if its path is not in `paths`. */
export function actionFor(url: string, paths: LinkPaths) {
  const path = pathOf(url);
  const state = path && getStateFromPath(path, paths);
  return state ? getActionFromState(state, paths) : undefined;
}
