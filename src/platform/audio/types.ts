export type PlayerEvent =
  | { key: string; type: 'position'; positionMs: number }
  /** The file has ended, or another app has taken the audio focus. */
  | { key: string; type: 'finished' };

export interface Recording {
  uri: string;
  /** 0 if the length is unknown. */
  durationMs: number;
}

/** Players, each under a key that its caller chooses, and the one recorder. Files are named by URI, as in `files`. */
export interface AudioKit {
  /** Opens a file and releases the key's previous player. Resolves to the file's length, or to 0 if unknown. */
  prepare(key: string, uri: string, fromMs: number): Promise<number>;
  play(key: string): Promise<void>;
  pause(key: string): Promise<void>;
  seek(key: string, positionMs: number): Promise<void>;
  /** Releases the player, even one that has finished. One last position may still be reported. */
  stop(key: string): Promise<void>;
  /** Listens to the events of all players. Returns the function that unsubscribes. */
  listen(onEvent: (event: PlayerEvent) => void): () => void;
  /** The loudness along a file. The values can only be compared with each other. */
  waveformOf(uri: string, samples: number): Promise<number[]>;
  /** Needs the microphone permission. Calls `onLevel` about five times a second with the loudness, from 0 to 1. */
  startRecording(onLevel: (level: number) => void): Promise<void>;
  /** The recording lies in the caches folder, and the caller has to remove it. */
  stopRecording(): Promise<Recording>;
}
