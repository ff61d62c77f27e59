import { extendDevice } from '../virtualDevice';
import type { Biometrics, BiometryKind } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What the sensor is, and whether it confirms. A restart of the app finds the same phone. */
    biometrics: { kind: BiometryKind | null; answer: boolean };
  }
}

const KEY = 'device:biometrics';

extendDevice({
  get biometrics() {
    return JSON.parse(sessionStorage.getItem(KEY) ?? '{ "kind": null, "answer": true }');
  },
  set biometrics(sensor) {
    sessionStorage.setItem(KEY, JSON.stringify(sensor));
  },
});

export const biometrics: Biometrics = {
  kind: async () => globalThis.device.biometrics.kind,
  confirm: async () => {
    if (!globalThis.device.biometrics.answer) throw new Error('user_cancel');
  },
};
