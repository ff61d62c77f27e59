import { Linking } from 'react-native';
import { takeRestarted } from '../restart';
import type { Links } from './types';

export const links: Links = {
  // The system keeps the link as long as the process lives, so after a restart it is an old one.
  initial: async () => (takeRestarted() ? null : Linking.getInitialURL()),
  listen: (onLink) => {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    await Linking.openURL(url);
  },
};
