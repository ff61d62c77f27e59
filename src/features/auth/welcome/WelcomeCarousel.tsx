import { useDeferredValue } from 'react';
import { Image, type ImageSourcePropType, useWindowDimensions } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';
import { type TextPath, Trans, useLanguage, useTranslation } from '@/i18n';
import { Box, LanguagesSelection, Text } from '@/ui/kit';
import { scaleHeightSize, scaleWidthSize } from '@/ui/theme';

type SlideText =
  Extract<TextPath<'welcome'>, `carousel-alt.${string}.title`> extends `${infer Slide}.title` ? Slide : never;

interface Slide {
  picture: ImageSourcePropType;
  text: SlideText;
}

const slides: Slide[] = [
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_01.png'), text: 'carousel-alt.slide1' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_02.png'), text: 'carousel-alt.slide2' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_03.png'), text: 'carousel-alt.slide3' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_04.png'), text: 'carousel-alt.slide4' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_05.png'), text: 'carousel-alt.slide5' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_06.png'), text: 'carousel-alt.slide6' },
];

const PICTURE_TOP = 50;
/** The share of a picture's height that contains the drawing. The empty rest may lie behind the text. */
const DRAWN_SHARE = 0.93;
const PICTURE_HEIGHT = `${100 / DRAWN_SHARE}%` as const;

export function WelcomeCarousel() {
  const progress = useSharedValue(0);
  const { width } = useWindowDimensions();
  // The first render leaves out the choice of language and the slides outside the screen, so that the welcome screen
  // appears sooner.
  const hasAppeared = useDeferredValue(true, false);

  return (
    <Box flex={1}>
      <Carousel
        data={slides}
        loop
        autoplay
        // Renders the previous and the next slide in addition to the current one.
        renderWindowSize={2}
        autoplayInterval={3000}
        animation={{ type: 'timing', duration: 1000 }}
        progress={progress}
        style={{ width, flex: 1 }}
        renderItem={({ item, index }) => (index === 0 || hasAppeared ? <SlideView {...item} /> : <Box />)}
      />
      <Box position="absolute" top={24} alignSelf="center" flexDirection="row" gap="s10">
        {slides.map(({ text }, index) => (
          <CarouselIndicator key={text} absoluteProgress={progress} index={index} />
        ))}
      </Box>
      <Box position="absolute" style={{ top: scaleHeightSize(16), end: scaleWidthSize(16) }}>
        {hasAppeared && <LanguagesSelection />}
      </Box>
    </Box>
  );
}

function SlideView({ picture, text }: Slide) {
  const { t } = useTranslation('welcome');
  const { titleFontSize, titleLineHeight, subtitleFontSize } = useFontSize();
  const { width, height } = useWindowDimensions();
  // In a short window the text starts higher, because it needs the space.
  const textTop = Math.min(1.25 * width, 0.58 * height) - 30;
  const title = {
    variant: 'primary37-700',
    style: { fontSize: titleFontSize, lineHeight: titleLineHeight },
  } as const;

  return (
    <Box flex={1}>
      {/* The picture shrinks when large fonts need more space. */}
      <Box flexShrink={1} style={{ marginTop: PICTURE_TOP, height: textTop - PICTURE_TOP }}>
        <Image source={picture} resizeMode="contain" style={{ width, height: PICTURE_HEIGHT }} />
      </Box>
      <Box paddingHorizontal="s16" paddingBottom="s12" style={{ gap: scaleHeightSize(8) }}>
        <Text {...title} color="mainBackground" textAlign="center">
          <Trans
            t={t}
            i18nKey={`${text}.title`}
            components={{ green: <Text {...title} color="lightGreenText" /> }}
          />
        </Text>
        <Text
          variant="secondary17-400"
          color="darkBgSubtitle"
          textAlign="center"
          style={{ fontSize: subtitleFontSize }}
        >
          {t(`${text}.subtitle`)}
        </Text>
      </Box>
    </Box>
  );
}

interface CarouselIndicatorProps {
  /**
   * The index of the current slide: 0 for the first, 1 for the second. The value keeps growing when the loop
   * continues after the last slide.
   */
  absoluteProgress: SharedValue<number>;
  index: number;
}

/** One bar of the row above the slides. The bar is full while its slide is shown. */
function CarouselIndicator({ absoluteProgress, index }: CarouselIndicatorProps) {
  const fill = useAnimatedStyle(() => {
    const count = slides.length;
    const progress = ((absoluteProgress.value % count) + count) % count;
    // The first slide follows the last one.
    const position = index === 0 && progress > count - 1 ? progress - count : progress;
    const percent = interpolate(position, [index - 1, index, index + 1], [0, 100, 0], 'clamp');
    return { width: `${percent}%` };
  });

  return (
    <Box width={20} height={3} borderRadius={2} overflow="hidden" style={{ backgroundColor: '#2D2F2E' }}>
      <Animated.View style={[{ height: 3, borderRadius: 2, backgroundColor: 'white' }, fill]} />
    </Box>
  );
}

const USUAL = { title: 37, line: 41 };
const NARROW = { title: 32, line: 34 };
const SMALL = { title: 28, line: 30 };

/** Languages with longer texts have smaller fonts. */
const SIZES: Partial<Record<string, typeof USUAL>> = {
  en: { title: 36, line: 41 },
  es: NARROW,
  pt: NARROW,
  vi: SMALL,
  ru: SMALL,
  fr: SMALL,
};

function useFontSize() {
  const { language } = useLanguage();
  const { title, line } = SIZES[language] ?? USUAL;
  return {
    titleFontSize: scaleHeightSize(title),
    titleLineHeight: scaleHeightSize(line),
    // An app that starts in a split screen would have letters of half this size.
    subtitleFontSize: Math.max(scaleHeightSize(17), 12),
  };
}
