import { shareAsync } from 'expo-sharing';
import { Share as SystemShare } from 'react-native';
import { pictureOf } from './pictureOf';
import type { Share } from './types';

export const share: Share = {
  // React Native 0.86 ignores `url` on Android, so a link is shared as the message.
  text: async (message, title) => {
    await SystemShare.share({ message, title }, { dialogTitle: title });
  },
  file: (uri, mimeType) => shareAsync(uri, { mimeType }),
  view: async (view) => share.file(await pictureOf(view), 'image/png'),
};
