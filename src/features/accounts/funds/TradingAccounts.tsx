import { useNavigation } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { useAccounts } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import type { FinancialUnit } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit';
import { OverviewCarousel } from '../carousel';
import { SectionHeading } from './SectionHeading';

export function TradingAccounts() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const { data: accounts } = useAccounts();
  const realAccounts = useMemo(() => accounts.filter(({ isDemo }) => !isDemo), [accounts]);
  const openOverview = useCallback(
    (unit: FinancialUnit) => navigate(MainStackScreens.AccountOverview, { unit }),
    [navigate],
  );

  return (
    <Box gap="s16">
      <SectionHeading
        title={t('overview.tradingAccounts.title')}
        onSeeAll={() => navigate(MainStackScreens.TradingAccounts)}
      />
      <Box marginHorizontal="-s16">
        <OverviewCarousel data={realAccounts} cardType="large" onSelectUnit={openOverview} />
      </Box>
    </Box>
  );
}
