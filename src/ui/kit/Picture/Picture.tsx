import { Image, type ImageContentFit, type ImageSource } from 'expo-image';
import { isValidElement, type ReactElement, useEffect, useRef, useState } from 'react';
import type { DimensionValue, ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { getIsConnectionLost, onRetryFailedQueries } from '@/core/http/queryClient';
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
  /** Shown instead of a picture that cannot be loaded. */
  fallback?: ReactElement;
}

const TEN_MINUTES = 600_000;

/** Splits the address of a picture into the part that identifies the picture, and the session token. */
const addressAndToken = ({ uri }: ImageSource) => uri?.split(/[?&]token=/) ?? [];

/**
 * Returns the same source while only the session token in the picture's address differs. The backend may renew the
 * token with each response, and a new address would load the picture again. The cached picture is reused for up to
 * ten minutes, like other data, but never for another user. A new `attempt` uses the current token.
 */
function useSteadySource(source: ImageSource, attempt: number): ImageSource {
  const userId = useUserInfo((state) => state.user?.id);
  const held = useRef<{ file: ImageSource; attempt: number }>(undefined);
  const [address, token] = addressAndToken(source);
  if (!token) return source;

  const identity = `${userId} ${address}`;
  if (held.current?.attempt !== attempt || !held.current.file.cacheKey?.startsWith(`${identity} `)) {
    const cacheKey = `${identity} ${Math.floor(Date.now() / TEN_MINUTES)}`;
    held.current = { file: { ...source, cacheKey }, attempt };
  }
  return held.current.file;
}

const MOST_FAILURES = 3;
const FIRST_PAUSE_MS = 30_000;

/**
 * Counts the attempts to load the picture at an address. After a failure, the next attempt starts when the app repeats
 * its failed requests, or after a growing pause, because the app may have none to repeat. After three failures despite a
 * connection, the picture is given up, because it may not exist.
 */
function useAttempts(address?: string) {
  const first = { address, attempt: 1, failures: 0, hasFailed: false };
  const [latest, setLatest] = useState(first);
  const { attempt, failures, hasFailed } = latest.address === address ? latest : first;
  useEffect(() => {
    if (!hasFailed || failures === MOST_FAILURES) return;
    const retry = () => setLatest({ address, attempt: attempt + 1, failures, hasFailed: false });
    const timer = setTimeout(retry, FIRST_PAUSE_MS * attempt);
    const stopListening = onRetryFailedQueries(retry);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [address, attempt, failures, hasFailed]);
  const fail = () =>
    setLatest({ address, attempt, failures: failures + (getIsConnectionLost() ? 0 : 1), hasFailed: true });
  return { attempt, hasFailed, fail };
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
  fallback,
}: PictureProps) {
  // React Native 0.86 and expo-image 57.0 have different types for the same sources.
  const given = source as ImageSource;
  const { attempt, hasFailed, fail } = useAttempts(addressAndToken(given)[0]);
  const file = useSteadySource(given, attempt);
  if (isValidElement(source)) return source;
  if (hasFailed && fallback) return fallback;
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
        fail();
        onError?.();
      }}
    />
  );
}
