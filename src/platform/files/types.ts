/** The app's files and folders, each named by its URI. */
export interface Files {
  /** The system may delete the contents of this folder at any time. */
  readonly cachesFolder: string;
  readonly documentsFolder: string;
  /** The URI of the entry `name` in a folder. */
  at(folder: string, name: string): string;
  exists(uri: string): boolean;
  /** `content` is base64 if `isBase64` is set, otherwise plain text. */
  write(uri: string, content: string, isBase64?: boolean): void;
  /** Creates a folder and its missing parents. Does nothing if the folder exists. */
  makeFolder(folder: string): void;
  /** Renames a file within its folder, in one step. */
  rename(uri: string, name: string): void;
  /** Resolves to the content as base64. Rejects if the file cannot be read. */
  read(uri: string): Promise<string>;
  /** Whether two files have the same content. `false` if one of them cannot be read. */
  isCopy(uri: string, other: string): Promise<boolean>;
  /** The URIs of a folder's entries. */
  list(folder: string): string[];
  /** The size of a folder with all its contents, in bytes. 0 if the folder does not exist. */
  size(folder: string): number;
  /** Removes a file, or a folder with all its contents. Does nothing if neither exists. */
  remove(uri: string): void;
  /** Lets the user choose where to save a copy. Resolves to `false` if the user closes the dialog. */
  save(uri: string, copy: { fileName: string; mimeType: string }): Promise<boolean>;
}
