import { Image, type ImageContentFit, type ImageSource } from 'expo-image';
import { isValidElement, type ReactElement, useEffect, useRef, useState } from 'react';
import type { DimensionValue, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { onAskingAgain } from '@/core/http/queryClient';
import { isWebAddress } from '@/core/links/openOutside';
import { useUserInfo } from '@/core/stores/userInfo';

/** An image file, an address as `{ uri }`, or an element that is rendered unchanged. */
export type PictureSource = ImageSourcePropType | ReactElement;

interface PictureProps {
  source: PictureSource;
  width?: DimensionValue;
  height?: DimensionValue;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
  /** The label for screen readers. They skip a picture without a label. */
  label?: string;
  /** Receives the original size of the picture. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

const TEN_MINUTES = 600_000;

/**
 * Returns the same source while only the session token in the picture's address differs. The backend may renew the
 * token with each response, and a new address would load the picture again. The cached picture is reused for up to
 * ten minutes, like other data, but never for another user. A new `attempt` uses the current token.
 */
function useSteadySource(source: ImageSource, attempt: number): ImageSource {
  const userId = useUserInfo((state) => state.user?.id);
  const held = useRef<{ file: ImageSource; attempt: number }>(undefined);
  const [address, token] = source.uri?.split(/[?&]token=/) ?? [];
  if (!token) return source;

  const identity = `${userId} ${address}`;
  if (held.current?.attempt !== attempt || !held.current.file.cacheKey?.startsWith(`${identity} `)) {
    const cacheKey = `${identity} ${Math.floor(Date.now() / TEN_MINUTES)}`;
    held.current = { file: { ...source, cacheKey }, attempt };
  }
  return held.current.file;
}

/**
 * Counts the attempts to load a picture, for its `key`. After a failure, the next attempt starts when the app repeats
 * its failed requests.
 */
function useAttempts() {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<number>();
  useEffect(
    () => (failed === attempt ? onAskingAgain(() => setAttempt(attempt + 1)) : undefined),
    [failed, attempt],
  );
  return { attempt, hasFailed: () => setFailed(attempt) };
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
  const { attempt, hasFailed } = useAttempts();
  // React Native 0.85 and expo-image 56.0 have different types for the same sources.
  const file = useSteadySource(source as ImageSource, attempt);
  if (isValidElement(source)) return source;
  return (
    <Image
      key={attempt}
      source={file}
      contentFit={fit}
      style={[{ width, height }, style]}
      // A picture from the phone may show a passport, so the cache must not keep a second copy.
      cachePolicy={!file.uri ? 'memory' : isWebAddress(file.uri) ? 'memory-disk' : 'none'}
      // Prevents a recycled list row from showing the picture of its previous item.
      recyclingKey={file.uri}
      accessible={Boolean(label)}
      accessibilityLabel={label ?? ''}
      onLoad={onLoad && ((loaded) => onLoad({ width: loaded.source.width, height: loaded.source.height }))}
      onError={() => {
        hasFailed();
        onError?.();
      }}
    />
  );
}
