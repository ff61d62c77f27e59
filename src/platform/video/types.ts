import type { ReactNode } from 'react';

export interface PlayerProps {
  /** Eleven characters, as the video service names its videos. */
  videoId: string;
  height: number;
}

/** Videos of the public video service. */
export interface Video {
  /** Plays from when it is drawn until it goes. In full screen the phone is turned on its side. */
  Player(props: PlayerProps): ReactNode;
}
