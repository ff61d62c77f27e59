import { useTheme } from '@/ui/theme';

/** The colours of the theme in force. */
export const useColors = () => useTheme().colors;
