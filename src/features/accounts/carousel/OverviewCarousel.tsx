import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { type FinancialUnit, isSameUnit, unitKey } from '@/core/utils';
import { isRTL } from '@/i18n';
import { strip } from '@/platform/strip';
import { AnimatedBox, Box, LargeAccountCard, Pressable } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { DotsIndicator } from '../components/DotsIndicator';
import { OverviewCard } from './OverviewCard';
import { CARD_WIDTH } from './OverviewCardFrame';

const CARDS = {
  normal: { Card: OverviewCard, widthIn: () => CARD_WIDTH },
  large: { Card: LargeAccountCard, widthIn: (window: number) => window - 32 },
} as const;

interface OverviewCarouselProps {
  /** The units in display order. */
  data: readonly FinancialUnit[];
  onSelectUnit: (unit: FinancialUnit) => void;
  selectedUnit?: FinancialUnit;
  cardType?: keyof typeof CARDS;
}

/** A horizontal list of the user's wallets and accounts. The selected card is scrolled to the centre. */
export function OverviewCarousel({
  data,
  onSelectUnit,
  selectedUnit,
  cardType = 'normal',
}: OverviewCarouselProps) {
  const { Card, widthIn } = CARDS[cardType];
  const role = selectedUnit ? 'tab' : 'link';
  const window = useWindowDimensions();
  const percent = useSharedValue(0);
  const [pressed, setPressed] = useState<FinancialUnit>();
  const selectedIndex = data.findIndex((unit) => isSameUnit(unit, selectedUnit ?? pressed));

  const renderItem = useCallback(
    (unit: FinancialUnit, index: number) => {
      // A card that only opens a screen is centred, but not marked.
      const isSelected = role === 'tab' && index === selectedIndex;
      return (
        <Pressable
          accessibilityRole={role}
          aria-selected={isSelected}
          onPress={() => {
            setPressed(unit);
            onSelectUnit(unit);
          }}
        >
          <Card item={unit} selected={isSelected} />
        </Pressable>
      );
    },
    [Card, role, selectedIndex, onSelectUnit],
  );

  return (
    <Box gap="s14">
      <strip.View
        data={data}
        keyExtractor={unitKey}
        renderItem={renderItem}
        extraData={selectedIndex}
        itemWidth={widthIn(window.width)}
        gap={RV(16)}
        padding={UNITS.s16}
        centred={selectedIndex < 0 ? undefined : selectedIndex}
        onProgress={(progress) => percent.set(progress * 100)}
      />
      {data.length > 0 ? <CarouselIndicator percent={percent} /> : null}
    </Box>
  );
}

/** Three dots that fill with colour from the start as the list is scrolled. */
function CarouselIndicator({ percent }: { percent: SharedValue<number> }) {
  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: percent.get() / 100 }] }));
  return (
    <DotsIndicator count={3} color="inactiveStepsBackground">
      <AnimatedBox
        style={[StyleSheet.absoluteFill, { transformOrigin: isRTL ? 'right' : 'left' }, fill]}
        backgroundColor="activeStepsBackground"
      />
    </DotsIndicator>
  );
}
