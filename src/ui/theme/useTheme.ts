import { useTheme as useKitTheme } from '@shopify/restyle';
import type { Theme } from './theme';

/** The theme that the tree is drawn with now. */
export const useTheme = () => useKitTheme<Theme>();
