/** Gathers failures that the person can go on after. */
export interface ErrorRecorder {
  /** Nothing is sent before this was called with true. */
  collect(enabled: boolean): Promise<void>;
  /** Says whose failures the later records are. */
  setUserId(id: string): void;
  /** Stands beside every later record until it is set anew. */
  setAttribute(name: string, value: string): void;
  record(error: Error): void;
}
