import { haptics } from '@/platform/haptics';
import type { HapticKind } from '@/platform/haptics/types';

/** A touch that the person feels. It never fails its caller: not every device has one to give. */
export const triggerHapticFeedback = (kind: HapticKind) => {
  haptics.play(kind).catch(() => {});
};
