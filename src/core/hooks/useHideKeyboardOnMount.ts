import { useEffect } from 'react';
import { Keyboard } from 'react-native';

export const useHideKeyboardOnMount = () => useEffect(() => Keyboard.dismiss(), []);
