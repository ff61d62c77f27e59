import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { FinancialUnit } from '@/core/utils';
import { AnimatedBox, Box } from '@/ui/kit';
import { OverviewCarousel } from '../carousel';
import { OverviewMenuItems } from '../menu';

interface OverviewHeaderProps {
  units: readonly FinancialUnit[];
  selectedUnit?: FinancialUnit;
  onSelectUnit: (unit: FinancialUnit) => void;
  onHeaderHeightChange: (height: number) => void;
  /** How far the body is scrolled. */
  scrollY: SharedValue<number>;
}

/** The person's units and what can be done with the chosen one. It lies over the body and scrolls away with it. */
export function OverviewHeader({
  units,
  selectedUnit,
  onSelectUnit,
  onHeaderHeightChange,
  scrollY,
}: OverviewHeaderProps) {
  // It stays where it is while the body is pulled down.
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: -Math.max(scrollY.get(), 0) }] }));

  return (
    <AnimatedBox
      position="absolute"
      top={0}
      start={0}
      end={0}
      zIndex={1}
      backgroundColor="bgPrimary"
      paddingTop="s8"
      style={place}
      onLayout={({ nativeEvent }) => onHeaderHeightChange(nativeEvent.layout.height)}
    >
      <OverviewCarousel data={units} selectedUnit={selectedUnit} onSelectUnit={onSelectUnit} />
      <OverviewMenuItems unit={selectedUnit} />
      <Box height={1} backgroundColor="stroke" />
    </AnimatedBox>
  );
}
