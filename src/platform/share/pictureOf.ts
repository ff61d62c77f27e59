import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { files } from '../files';

/**
 * Writes a picture of a view and gives its address. The app that receives it may read it long after the sheet
 * has closed, so it stays until the next picture takes its place.
 */
export async function pictureOf(view: RefObject<View | null>): Promise<string> {
  const uri = files.at(files.cachesFolder, 'picture.png');
  files.write(uri, await captureRef(view, { format: 'png', result: 'base64' }), true);
  return uri;
}
