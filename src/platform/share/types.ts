import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The system's share sheet. Closing it is no failure, and what the person chose is not told. */
export interface Share {
  /** A text or a link. */
  text(message: string, title?: string): Promise<void>;
  /** A file of the app's own. */
  file(uri: string, mimeType: string): Promise<void>;
  /** A PNG picture of a view, which needs `collapsable={false}` and a background of its own. */
  view(view: RefObject<View | null>): Promise<void>;
}
