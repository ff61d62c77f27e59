export interface Restart {
  /** Restarts the app, which has to be in the foreground. The storages keep their contents. */
  now(): Promise<void>;
}
