import { microphone } from '@/platform/microphone';

export const requestMicrophonePermission = () => microphone.requestPermission();
