export type BiometryKind = 'face' | 'fingerprint' | 'other';

export interface Biometrics {
  /** The sensor by which the person can confirm; null when there is none, or nothing is set up to confirm with. */
  kind(): Promise<BiometryKind | null>;
  /** Shows the system's question, which takes the screen lock too. Rejects when it is not confirmed. */
  confirm(question: { title: string; description: string }): Promise<void>;
}
