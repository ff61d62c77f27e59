import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import type { HapticKind, Haptics } from './types';

const effects: Record<HapticKind, AndroidHaptics> = {
  effectTick: AndroidHaptics.Clock_Tick,
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Context_Click,
  notificationSuccess: AndroidHaptics.Confirm,
  notificationError: AndroidHaptics.Reject,
};

export const haptics: Haptics = { play: (kind) => performAndroidHapticsAsync(effects[kind]) };
