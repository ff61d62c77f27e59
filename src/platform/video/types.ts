import type { ReactNode } from 'react';

export interface PlayerProps {
  /** The video service's id, with eleven characters. */
  videoId: string;
  height: number;
}

/** Plays videos of the public video service. */
export interface Video {
  /** Plays from mount to unmount. In full screen the phone turns to landscape. */
  Player(props: PlayerProps): ReactNode;
}
