import { extendDevice } from '../virtualDevice';
import type { Biometrics, BiometryKind } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The phone's sensor, and whether it confirms the user. A restart of the app keeps both. */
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
