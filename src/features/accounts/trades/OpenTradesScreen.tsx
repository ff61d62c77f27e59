import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MainStackParams } from '@/core/navigation/params';
import { OpenTrades } from '@/features/copy-trading';
import { useTranslation } from '@/i18n';
import { Container, NavigationBar, OnLight } from '@/ui/kit';

/** The open positions of an account that follows a strategy. */
export function OpenTradesScreen() {
  const { t } = useTranslation('funds');
  const { params } = useRoute<RouteProp<MainStackParams, 'OpenTradesScreen'>>();
  const { investor } = params.unit;
  return (
    <OnLight>
      <Container>
        <NavigationBar title={t('open_trades')} />
        {investor ? <OpenTrades investorId={investor.id} /> : null}
      </Container>
    </OnLight>
  );
}
