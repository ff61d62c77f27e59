import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { InterTight_400Regular } from '@expo-google-fonts/inter-tight/400Regular';
import { InterTight_500Medium } from '@expo-google-fonts/inter-tight/500Medium';
import { InterTight_600SemiBold } from '@expo-google-fonts/inter-tight/600SemiBold';
import { InterTight_700Bold } from '@expo-google-fonts/inter-tight/700Bold';
import { Asset } from 'expo-asset';
import type { Fonts } from './types';

const faces = {
  'SF Pro Display': {
    400: InterTight_400Regular,
    500: InterTight_500Medium,
    600: InterTight_600SemiBold,
    700: InterTight_700Bold,
  },
  'SF Pro Text': {
    400: Inter_400Regular,
    500: Inter_500Medium,
    600: Inter_600SemiBold,
    700: Inter_700Bold,
  },
};

// The browser fetches a font file only when the first text that needs it is rendered.
export const fonts: Fonts = {
  register: () => {
    for (const [family, weights] of Object.entries(faces))
      for (const [weight, file] of Object.entries(weights))
        document.fonts.add(
          new FontFace(family, `url(${Asset.fromModule(file).uri})`, { weight, display: 'swap' }),
        );
  },
};
