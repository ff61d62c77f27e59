export interface Fonts {
  /** Makes the app's typefaces known under the names that the theme gives them. */
  register(): void;
}
