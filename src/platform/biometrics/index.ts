import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { foreground } from '../foreground';
import type { Biometrics, BiometryKind } from './types';

const KINDS: Record<AuthenticationType, BiometryKind> = {
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'face',
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
};

export const biometrics: Biometrics = {
  kind: async () => {
    if ((await getEnrolledLevelAsync()) === SecurityLevel.NONE) return null;
    const sensors = await supportedAuthenticationTypesAsync();
    // A phone does not tell which of its sensors the user has set up.
    const [kind = null, another] = new Set(sensors.map((type) => KINDS[type]));
    return another ? 'other' : kind;
  },
  confirm: async ({ title, description }) => {
    // In expo-local-authentication 57, a question that comes while the app is in the background is never answered, and
    // all later ones are refused.
    await foreground();
    const answer = await authenticateAsync({ promptMessage: title, promptDescription: description });
    if (!answer.success) throw new Error(answer.error);
  },
};
