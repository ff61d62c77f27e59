export interface BundleUpdate {
  /** Whether the update must be installed before the user can go on. */
  isForced: boolean;
  /** Stores the update for the next start. `onProgress` receives the loaded share, from 0 to 1. */
  download(onProgress: (progress: number) => void): Promise<void>;
}

/** Updates of the JavaScript bundle in the installed package. They do not come from a store. */
export interface BundleUpdates {
  /** Sets the address of the update server. Before this call, `find` always returns `null`. */
  start(address: string): void;
  find(): Promise<BundleUpdate | null>;
  /**
   * Whether a crash now makes the phone return to the previous bundle, because the running one has never shown
   * anything. Never `true` in two starts with the same bundle.
   */
  isTakenBackByCrash(): boolean;
}
