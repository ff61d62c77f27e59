/** New versions of the whole app that do not come through a store. */
export interface AppPackage {
  /** Gives the file's address. `onProgress` gets what is there, from 0 to 1. Rejects unless all of it came. */
  download(url: string, onProgress: (progress: number) => void): Promise<string>;
  /** The SHA-256 of a file, in hexadecimal digits. */
  checksum(uri: string): Promise<string>;
  /** Asks the person to install the file. Rejects one that is no later version of this very app. */
  install(uri: string): Promise<void>;
}
