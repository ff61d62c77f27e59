import { Text as NativeText } from 'react-native';
import type { TextComponent } from './types';

export const Text: TextComponent = NativeText;
