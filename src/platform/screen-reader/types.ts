import type { ViewProps } from 'react-native';

type Frame = Pick<ViewProps, 'role' | 'aria-label' | 'aria-busy'>;

export interface ScreenReader {
  /** Speaks to a person who has the screen read out, of something that happens where they are not. */
  say(words: string): void;
  /**
   * What a box is around the things in it: a group with a name, for one. Its title must also stand in the box,
   * because Android reads only the things themselves.
   */
  frame(box: Frame): Frame;
}
