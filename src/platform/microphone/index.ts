import { Linking, type TurboModule, TurboModuleRegistry } from 'react-native';
import { askPermission } from '../permissions';
import type { Microphone } from './types';

const RECORD_AUDIO = 'android.permission.RECORD_AUDIO';
const ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

interface Permissions extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

/**
 * Whether the user has refused once and can still be asked. React Native 0.86 uses this function in
 * `PermissionsAndroid`, but does not export it.
 */
const isRefusedOnce = () =>
  TurboModuleRegistry.getEnforcing<Permissions>('PermissionsAndroid').shouldShowRequestPermissionRationale(
    RECORD_AUDIO,
  );

export const microphone: Microphone = {
  requestPermission: async (fallbackToSettings = false) => {
    // Android returns "never_ask_again" both for a refusal in the dialog just now and for an old one. Only after an
    // old one, when no dialog appeared, do the settings open.
    const willBeShown = fallbackToSettings && (await isRefusedOnce());
    const answer = ANSWERS[await askPermission(RECORD_AUDIO)];
    if (fallbackToSettings && answer === 'blocked' && !willBeShown) await microphone.openSettings();
    return answer;
  },
  openSettings: () => Linking.openSettings(),
};
