import { extendDevice } from '../virtualDevice';
import type { Microphone, MicrophonePermission } from './types';

export type { MicrophonePermission } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The result of a request for the microphone. If `undefined`, the browser asks the user. */
    microphone?: MicrophonePermission;
  }
}

extendDevice({ microphone: undefined });

export const microphone: Microphone = {
  requestPermission: async (fallbackToSettings) => {
    const { microphone: given } = globalThis.device;
    if (given === 'blocked' && fallbackToSettings) await microphone.openSettings();
    if (given) return given;
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      for (const track of stream.getTracks()) track.stop();
      return 'granted';
    } catch {
      return 'denied';
    }
  },
  openSettings: async () => {
    globalThis.device.opened.push('app-settings:');
  },
};
