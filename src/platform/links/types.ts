export interface Links {
  /** The link that started the app, or `null`. */
  initial(): Promise<string | null>;
  /** Calls `onLink` with each link that reaches the running app. Returns the function that unsubscribes. */
  listen(onLink: (url: string) => void): () => void;
  /** Whether an app can open this URL. Android only knows the schemes that `app.config.ts` declares. */
  canOpen(url: string): Promise<boolean>;
  /** Opens the URL in whichever app can. Rejects if none can. */
  open(url: string): Promise<void>;
}
