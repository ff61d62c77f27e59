import { useTheme as useKitTheme } from '@shopify/restyle';
import type { Theme } from './theme';

export const useTheme = () => useKitTheme<Theme>();
