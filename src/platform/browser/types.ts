/** Shows web pages above the app, without leaving it. */
export interface Browser {
  isAvailable(): Promise<boolean>;
  open(url: string): Promise<void>;
}
