import { isValidElement, type ReactElement } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

/** A picture file, or a drawing of our own. */
export type PictureSource = ImageSourcePropType | ReactElement;

interface PictureProps {
  source: PictureSource;
  width: number;
  height: number;
}

export function Picture({ source, width, height }: PictureProps) {
  if (isValidElement(source)) return source;
  return <Image source={source as ImageSourcePropType} style={{ width, height }} resizeMode="contain" />;
}
