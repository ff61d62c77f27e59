import { type TextKey, translate } from '@/i18n';
import { Text } from '@/ui/kit';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, inset, saved, text } from './fields';

const heading = (words: TextKey) =>
  inset(
    <Text variant="secondary17-600" accessibilityRole="header">
      {translate(words)}
    </Text>,
  );

export const Mobi = createPaymentSystem({
  withdrawal: {
    fields: () => [
      heading('paymentSystems:mobi.beneficiaryDetails'),
      text('beneficiaryDetails.addressLine', captions('address')),
      text('beneficiaryDetails.city', {
        label: 'kyc:cityInput.label',
        placeholder: 'kyc:cityInput.placeholder',
      }),
      text('beneficiaryDetails.state', captions('state')),
      text('beneficiaryDetails.postalCode', captions('mobi.postalCode')),
      heading('paymentSystems:mobi.bankDetails'),
      text('bankDetails.accountNumber', captions('mobi.accountNumber'), { keyboard: 'number-pad' }),
      text('bankDetails.bankIFSC', captions('mobi.bankIFSC'), { autoCapitalize: 'characters' }),
      text('bankDetails.bankName', captions('bank')),
      text('bankDetails.transferType', captions('mobi.transferType')),
      saved('bankDetails.accountNumber'),
    ],
    validatingFields: ['bankDetails'],
  },
});
