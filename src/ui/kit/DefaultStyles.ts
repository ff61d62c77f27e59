import { StyleSheet } from 'react-native';
import { RV } from '@/ui/theme';

export const DefaultStyles = StyleSheet.create({
  flex1: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  px16: { paddingHorizontal: RV(16) },
  bgWhite: { backgroundColor: '#fff' },
});
