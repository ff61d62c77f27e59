import { asSeen } from '@/core/forms/typedText';
import { translate, useTranslation } from '@/i18n';
import { Icon } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { Hint } from '../components/parts';
import {
  brazilPaymentMethods,
  colombiaPaymentMethods,
  indiaPaymentMethods,
  indonesiaPaymentMethods,
  mexicoPaymentMethods,
  vietnamPaymentMethods,
} from './banks/smilepayz';
import { table } from './banks/table';
import { createPaymentSystem, type Declaration } from './createPaymentSystem';
import { captions, choice, constant, inFormat, type Option, saved, text } from './fields';
import { PIX_KEYS, taxNumber } from './pix';
import { paidByCode } from './QrPanel';
import { opens, unless } from './redirects';
import type { Situation } from './steps';

// `qrString` is the text of a QR code in three countries and a picture in the other three.
const redirect = unless('qrString', opens('paymentUrl'));
const drawnCode = { redirect, ...paidByCode(({ qrString }) => ({ text: qrString })) };
const picturedCode = { redirect, ...paidByCode(({ qrString }) => ({ base64: qrString })) };

const BANK = 'paymentSystems:bank.label';
const account = text('cashAccount', captions('bankAccountNumber'));
const savedPayee = saved('cashAccount');

/** The form labels this field as the payment method, but its error message and the summary call it the bank. */
const method = (options: readonly Option[], empties?: string[]) =>
  choice('paymentMethod', captions('payment_method'), options, {
    requiredLabel: BANK,
    rows: ({ name }) => [{ label: translate(BANK), value: name }],
    empties,
  });

const atBank = (banks: readonly Option[]) => [
  choice('paymentMethod', captions('bank'), banks),
  account,
  savedPayee,
];

const smilepayz = (deposit: Declaration, fields: Declaration['fields']) =>
  createPaymentSystem({
    deposit,
    withdrawal: { fields, validatingFields: ['cashAccount', 'paymentMethod'] },
  });

function ProcessingTimeHint() {
  const { t } = useTranslation('paymentSystems');
  const { colors } = useTheme();
  return (
    <Hint
      icon={<Icon name="FilledClock" width={RV(18)} height={RV(18)} color={colors.depositAmountHintText} />}
    >
      {t('bca.hint')}
    </Hint>
  );
}

function brazilFields({ values }: Situation) {
  const key = PIX_KEYS[String(values.paymentMethod)];
  return [
    key?.isTaxNumber
      ? constant('taxNumber', values.cashAccount && asSeen(String(values.cashAccount)))
      : text('taxNumber', captions('tax_number'), { rules: [taxNumber] }),
    method(brazilPaymentMethods),
    text('cashAccount', key?.captions ?? captions('account'), {
      requiredLabel: 'paymentSystems:account.label',
      rules: key?.rules,
    }),
    saved('cashAccount', { fills: ['taxNumber', 'paymentMethod', 'cashAccount'] }),
  ];
}

export const smilepayzSystems = {
  SmilepayzIndonesia: smilepayz(
    { ...drawnCode, note: { Content: ProcessingTimeHint, on: ['summary'] } },
    atBank(indonesiaPaymentMethods),
  ),
  SmilepayzMexico: smilepayz(drawnCode, atBank(mexicoPaymentMethods)),
  SmilepayzVietnam: smilepayz(drawnCode, atBank(vietnamPaymentMethods)),
  SmilepayzBrazil: smilepayz(
    { ...picturedCode, fields: [text('pixAccount', captions('pixAccount'))], rowsOn: [] },
    brazilFields,
  ),
  SmilepayzColombia: smilepayz(picturedCode, [
    method(colombiaPaymentMethods, ['cashAccount']),
    account,
    // The backend spells this key with "cach".
    choice('cachAccountType', captions('cashAccountType'), table('CORRIENTE\nAHORROS'), { optional: true }),
    choice('idType', captions('idType'), table('CC Domestic documents\nCE Foreigner documents'), {
      optional: true,
    }),
    text('identity', captions('identity')),
    savedPayee,
  ]),
  SmilepayzIndia: smilepayz(picturedCode, [
    text('ifscCode', captions('ifscCode'), {
      autoCapitalize: 'characters',
      rules: [inFormat(/^[A-Z]{4}0[A-Z0-9]{6}$/, 'AAAA0XXXXXX')],
    }),
    method(indiaPaymentMethods),
    account,
    savedPayee,
  ]),
};
