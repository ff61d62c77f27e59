import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The system's share sheet. Closing it is not an error, and the system does not report the user's choice. */
export interface Share {
  /** Shares a text or a link. */
  text(message: string, title?: string): Promise<void>;
  /** Shares one of the app's own files. */
  file(uri: string, mimeType: string): Promise<void>;
  /** Shares a view as a PNG picture. The view needs `collapsable={false}` and a background of its own. */
  view(view: RefObject<View | null>): Promise<void>;
}
