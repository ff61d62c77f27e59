export interface BackButton {
  /**
   * The newest handler runs first. A handler that returns `true` has dealt with the press, and no older one runs.
   * Returns the function that unsubscribes.
   */
  listen(handler: () => boolean): () => void;
}
