/** The cache of pictures that were fetched by URL. */
export interface PictureCache {
  /** Clears the cache on disk and in memory. */
  clear(): Promise<void>;
}
