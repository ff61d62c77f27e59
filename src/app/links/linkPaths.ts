import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import { DeeplinkPaths } from '@/core/links/deeplinkPaths';
import { AuthStackScreens, BottomTabsScreens, MainStackScreens, RootStacks } from '@/core/navigation/routes';
import { universalLinksPrefixes } from '@/core/stores/deeplinks';

/** Which path leads to which screen. */
type LinkPaths = NonNullable<Parameters<typeof getStateFromPath>[1]>;

export const authConfig: LinkPaths = {
  screens: {
    [RootStacks.AuthStack]: {
      screens: {
        [AuthStackScreens.NewPasswordSetting]: 'guest/recovery-password/:id/:secret',
        // Whatever else was wanted waits until the person is in.
        [AuthStackScreens.SignIn]: '*',
      },
    },
  },
};

/** Voice messages have no path here: the home screen opens them. */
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

/** The path of a link into the app. What follows it is for the web area, and no parameter of a screen. */
function pathOf(url: string): string | undefined {
  for (const prefix of [APP_SCHEME, ...universalLinksPrefixes]) {
    const rest = url.startsWith(prefix) ? url.slice(prefix.length) : '';
    if (rest.startsWith('/')) return rest.replace(/[?#].*$/s, '');
  }
  return undefined;
}

/** The navigation that a link asks for, if its path is one of these. */
export function actionFor(url: string, paths: LinkPaths) {
  const path = pathOf(url);
  const state = path && getStateFromPath(path, paths);
  return state ? getActionFromState(state, paths) : undefined;
}
