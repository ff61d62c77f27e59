export interface Links {
  /** The link that started the app, if one did. */
  initial(): Promise<string | null>;
  /** Calls back with each link that reaches the running app; gives the function that ends it. */
  listen(onLink: (url: string) => void): () => void;
  /** Hands an address to whatever app opens it; rejects when none does. */
  open(url: string): Promise<void>;
}
