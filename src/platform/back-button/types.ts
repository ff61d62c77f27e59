export interface BackButton {
  /** The newest handler is asked first; one that gives true has dealt with the press. */
  listen(handler: () => boolean): () => void;
}
