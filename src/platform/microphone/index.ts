import { Linking, PermissionsAndroid } from 'react-native';
import type { Microphone } from './types';

const ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

export const microphone: Microphone = {
  requestPermission: async () =>
    ANSWERS[await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.RECORD_AUDIO)],
  openSettings: () => Linking.openSettings(),
};
