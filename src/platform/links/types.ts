export interface Links {
  /** The link that started the app, if one did. */
  initial(): Promise<string | null>;
  /** Calls back with each link that reaches the running app; gives the function that ends it. */
  listen(onLink: (url: string) => void): () => void;
  /** Whether some app opens such an address. Android answers only for the schemes that `app.config.ts` names. */
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to whatever app opens it; rejects when none does. */
  open(url: string): Promise<void>;
}
