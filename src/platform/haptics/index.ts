import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import { Platform } from 'react-native';
import type { HapticKind, Haptics } from './types';

/** Android 11 added the patterns for success and failure. Earlier versions play the plain buzz of a long press. */
const sinceAndroid11 = (effect: AndroidHaptics) =>
  Number(Platform.Version) >= 30 ? effect : AndroidHaptics.Long_Press;

const effects: Record<HapticKind, AndroidHaptics> = {
  effectTick: AndroidHaptics.Clock_Tick,
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Context_Click,
  notificationSuccess: sinceAndroid11(AndroidHaptics.Confirm),
  notificationError: sinceAndroid11(AndroidHaptics.Reject),
};

export const haptics: Haptics = { play: (kind) => performAndroidHapticsAsync(effects[kind]) };
