import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTheme } from '@/ui/theme';
import { Box } from './Box';

interface LoadingOverlayProps {
  isVisible: boolean;
  /** Replaces the spinner. */
  children?: ReactNode;
}

export function LoadingOverlay({ isVisible, children }: LoadingOverlayProps) {
  const { colors } = useTheme();
  if (!isVisible) return null;
  return (
    <Box
      style={StyleSheet.absoluteFill}
      zIndex={1000}
      alignItems="center"
      justifyContent="center"
      backgroundColor="overlayBackground"
    >
      {children ?? <ActivityIndicator size={50} color={colors.mainBackground} />}
    </Box>
  );
}
