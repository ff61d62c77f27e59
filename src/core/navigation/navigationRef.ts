import { createNavigationContainerRef } from '@react-navigation/native';

/** Navigation for code outside components. It can be used while `isReady()` returns true. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();
