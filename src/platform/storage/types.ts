/** A synchronous key-value store of texts that outlives the app's process. */
export interface KeyValueStore {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
  clear(): void;
  /** Calls back with the key of every change; gives the function that ends it. */
  listen(onChange: (key: string) => void): () => void;
}
