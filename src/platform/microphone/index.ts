import { Linking, type TurboModule, TurboModuleRegistry } from 'react-native';
import { askPermission } from '../permissions';
import type { Microphone } from './types';

const RECORD_AUDIO = 'android.permission.RECORD_AUDIO';
const ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

interface Permissions extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

/** Whether it was refused before and is still asked for. React Native's `PermissionsAndroid` keeps this to itself. */
const isRefusedOnce = () =>
  TurboModuleRegistry.getEnforcing<Permissions>('PermissionsAndroid').shouldShowRequestPermissionRationale(
    RECORD_AUDIO,
  );

export const microphone: Microphone = {
  requestPermission: async (fallbackToSettings = false) => {
    // Android gives a refusal for good the same name, whether it was given just now or long ago.
    const willBeShown = fallbackToSettings && (await isRefusedOnce());
    const answer = ANSWERS[await askPermission(RECORD_AUDIO)];
    if (fallbackToSettings && answer === 'blocked' && !willBeShown) await microphone.openSettings();
    return answer;
  },
  openSettings: () => Linking.openSettings(),
};
