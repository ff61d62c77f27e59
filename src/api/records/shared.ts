/** A time in ISO 8601 format, in UTC. */
export type UtcTime = string;

/** A text with its translations by language code. */
export interface LocalizableText {
  translations: Record<string, string>;
}

/** A file that is uploaded or downloaded. */
export interface MFileRef {
  /** The content in base64, without the prefix of a data URL. */
  data: string;
  fileName: string;
  /** The MIME type. */
  type: string;
}

/** The period by which a list is filtered. Without both dates the list is complete. */
export interface Period {
  from?: UtcTime;
  to?: UtcTime;
}
