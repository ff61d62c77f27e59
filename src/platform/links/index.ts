import { Linking } from 'react-native';
import { takeRestarted } from '../restart';
import type { Links } from './types';

export const links: Links = {
  // React Native 0.86 returns the link that started the process. If hot-updater 0.36 cannot start a new process, it
  // restarts only the script, and that link is an old one.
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
