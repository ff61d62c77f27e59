/** The settings with which the app was built (Android) or is served (preview), by name. */
export interface Environment {
  read(name: string): string | undefined;
}
