/** Methods that are configured only on the backend. Their instructions are in `params`. */
import { useLocalizable } from '@/core/hooks';
import { isPsp } from '@/core/utils';
import { Card } from '@/ui/kit';
import { Note } from '../components/parts';
import type { Payment } from '../payment';
import { ProviderRows } from '../wizard/rows';
import { createPaymentSystem, type Declaration } from './createPaymentSystem';
import { captions, saved, text } from './fields';
import type { AmountProps } from './steps';

function Warning({ paymentType, paymentMethod }: AmountProps) {
  const localize = useLocalizable();
  const params = isPsp(paymentMethod) ? paymentMethod.params : undefined;
  const hint = localize(paymentType === 'deposit' ? params?.hintOnDeposit : params?.hintOnWithdrawal);
  return hint.trim() ? (
    <Card variant="overview">
      <Note color="mainForeground">{hint}</Note>
    </Card>
  ) : null;
}

const withHint: Declaration = { note: { Content: Warning, on: ['complete'] } };

const deposit: Declaration = { ...withHint, Complete: { tellsHowToPay: true } };

export const Custom = createPaymentSystem({ deposit, withdrawal: withHint });

const BankAndHint = (payment: Payment) => (
  <>
    <ProviderRows {...payment} />
    <Warning {...payment} />
  </>
);

export const CustomBankWithdrawal = createPaymentSystem({
  deposit,
  withdrawal: {
    fields: [
      text('bankName', captions('bank'), { placeholder: 'paymentSystems:custom.bank.placeholder' }),
      text('bankIBAN', captions('custom.iban'), { autoCapitalize: 'characters' }),
      saved('bankName'),
    ],
    validatingFields: ['bankIBAN', 'bankName'],
    rowsOn: [],
    PaymentSummary: { AdditionalInfo: BankAndHint },
    Complete: { AdditionalInfo: BankAndHint },
  },
});
