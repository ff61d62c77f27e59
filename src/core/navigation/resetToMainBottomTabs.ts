import type { NavigationProp } from '@react-navigation/native';
import { MainStackScreens } from './routes';

/** Leaves a flow of the main stack for good: there is no way back to it. */
export const resetToMainBottomTabs = (
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'reset'>,
) => navigation.reset({ index: 0, routes: [{ name: MainStackScreens.MainBottomTabs }] });
