import { Image, type ImageContentFit, type ImageSource } from 'expo-image';
import { isValidElement, type ReactElement, useEffect, useRef, useState } from 'react';
import type { DimensionValue, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { onAskingAgain } from '@/core/http/queryClient';
import { isWebAddress } from '@/core/links/openOutside';
import { useUserInfo } from '@/core/stores/userInfo';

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

const TEN_MINUTES = 600_000;

/**
 * The backend may renew the session token with each answer, and a picture's address carries it. A picture stays the
 * same while only its token differs: it is not loaded again, and is kept for as long as what else was read. Another
 * person's is never the same, and another attempt takes the token of the moment.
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

/** The key of a picture that is loaded again, after a failure, when failed reads are asked again. */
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
  // The two libraries describe the same sources in types of their own.
  const file = useSteadySource(source as ImageSource, attempt);
  if (isValidElement(source)) return source;
  return (
    <Image
      key={attempt}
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
      onError={() => {
        hasFailed();
        onError?.();
      }}
    />
  );
}
