import { ScrollView, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';
import { api, type MarketingMaterial } from '@/api';
import { isTemporary } from '@/core/http/failures';
import { isRTL } from '@/i18n';
import { AnimatedBox, Box, SteadyHeight } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { DOT_STEP, DotsIndicator } from '../../components/DotsIndicator';
import { AllPromotionsComponent } from './AllPromotionsComponent';
import { BANNER_HEIGHT, Banner, ITEM_WIDTH } from './Banner';

const FULL_SCALE = { scale: 1, adjacentScale: 1 };
const GAP = 10;

/**
 * In a carousel, a banner changes sides half a loop away from the middle, and with an even number of banners a place
 * earlier. In a wide window, such as on a tablet, the user would see that in a short loop.
 */
const isTooShort = (count: number, width: number) =>
  (count % 2 ? count : count - 1) * (ITEM_WIDTH + GAP) < width + ITEM_WIDTH;

/** The broker's marketing banners: a row of one or two, or a carousel of more. */
export function MaterialsCarousel() {
  const { width } = useWindowDimensions();
  const { data: materials, error } = api.user.marketing.marketingmaterial.useGetAllQuery(
    {},
    { query: { queryKey: [] } },
  );
  return (
    <SteadyHeight name="BANNERS" isLoading={!materials && isTemporary(error)}>
      {materials && materials.length > 0 && (
        <Box marginTop="s16">
          {materials.length < 3 || isTooShort(materials.length, width) ? (
            <BannersRow materials={materials} />
          ) : (
            <BannersLoop materials={materials} />
          )}
        </Box>
      )}
    </SteadyHeight>
  );
}

interface BannersProps {
  materials: MarketingMaterial[];
}

const BannersRow = ({ materials }: BannersProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ paddingHorizontal: RV(16), gap: UNITS.s10 }}
  >
    {materials.map((material) => (
      <Banner key={material.id} material={material} />
    ))}
    {materials.length === 1 && <AllPromotionsComponent />}
  </ScrollView>
);

function BannersLoop({ materials }: BannersProps) {
  const progress = useSharedValue(0);
  const { width } = useWindowDimensions();
  return (
    <>
      <Carousel
        data={materials}
        keyExtractor={({ id }) => String(id)}
        loop
        progress={progress}
        layout={{ type: 'parallax', offset: width - ITEM_WIDTH - GAP, ...FULL_SCALE }}
        style={{ width, height: BANNER_HEIGHT }}
        // Vertical swipes scroll the page, not the carousel.
        onConfigurePanGesture={(pan) => {
          pan.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
          pan.config.touchAction = 'pan-y';
        }}
        renderItem={({ item }) => (
          <Box alignItems="center">
            <Banner material={item} />
          </Box>
        )}
      />
      <BannersIndicator count={materials.length} progress={progress} />
    </>
  );
}

const MOST_DOTS = 15;
const FORWARD = isRTL ? -1 : 1;

interface BannersIndicatorProps {
  count: number;
  /**
   * The carousel's position, counted in banners. The value keeps growing when the loop continues after the last
   * banner.
   */
  progress: SharedValue<number>;
}

/**
 * Dots with a marker that follows the swipe. A second marker enters at the first dot while the other one leaves at
 * the last.
 */
function BannersIndicator({ count, progress }: BannersIndicatorProps) {
  const dots = Math.min(count, MOST_DOTS);
  const length = dots * DOT_STEP;
  const marker = useAnimatedStyle(() => {
    const position = ((progress.get() % count) + count) % count;
    return { transform: [{ translateX: (FORWARD * position * length) / count }] };
  });

  return (
    <Box marginTop="s16">
      <DotsIndicator count={dots} color="inactiveBannerDot">
        <AnimatedBox flexDirection="row" height="100%" style={marker}>
          <Box width={DOT_STEP} backgroundColor="gray900" />
          <Box
            position="absolute"
            width={DOT_STEP}
            height="100%"
            backgroundColor="gray900"
            style={{ start: -length }}
          />
        </AnimatedBox>
      </DotsIndicator>
    </Box>
  );
}
