import { useDeferredValue } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';
import { type TextPath, Trans, useLanguage, useTranslation } from '@/i18n';
import { Box, LanguagesSelection, Text } from '@/ui/kit';
import { LAYOUT, scaleHeightSize, scaleWidthSize } from '@/ui/theme';

type SlideText =
  Extract<TextPath<'welcome'>, `carousel-alt.${string}.title`> extends `${infer Slide}.title` ? Slide : never;

interface Slide {
  picture: ImageSourcePropType;
  text: SlideText;
}

/** What the app is good for, in the order in which it is told. */
const slides: Slide[] = [
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_01.png'), text: 'carousel-alt.slide1' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_02.png'), text: 'carousel-alt.slide2' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_03.png'), text: 'carousel-alt.slide3' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_04.png'), text: 'carousel-alt.slide4' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_05.png'), text: 'carousel-alt.slide5' },
  { picture: require('@/assets/welcome-screen-qj/img_onboarding_06.png'), text: 'carousel-alt.slide6' },
];

const { width, height } = LAYOUT.window;
/** On a short window the words need the room. */
const WORDS_TOP = Math.min(1.25 * width, 0.58 * height) - 30;
const PICTURE_TOP = 50;
/** Below this share of its height a picture is empty, and may lie behind the words. */
const DRAWN_SHARE = 0.93;
const PICTURE_HEIGHT = `${100 / DRAWN_SHARE}%` as const;

export function WelcomeCarousel() {
  const progress = useSharedValue(0);
  // The first frame does not wait for the slides that lie beside the screen.
  const hasAppeared = useDeferredValue(true, false);

  return (
    <Box flex={1}>
      <Carousel
        data={slides}
        loop
        autoplay
        // Counts the slides beside the one that is shown.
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
        <LanguagesSelection />
      </Box>
    </Box>
  );
}

function SlideView({ picture, text }: Slide) {
  const { t } = useTranslation('welcome');
  const { titleFontSize, titleLineHeight, subtitleFontSize } = useFontSize();
  const title = {
    variant: 'primary37-700',
    style: { fontSize: titleFontSize, lineHeight: titleLineHeight },
  } as const;

  return (
    <Box flex={1}>
      {/* Large words take their room from the picture. */}
      <Box flexShrink={1} style={{ marginTop: PICTURE_TOP, height: WORDS_TOP - PICTURE_TOP }}>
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
  /** 0 on the first slide, 1 on the second; the loop carries it on beyond the last. */
  absoluteProgress: SharedValue<number>;
  index: number;
}

/** One bar of the row above the slides, full while its slide is shown. */
function CarouselIndicator({ absoluteProgress, index }: CarouselIndicatorProps) {
  const fill = useAnimatedStyle(() => {
    const count = slides.length;
    const progress = ((absoluteProgress.value % count) + count) % count;
    // After the last slide comes the first.
    const place = index === 0 && progress > count - 1 ? progress - count : progress;
    const percent = interpolate(place, [index - 1, index, index + 1], [0, 100, 0], 'clamp');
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

/** Some languages need more room for the same words. */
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
    subtitleFontSize: scaleHeightSize(17),
  };
}
