/** A synchronous store of strings that outlives the app's process. */
export interface KeyValueStore {
  get(key: string): string | undefined;
  /** Returns whether the value is saved. On a full phone, it may only last until the app ends. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  clear(): void;
  /** Calls `onChange` with the key of every change. Returns the function that unsubscribes. */
  listen(onChange: (key: string) => void): () => void;
}
