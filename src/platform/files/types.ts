/** Files of the app, by address. */
export interface Files {
  /** What lies here may be deleted at any time. */
  readonly cachesFolder: string;
  readonly documentsFolder: string;
  /** The address of an entry of a folder. */
  at(folder: string, name: string): string;
  exists(uri: string): boolean;
  /** `content` is base64 when `isBase64` is set, otherwise the text itself. */
  write(uri: string, content: string, isBase64?: boolean): void;
  /** With the folders above it; nothing happens when it is there. */
  makeFolder(folder: string): void;
  /** Gives a file another name in its folder, in one step. */
  rename(uri: string, name: string): void;
  /** The content as base64; rejects when it cannot be read. */
  read(uri: string): Promise<string>;
  /** Whether two files hold the same; false when one cannot be read. */
  isCopy(uri: string, other: string): Promise<boolean>;
  /** The addresses of a folder's entries. */
  list(folder: string): string[];
  /** The bytes of a folder with all that lies in it; 0 when there is none. */
  size(folder: string): number;
  /** A folder goes with all that lies in it; nothing happens when there is none. */
  remove(uri: string): void;
  /** Lets the person choose where a copy goes. False when they closed the question instead. */
  save(uri: string, copy: { fileName: string; mimeType: string }): Promise<boolean>;
}
