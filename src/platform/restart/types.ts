export interface Restart {
  /** Ends the running app and starts it anew; what lies in the storages stays. */
  now(): void;
}
