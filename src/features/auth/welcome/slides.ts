import type { ImageSourcePropType } from 'react-native';
import type { TextPath } from '@/i18n';

type SlideText =
  Extract<TextPath<'welcome'>, `carousel-alt.${string}.title`> extends `${infer Slide}.title` ? Slide : never;

interface Slide {
  picture: ImageSourcePropType;
  text: SlideText;
}

/** What the app is good for, in the order in which it is told. */
export const slides: Slide[] = [
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_01.png'), text: 'carousel-alt.slide1' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_02.png'), text: 'carousel-alt.slide2' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_03.png'), text: 'carousel-alt.slide3' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_04.png'), text: 'carousel-alt.slide4' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_05.png'), text: 'carousel-alt.slide5' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_06.png'), text: 'carousel-alt.slide6' },
];
