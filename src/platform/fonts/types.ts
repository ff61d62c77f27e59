export interface Fonts {
  /** Registers the app's typefaces under the names that the theme uses. */
  register(): void;
}
