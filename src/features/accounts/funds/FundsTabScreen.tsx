import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { useGetMetaAccountsWithIntervalWhenFocused, useGetWalletWithIntervalWhenFocused } from '@/core/hooks';
import { invalidate } from '@/core/http/invalidate';
import { MainStackScreens } from '@/core/navigation/routes';
import { PaymentHistory } from '@/features/payments';
import { useTranslation } from '@/i18n';
import { Box, Container, OnLight } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { FundsOverview } from './FundsOverview';
import { FundsTabHeader } from './FundsTabHeader';
import { SectionHeading } from './SectionHeading';
import { TradingAccounts } from './TradingAccounts';

const refresh = () => invalidate(api.user.meta.account.getAllUrl, api.user.wallet.getAllUrl);

/** All of the person's money. The latest movements are the list that the rest scrolls with. */
export function FundsTabScreen() {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  useGetMetaAccountsWithIntervalWhenFocused();
  useGetWalletWithIntervalWhenFocused();

  return (
    <OnLight>
      <Container paddingHorizontal="0">
        <FundsTabHeader />
        <PaymentHistory
          showHeading={false}
          showFilters={false}
          showsVerticalScrollIndicator={false}
          emptyListStyle={{ paddingTop: RV(50) }}
          contentContainerStyle={{ paddingHorizontal: RV(16), paddingBottom: RV(24) }}
          onRefresh={refresh}
          ListHeaderComponent={
            <Box gap="s28">
              <FundsOverview />
              <TradingAccounts />
              <SectionHeading
                title={t('overview.recentTransactions.title')}
                onSeeAll={() => navigate(MainStackScreens.PaymentHistory, {})}
              />
            </Box>
          }
        />
      </Container>
    </OnLight>
  );
}
