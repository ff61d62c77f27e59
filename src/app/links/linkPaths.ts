import type { getStateFromPath } from '@react-navigation/native';
import { AuthStackScreens, BottomTabsScreens, MainStackScreens, RootStacks } from '@/core/navigation/routes';

/** Which path leads to which screen. */
export type LinkPaths = NonNullable<Parameters<typeof getStateFromPath>[1]>;

export const authPaths: LinkPaths = {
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
export const mainPaths = (withCopyTrading: boolean): LinkPaths => ({
  screens: {
    [RootStacks.MainStack]: {
      screens: {
        [MainStackScreens.MainBottomTabs]: {
          screens: {
            [BottomTabsScreens.Promotions]: 'promotions',
            ...(withCopyTrading && { [BottomTabsScreens.CopyTrade]: 'copytrading' }),
          },
        },
        [MainStackScreens.LoyaltyProgram]: 'loyaltyprogram',
        [MainStackScreens.Contests]: 'contests',
        [MainStackScreens.ContestDetails]: { path: 'contest/:id(\\d+)', parse: { id: Number } },
        [MainStackScreens.Payment]: 'payments/:type(deposit|withdrawal)/:navigatedFrom',
      },
    },
  },
});
