/** "blocked" cannot be asked for again in the app, only changed in the system's settings. */
export type MicrophonePermission = 'granted' | 'denied' | 'blocked';

export interface Microphone {
  /**
   * Shows the system's question only as long as it is undecided. With `fallbackToSettings`, the settings open where no
   * question is shown any more.
   */
  requestPermission(fallbackToSettings?: boolean): Promise<MicrophonePermission>;
  /** The app's page in the system's settings, where a blocked microphone can be allowed. */
  openSettings(): Promise<void>;
}
