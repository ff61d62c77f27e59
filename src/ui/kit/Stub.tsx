import type { ReactNode } from 'react';
import { RV } from '@/ui/theme';
import { Box } from './Box';
import { Picture, type PictureSource } from './Picture';
import { Text } from './Text';

interface StubProps {
  image: PictureSource;
  children?: ReactNode;
}

/** Shown where there is no content yet. */
export function Stub({ image, children }: StubProps) {
  return (
    <Box alignItems="center" gap="s20" paddingVertical="s54" paddingHorizontal="s20">
      <Picture source={image} width={RV(100)} height={RV(100)} />
      {typeof children === 'string' ? (
        <Text variant="secondary14-400" textAlign="center">
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  );
}
