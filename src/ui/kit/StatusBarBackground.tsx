import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Fills the area behind the status bar, on a screen whose content extends to the top edge. */
export function StatusBarBackground({ backgroundColor }: { backgroundColor: string }) {
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={{ position: 'absolute', top: 0, start: 0, end: 0, height: top, zIndex: 1, backgroundColor }}
    />
  );
}
