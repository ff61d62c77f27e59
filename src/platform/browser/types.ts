/** Shows web pages on top of the app, without leaving it. */
export interface Browser {
  isAvailable(): Promise<boolean>;
  open(url: string): Promise<void>;
}
