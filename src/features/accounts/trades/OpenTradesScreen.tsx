import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MainStackParams } from '@/core/navigation/params';
import { OpenTrades } from '@/features/copy-trading';
import { useTranslation } from '@/i18n';
import { Container, NavigationBar } from '@/ui/kit';

/** The open positions of an account that follows a strategy. */
export function OpenTradesScreen() {
  const { t } = useTranslation('funds');
  const { params } = useRoute<RouteProp<MainStackParams, 'OpenTradesScreen'>>();
  const { investor } = params.unit;
  return (
    <Container backgroundColor="bgPrimary">
      <NavigationBar title={t('open_trades')} backgroundColor="bgPrimary" />
      {investor ? <OpenTrades investorId={investor.id} /> : null}
    </Container>
  );
}
