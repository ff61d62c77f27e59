export interface PickedFile {
  /** The app's own copy, under a name of the app's own. A `Picture` can show it. */
  uri: string;
  /** What the file was called where it came from: to be shown and sent, never part of a path. */
  name: string;
  /** MIME type; empty when the picker does not know it. */
  type: string;
  /** In bytes; 0 when it is not known. */
  size: number;
}

/** Each picker gives one file, or null when the person closes it, and rejects when it fails. */
export interface Pickers {
  /** A picture from the photo library. */
  photo(): Promise<PickedFile | null>;
  /** A new photo, as JPEG. */
  camera(): Promise<PickedFile | null>;
  /** One page from the document scanner. */
  scan(): Promise<PickedFile | null>;
  /** A file of one of these MIME types; "image/*" stands for every picture. */
  document(types: readonly string[]): Promise<PickedFile | null>;
  /** Removes the app's copy. The person's own file stays. */
  discard(file: Pick<PickedFile, 'uri'>): void;
  /** Also those that a page in a web view was given from the camera. */
  discardAll(): void;
}

/** Why camera and scanner reject when the person does not let the app use the camera. */
export class CameraRefusedError extends Error {}

export const isCameraRefused = (error: unknown) => error instanceof CameraRefusedError;

/** The backend takes a scanned page under this name and type, whatever the scanner's own format. */
export const SCANNED_PAGE = { name: 'Doc.png', type: 'image/png' } as const;
