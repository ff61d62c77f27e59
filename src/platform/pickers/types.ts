export interface PickedFile {
  /** The app's own copy, under a name that the app has chosen. A `Picture` can show it. */
  uri: string;
  /** The file's original name. It can be shown and sent, but must never become part of a path. */
  name: string;
  /** The MIME type, or an empty string if the picker does not know it. */
  type: string;
  /** In bytes. 0 if unknown. */
  size: number;
}

/** Each picker resolves to one file, or to `null` if the user closes it, and rejects if it fails. */
export interface Pickers {
  /** A picture from the photo library. */
  photo(): Promise<PickedFile | null>;
  /** A new photo, as JPEG. */
  camera(): Promise<PickedFile | null>;
  /** One page from the document scanner. */
  scan(): Promise<PickedFile | null>;
  /** A file of one of these MIME types. "image/*" allows every picture. */
  document(types: readonly string[]): Promise<PickedFile | null>;
  /** Removes the app's copy. The user's own file stays. */
  discard(file: Pick<PickedFile, 'uri'>): void;
  /** Removes all copies, including photos that the user took for a page in a web view. */
  discardAll(): void;
}

/** Camera and scanner reject with this error if the user does not let the app use the camera. */
export class CameraRefusedError extends Error {}

export const isCameraRefused = (error: unknown) => error instanceof CameraRefusedError;

/** The backend takes a scanned page under this name and type, whatever the scanner's real format. */
export const SCANNED_PAGE = { name: 'Doc.png', type: 'image/png' } as const;
