/** Records errors after which the app can go on. */
export interface ErrorRecorder {
  /** Nothing is sent before the first `collect(true)`. */
  collect(enabled: boolean): Promise<void>;
  /** Names the user to whom all later records belong. */
  setUserId(id: string): void;
  /** Adds the attribute to every later record, until it is set again. */
  setAttribute(name: string, value: string): void;
  record(error: Error): void;
}
