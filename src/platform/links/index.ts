import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  initial: () => Linking.getInitialURL(),
  listen: (onLink) => {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    await Linking.openURL(url);
  },
};
