export interface Liveness {
  /** Makes the check ready, unless it is; rejects when it cannot be. The licence is in base64 and may be empty. */
  prepare(licence: string): Promise<void>;
  /**
   * Asks the person to move in front of the camera. Gives the picture in base64, or an empty text when there is
   * none; rejects with a `LivenessError` when the check says what went wrong.
   */
  check(): Promise<string>;
}

/** Its message is the check's own and meant for the person. */
export class LivenessError extends Error {}
