import type { ReactNode } from 'react';
import { plainStorage } from '@/platform/storage';
import { Box } from './Box';

interface SteadyHeightProps {
  /** Identifies the part of the screen in the phone's storage. */
  name: string;
  isLoading: boolean;
  children: ReactNode;
}

/**
 * While its content is loading, this part of a screen is as high as it was at the last visit. Otherwise a late response
 * would move what lies below it, just when the user presses there.
 */
export function SteadyHeight({ name, isLoading, children }: SteadyHeightProps) {
  const key = `HEIGHT_OF_${name}`;
  return (
    <Box
      minHeight={isLoading ? Number(plainStorage.get(key) ?? 0) : undefined}
      onLayout={({ nativeEvent }) => plainStorage.set(key, String(nativeEvent.layout.height))}
    >
      {children}
    </Box>
  );
}
