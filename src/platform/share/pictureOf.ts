import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { files } from '../files';

/**
 * Saves a picture of a view and resolves to its URI. The receiving app may read the file long after the share sheet
 * has closed, so the file stays until the next picture overwrites it.
 */
export async function pictureOf(view: RefObject<View | null>): Promise<string> {
  const uri = files.at(files.cachesFolder, 'picture.png');
  files.write(uri, await captureRef(view, { format: 'png', result: 'base64' }), true);
  return uri;
}
