import { formatWithCode, getUnitCurrency, getUnitName, isPsp, isStrategy } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { DashedLine, InfoItem } from '@/ui/kit';
import { formatEntered } from '../amounts';
import type { Payment } from '../payment';

export function MethodRow({ paymentMethod }: Pick<Payment, 'paymentMethod'>) {
  const { t } = useTranslation('payments');
  const name = isPsp(paymentMethod) ? paymentMethod.displayName : t('common:units.wallet');
  return <InfoItem name={t('payment_method')} value={name} />;
}

export function UnitRow({ paymentType, unit, namesStrategy }: Payment & { namesStrategy?: boolean }) {
  const { t } = useTranslation('payments');
  const target = namesStrategy && isStrategy(unit) ? 'deposit_to_strategy' : 'deposit_to';
  return (
    <InfoItem name={t(paymentType === 'deposit' ? target : 'withdraw_from')} value={getUnitName(unit)} />
  );
}

export function EnteredAmountRow({ paymentType, unit, formData }: Payment) {
  const { t } = useTranslation('payments');
  const [name, currency] =
    paymentType === 'deposit'
      ? [t('amount_to_deposit'), formData.pspCurrency]
      : [t('amount_to_withdraw'), getUnitCurrency(unit)];
  return <InfoItem name={name} value={formatEntered(formData.amountFrom, currency)} />;
}

/** The values are never truncated, because users check the payee by the end of an address or of a bank's name. */
export const ProviderRows = ({ rows, names = [...rows.keys()] }: Payment & { names?: readonly string[] }) =>
  names.flatMap((name) =>
    rows
      .get(name)
      ?.map(({ label, value }) => <InfoItem key={name + label} name={label} value={value} numOfLines={0} />),
  );

/** The amount that arrives, below a dividing line. */
export function Total({ paymentType, unit, formData, paymentData: { netAmount } }: Payment) {
  const { t } = useTranslation('payments');
  const isDeposit = paymentType === 'deposit';
  return (
    <>
      <DashedLine />
      <InfoItem
        name={t(isDeposit ? 'will_be_deposited' : 'will_be_sent')}
        value={formatWithCode(netAmount, isDeposit ? getUnitCurrency(unit) : formData.pspCurrency)}
        textVariant="secondary17-500"
      />
    </>
  );
}
