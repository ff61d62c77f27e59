/** After "blocked" the app cannot ask again. The user can only change this in the system's settings. */
export type MicrophonePermission = 'granted' | 'denied' | 'blocked';

export interface Microphone {
  /**
   * Shows the system's dialog, unless the user has decided for good. With `fallbackToSettings`, the system's settings
   * open if no dialog is shown any more.
   */
  requestPermission(fallbackToSettings?: boolean): Promise<MicrophonePermission>;
  /** Opens the app's page in the system's settings, where the user can allow a blocked microphone. */
  openSettings(): Promise<void>;
}
