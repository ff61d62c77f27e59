export interface Restart {
  /** Restarts the app. The storages keep their contents. */
  now(): void;
}
