import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { Biometrics, BiometryKind } from './types';

/** A phone may have several sensors. The first match is the one that users know it by. */
const KINDS: [AuthenticationType, BiometryKind][] = [
  [AuthenticationType.FACIAL_RECOGNITION, 'face'],
  [AuthenticationType.IRIS, 'face'],
  [AuthenticationType.FINGERPRINT, 'fingerprint'],
];

export const biometrics: Biometrics = {
  kind: async () => {
    if ((await getEnrolledLevelAsync()) === SecurityLevel.NONE) return null;
    const sensors = await supportedAuthenticationTypesAsync();
    const [, known = 'other'] = KINDS.find(([type]) => sensors.includes(type)) ?? [];
    return sensors.length > 0 ? known : null;
  },
  confirm: async ({ title, description }) => {
    const answer = await authenticateAsync({ promptMessage: title, promptDescription: description });
    if (!answer.success) throw new Error(answer.error);
  },
};
