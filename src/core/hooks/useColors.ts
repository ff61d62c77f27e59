import { useColorScheme } from 'react-native';
import { useSettings } from '@/core/stores/settings';
import { useTheme } from '@/ui/theme';

export const useColors = () => useTheme().colors;

export function useActiveColorScheme(): 'light' | 'dark' {
  const system = useColorScheme();
  const mode = useSettings((state) => state.themeMode);
  if (mode !== 'system') return mode;
  return system === 'dark' ? 'dark' : 'light';
}
