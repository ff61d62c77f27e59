import type { Microphone } from './types';

export type { MicrophonePermission } from './types';

export const microphone: Microphone = {
  requestPermission: async () => {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      for (const track of stream.getTracks()) track.stop();
      return 'granted';
    } catch {
      return 'denied';
    }
  },
};
