import type { ViewProps } from 'react-native';

type Frame = Pick<ViewProps, 'role' | 'aria-label' | 'aria-busy'>;

export interface ScreenReader {
  /** Whether the user has turned it on. */
  readonly isOn: boolean;
  /** Announces something that happens away from where the user of a screen reader is. */
  say(words: string): void;
  /**
   * Returns the props that describe a box to a screen reader, for example as a group with a name. The name must also
   * be a text inside the box, because Android reads only the contents.
   */
  frame(box: Frame): Frame;
}
