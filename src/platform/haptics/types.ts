export type HapticKind =
  'effectTick' | 'impactLight' | 'impactMedium' | 'notificationSuccess' | 'notificationError';

export interface Haptics {
  /** Plays a short pattern, unless the user has turned haptic feedback off in the system's settings. */
  play(kind: HapticKind): Promise<void>;
}
