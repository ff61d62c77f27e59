import { extendDevice } from '../virtualDevice';
import type { Biometrics, BiometryKind } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What the sensor is, and whether it confirms. */
    biometrics: { kind: BiometryKind | null; answer: boolean };
  }
}

extendDevice({ biometrics: { kind: null, answer: true } });

export const biometrics: Biometrics = {
  kind: async () => globalThis.device.biometrics.kind,
  confirm: async () => {
    if (!globalThis.device.biometrics.answer) throw new Error('user_cancel');
  },
};
