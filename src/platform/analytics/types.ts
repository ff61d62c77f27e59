type Values = Record<string, string | number | boolean | undefined>;

/** Reports how the app is used. A build without Firebase's key file sends nothing. */
export interface Analytics {
  /** Nothing is sent before the first `collect(true)`. */
  collect(enabled: boolean): Promise<void>;
  logEvent(name: string, params?: Values): Promise<void>;
  logScreenView(name: string): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperties(properties: Record<string, string>): Promise<void>;
}
