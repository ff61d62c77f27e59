import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { OnLight, Screen } from '@/ui/kit';
import { PaymentHistory } from '@/ui/sheets';

/** The transactions of one account or wallet. Without `unit`, those of all accounts and wallets. */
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
