export interface BundleUpdate {
  /** It must run before the person goes on. */
  isForced: boolean;
  /** Stores it for the next start. `onProgress` gets what is there, from 0 to 1. */
  download(onProgress: (progress: number) => void): Promise<void>;
}

/** New scripts for the installed package, which come without the store. */
export interface BundleUpdates {
  /** Asks at `address`. Without a call there are never any. */
  start(address: string): void;
  find(): Promise<BundleUpdate | null>;
  /** Starts the app anew with the script that was downloaded last. */
  restart(): Promise<void>;
}
