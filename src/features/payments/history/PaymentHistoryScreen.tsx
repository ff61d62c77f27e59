import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { OnLight, Screen } from '@/ui/kit';
import { PaymentHistory } from '@/ui/sheets';

/** The movements of one account or wallet, or of all the person's money. */
export function PaymentHistoryScreen() {
  const { t } = useTranslation('funds');
  const params = useParams('PaymentHistory');
  return (
    <OnLight>
      <Screen title={t('payment_history')}>
        <PaymentHistory unit={params.unit} showHeading={false} showsVerticalScrollIndicator={false} />
      </Screen>
    </OnLight>
  );
}
