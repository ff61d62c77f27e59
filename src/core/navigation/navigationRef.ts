import { createNavigationContainerRef } from '@react-navigation/native';

/** Navigation for code outside screens. It can be used once `isReady()` says so. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();
