import { shareAsync } from 'expo-sharing';
import { Share as SystemShare } from 'react-native';
import { pictureOf } from './pictureOf';
import type { Share } from './types';

export const share: Share = {
  // Android drops a `url`, so a link travels as the message.
  text: async (message, title) => {
    await SystemShare.share({ message, title }, { dialogTitle: title });
  },
  file: (uri, mimeType) => shareAsync(uri, { mimeType }),
  view: async (view) => share.file(await pictureOf(view), 'image/png'),
};
