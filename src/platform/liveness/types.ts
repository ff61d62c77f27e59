export interface Liveness {
  /**
   * Initialises the check unless that is done, and rejects if it fails. The pictures are checked at `service`. The
   * licence is in base64 and may be empty.
   */
  prepare(service: string, licence: string): Promise<void>;
  /**
   * Asks the user to move in front of the camera. Resolves to the picture in base64, or to an empty string if there
   * is none. Rejects with a `LivenessError` if the check names a reason.
   */
  check(): Promise<string>;
}

/** The message comes from the library and is meant for the user. */
export class LivenessError extends Error {}
