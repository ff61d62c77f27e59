type Values = Record<string, string | number | boolean | undefined>;

/** How the app is used, for its makers. Without the service's key file nothing leaves the phone. */
export interface Analytics {
  /** Nothing is sent before this was called with true. */
  collect(enabled: boolean): Promise<void>;
  logEvent(name: string, params?: Values): Promise<void>;
  logScreenView(name: string): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperties(properties: Record<string, string>): Promise<void>;
}
