import { useEffect, useState } from 'react';
import { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useParams,
} from '@/core/hooks';
import { type FinancialUnit, unitKey } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { AnimatedBox, Box, Screen } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { OverviewCarousel } from '../carousel';
import { OverviewMenuItems } from '../menu/OverviewMenuItems';
import { OverviewItemContent } from './OverviewItemContent';
import { useOverviewUnits, useSelectedUnit } from './useOverviewUnits';

/** The details of one wallet or trading account. The user can select another one in the header. */
export function OverviewScreen() {
  const params = useParams('AccountOverview');
  const { t } = useTranslation('common');
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();

  const units = useOverviewUnits();
  const [unit, selectUnit] = useSelectedUnit(units, params.unit);
  const { scrollY, headerHeight, setHeaderHeight } = useOverviewScrollAnimation(unit);

  return (
    <Screen title={t('overview.header_title')} edgeToEdge backgroundColor="bgPrimary">
      <Box flex={1} overflow="hidden">
        <OverviewHeader
          units={units}
          selectedUnit={unit}
          onSelectUnit={selectUnit}
          onHeaderHeightChange={setHeaderHeight}
          scrollY={scrollY}
        />
        <OverviewItemContent unit={unit} headerHeight={headerHeight} scrollY={scrollY} />
      </Box>
    </Screen>
  );
}

interface OverviewHeaderProps {
  units: readonly FinancialUnit[];
  selectedUnit?: FinancialUnit;
  onSelectUnit: (unit: FinancialUnit) => void;
  onHeaderHeightChange: (height: number) => void;
  /** The scroll offset of the body. */
  scrollY: SharedValue<number>;
}

/**
 * The user's wallets and accounts, and the actions for the selected one. The header lies above the body and scrolls
 * away with it.
 */
function OverviewHeader({
  units,
  selectedUnit,
  onSelectUnit,
  onHeaderHeightChange,
  scrollY,
}: OverviewHeaderProps) {
  // The header stays in place while the user pulls the body down to refresh it.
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

/** Returns the shared scroll offset of the header and the body. Selecting another unit resets the offset. */
function useOverviewScrollAnimation(unit?: FinancialUnit) {
  const [headerHeight, setHeaderHeight] = useState(RV(250));
  const scrollY = useSharedValue(0);
  const key = unit && unitKey(unit);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the unit resets the offset
  useEffect(() => scrollY.set(0), [scrollY, key]);

  return { scrollY, headerHeight, setHeaderHeight };
}
