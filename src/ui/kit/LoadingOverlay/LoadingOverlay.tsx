import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTheme } from '@/ui/theme';
import { Box } from '../Box';

export function LoadingOverlay({ isVisible }: { isVisible: boolean }) {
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
      <ActivityIndicator size={50} color={colors.mainBackground} />
    </Box>
  );
}
