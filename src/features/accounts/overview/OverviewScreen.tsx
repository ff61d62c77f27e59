import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useStatusBar,
} from '@/core/hooks';
import type { MainStackParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Box, Container, NavigationBar, StatusBarBackground } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import { OverviewHeader } from './OverviewHeader';
import { OverviewItemContent } from './OverviewItemContent';
import { useOverviewScrollAnimation } from './useOverviewScrollAnimation';
import { useOverviewUnits } from './useOverviewUnits';
import { useSelectedUnit } from './useSelectedUnit';

/** One wallet or trading account in depth, with the way to all others in its header. */
export function OverviewScreen() {
  const { params } = useRoute<RouteProp<MainStackParams, 'AccountOverviewScreen'>>();
  const { t } = useTranslation('common');
  const { colors } = useTheme();
  useStatusBar({ background: colors.bgPrimary });
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();

  const units = useOverviewUnits();
  const [unit, selectUnit] = useSelectedUnit(units, params?.unit);
  const { scrollY, headerHeight, setHeaderHeight } = useOverviewScrollAnimation(unit);

  return (
    <Container paddingHorizontal="0" backgroundColor="bgPrimary">
      <StatusBarBackground backgroundColor={colors.bgPrimary} />
      <NavigationBar title={t('overview.header_title')} backgroundColor="bgPrimary" paddingHorizontal="s16" />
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
    </Container>
  );
}
