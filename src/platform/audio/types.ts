export type PlayerEvent =
  | { key: string; type: 'position'; positionMs: number }
  /** Also when the system has given the loudspeaker to somebody else. */
  | { key: string; type: 'finished' };

export interface Recording {
  uri: string;
  /** 0 when it cannot be told. */
  durationMs: number;
}

/** Players, each under a key of its owner's, and the one recorder. Files are named as `files` names them. */
export interface AudioKit {
  /** Opens a file in place of what the key held, and gives its length: 0 when that cannot be told. */
  prepare(key: string, uri: string, fromMs: number): Promise<number>;
  play(key: string): Promise<void>;
  pause(key: string): Promise<void>;
  seek(key: string, positionMs: number): Promise<void>;
  /** Lets go of the player, also of one that has finished. A last position may still be reported. */
  stop(key: string): Promise<void>;
  /** Hears all players; gives the function that ends it. */
  listen(onEvent: (event: PlayerEvent) => void): () => void;
  /** How loud a file is along its length. The values mean something only beside each other. */
  waveformOf(uri: string, samples: number): Promise<number[]>;
  /** Needs the microphone's permission. Tells the loudness, from 0 to 1, some five times a second. */
  startRecording(onLevel: (level: number) => void): Promise<void>;
  /** The file lies in the caches folder and is the caller's to remove. */
  stopRecording(): Promise<Recording>;
}
