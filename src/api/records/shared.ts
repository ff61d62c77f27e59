/** ISO 8601 in UTC. */
export type UtcTime = string;

/** A text translated on the server, by language code. */
export interface LocalizableText {
  translations: Record<string, string>;
}

/** A file on its way to or from the backend. */
export interface MFileRef {
  /** Base64 without the prefix of a data URL. */
  data: string;
  fileName: string;
  /** MIME type. */
  type: string;
}

/** A period that a list is narrowed to; the whole history when both ends are left out. */
export interface Period {
  from?: UtcTime;
  to?: UtcTime;
}
