export type BiometryKind = 'face' | 'fingerprint' | 'other';

export interface Biometrics {
  /** The sensor that can confirm the user, or `null` if there is none or nothing is set up to confirm with. */
  kind(): Promise<BiometryKind | null>;
  /** Shows the system's dialog, which also accepts the screen lock. Rejects unless the user confirms. */
  confirm(question: { title: string; description: string }): Promise<void>;
}
