/** Updates of the whole app that do not come from a store. */
export interface AppPackage {
  /**
   * Resolves to the file's URI. `onProgress` receives the loaded share, from 0 to 1. Rejects unless the whole file
   * arrives.
   */
  download(url: string, onProgress: (progress: number) => void): Promise<string>;
  /** The SHA-256 hash of a file, in hexadecimal digits. */
  checksum(uri: string): Promise<string>;
  /** Opens the system's installer. Rejects a package of another app or with another signature. */
  install(uri: string): Promise<void>;
}
