import { haptics } from '@/platform/haptics';
import type { HapticKind } from '@/platform/haptics/types';

/** Plays haptic feedback. Failures are ignored, because not every device supports it. */
export const triggerHapticFeedback = (kind: HapticKind) => {
  haptics.play(kind).catch(() => {});
};
