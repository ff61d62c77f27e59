import { translate } from '@/i18n';
import { InfoItem } from '@/ui/kit';
import { createPaymentSystem, type ResultProps } from './createPaymentSystem';
import { captions, choice, plainOptions, saved } from './fields';
import { phone } from './phone';

const TransactionId = ({ response: { transactionId } }: ResultProps) =>
  transactionId ? (
    <InfoItem name={translate('paymentSystems:globXPay.transactionId')} value={String(transactionId)} />
  ) : null;

function pesaWay(number: Parameters<typeof phone>[1], channels: string[]) {
  const fields = () => [
    phone('phoneNumber', number),
    choice('channel', captions('channel'), plainOptions(channels)),
  ];
  return createPaymentSystem({
    deposit: { fields, rowsOn: [], Result: TransactionId },
    withdrawal: {
      fields: () => [...fields(), saved('phoneNumber')],
      rows: ['channel', 'phoneNumber'],
      validatingFields: ['channel', 'phoneNumber'],
    },
  });
}

const GhanaOperators = ['MTN Ghana', 'AirtelTigo', 'Vodafone Cash'];
const KenyaOperators = ['MPESA', 'Airtel'];
const TanzaniaOperators = ['Vodacom MPESA', 'Tigo PESA', 'Airtel', 'Halo PESA'];
const UgandaOperators = ['MOMO-UG', 'Airtel-UG'];
const ZambiaOperators = ['Zamtel Zambia', 'Airtel Zambia', 'MTN Zambia'];

export const pesaWaySystems = {
  PesaWayGhana: pesaWay({ country: 'GH', fallbackFormat: '233XXXXXXXXX' }, GhanaOperators),
  PesaWayKenya: pesaWay({ country: 'KE', fallbackFormat: '2547XXXXXXXX', fromProfile: true }, KenyaOperators),
  PesaWayTanzania: pesaWay(
    { country: 'TZ', fallbackFormat: '255XXXXXXXXX', fromProfile: true },
    TanzaniaOperators,
  ),
  PesaWayUganda: pesaWay(
    { country: 'UG', fallbackFormat: '256XXXXXXXXX', fromProfile: true },
    UgandaOperators,
  ),
  PesaWayZambia: pesaWay({ country: 'ZM', fallbackFormat: '260XXXXXXXXX' }, ZambiaOperators),
};
