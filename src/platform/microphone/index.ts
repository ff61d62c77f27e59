import { PermissionsAndroid } from 'react-native';
import type { Microphone } from './types';

export type { MicrophonePermission } from './types';

const { PERMISSIONS, RESULTS, request } = PermissionsAndroid;

export const microphone: Microphone = {
  requestPermission: async () => {
    const answer = await request(PERMISSIONS.RECORD_AUDIO);
    return answer === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : answer;
  },
};
