/** The pictures that were fetched by address. */
export interface PictureCache {
  /** Forgets them, on disk and in memory. */
  clear(): Promise<void>;
}
