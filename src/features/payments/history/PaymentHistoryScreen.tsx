import { type RouteProp, useRoute } from '@react-navigation/native';
import type { MainStackParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Container, NavigationBar, OnLight } from '@/ui/kit';
import { PaymentHistory } from './PaymentHistory';

/** The movements of one account or wallet, or of all the person's money. */
export function PaymentHistoryScreen() {
  const { t } = useTranslation('funds');
  const { params } = useRoute<RouteProp<MainStackParams, 'PaymentHistoryScreen'>>();
  return (
    <OnLight>
      <Container>
        <NavigationBar title={t('payment_history')} />
        <PaymentHistory unit={params?.unit} showHeading={false} showsVerticalScrollIndicator={false} />
      </Container>
    </OnLight>
  );
}
