import { StyleSheet } from 'react-native';
import { Box } from './Box';

/** A translucent cover over a list that is being refetched. */
export function FetchingOverlay({ isVisible }: { isVisible: boolean }) {
  if (!isVisible) return null;
  return <Box style={StyleSheet.absoluteFill} zIndex={1000} backgroundColor="mainBackground" opacity={0.4} />;
}
