import { Image, type ImageContentFit, type ImageSource } from 'expo-image';
import { isValidElement, type ReactElement } from 'react';
import type { DimensionValue, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { isWebAddress } from '@/core/links/openOutside';

/** A picture file, an address as `{ uri }`, or a drawing of our own. */
export type PictureSource = ImageSourcePropType | ReactElement;

interface PictureProps {
  source: PictureSource;
  width?: DimensionValue;
  height?: DimensionValue;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  /** What a screen reader says; without it the picture is decoration. */
  label?: string;
  /** Tells the picture's own size. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

export function Picture({
  source,
  width,
  height,
  fit = 'contain',
  style,
  label,
  onLoad,
  onError,
}: PictureProps) {
  if (isValidElement(source)) return source;
  // The two libraries describe the same sources in types of their own.
  const file = source as ImageSource;
  return (
    <Image
      source={file}
      contentFit={fit}
      style={[{ width, height }, style]}
      // A picture from the phone may be a passport: the cache must not make a second copy of it.
      cachePolicy={!file.uri ? 'memory' : isWebAddress(file.uri) ? 'memory-disk' : 'none'}
      // A reused row of a list does not show the picture of the row that it was before.
      recyclingKey={file.uri}
      accessible={Boolean(label)}
      accessibilityLabel={label ?? ''}
      onLoad={onLoad && ((loaded) => onLoad({ width: loaded.source.width, height: loaded.source.height }))}
      onError={onError && (() => onError())}
    />
  );
}
