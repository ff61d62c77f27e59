import { Image } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';
import { Trans, useTranslation } from '@/i18n';
import { Box, LanguagesSelection, Text } from '@/ui/kit';
import { LAYOUT, scaleHeightSize, scaleWidthSize } from '@/ui/theme';
import { CarouselIndicator } from './CarouselIndicator';
import { slides } from './slides';
import { useFontSize } from './useFontSize';

const { width, height } = LAYOUT.window;
/** On a short window the words below need the room. */
const PICTURE_HEIGHT = Math.min(1.25 * width, 0.58 * height);

export function WelcomeCarousel() {
  const { t } = useTranslation('welcome');
  const { titleFontSize, titleLineHeight, subtitleFontSize } = useFontSize();
  const title = {
    variant: 'primary37-700',
    style: { fontSize: titleFontSize, lineHeight: titleLineHeight },
  } as const;
  const progress = useSharedValue(0);

  return (
    <Box flex={1}>
      <Carousel
        data={slides}
        loop
        autoplay
        renderWindowSize={3}
        autoplayInterval={3000}
        animation={{ type: 'timing', duration: 1000 }}
        progress={progress}
        style={{ width, height }}
        renderItem={({ item: { picture, text } }) => (
          <Box flex={1}>
            <Image
              source={picture}
              resizeMode="contain"
              style={{ position: 'absolute', top: 50, width, height: PICTURE_HEIGHT }}
            />
            <Box paddingHorizontal="s16" style={{ marginTop: PICTURE_HEIGHT - 30, gap: scaleHeightSize(8) }}>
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
        )}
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
