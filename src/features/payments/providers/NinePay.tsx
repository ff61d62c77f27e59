import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { Select } from '@/ui/kit';
import { ninePayBanks } from './banks/ninePay';
import { createPaymentSystem, type ResultProps } from './createPaymentSystem';
import { captions, choice, saved, text } from './fields';
import { QrPanel } from './QrPanel';
import { nameOf } from './readFields';

/** The response has a separate QR code for each bank that can take the payment. */
function CodeByBank({ response: { banks } }: ResultProps) {
  const { t } = useTranslation('paymentSystems');
  const [bank, setBank] = useState(banks?.[0]);
  return (
    <QrPanel
      address={bank?.qr_code_url}
      above={
        <Select
          label={t('bank.label')}
          bottomSheetLabel={t('bank.label')}
          placeholder={t('bank.placeholder')}
          data={banks ?? []}
          value={bank}
          getOptionLabel={({ id, name }) => nameOf({ code: id, name })}
          getOptionValue={({ id }) => id}
          onChange={setBank}
        />
      }
    />
  );
}

export const NinePay = createPaymentSystem({
  deposit: { Result: CodeByBank, paidBy: ({ banks }) => banks?.some((bank) => bank.qr_code_url) },
  withdrawal: {
    fields: [
      choice('bankCode', captions('bank'), ninePayBanks),
      text('accountNo', captions('bankAccountNumber'), { keyboard: 'email-address' }),
      saved('bankCode'),
    ],
    validatingFields: ['bankCode', 'accountNo'],
  },
});
