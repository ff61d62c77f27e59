import { copyText } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Button, Text } from '@/ui/kit';
import { createPaymentSystem, type Declaration, paidTo, type ResultProps } from './createPaymentSystem';
import { captions, inFormat, saved, text } from './fields';
import { cpf } from './pix';
import { QrPanel } from './QrPanel';
import { opens, unless } from './redirects';

function LaFintecaQrCode({ response: { code = '' } }: ResultProps) {
  const { t } = useTranslation('paymentSystems');
  return (
    <QrPanel text={code}>
      <Text variant="secondary15-400" color="grayTitles" textAlign="center">
        {t('common:or')}
      </Text>
      <Button
        variant="primary"
        size="md"
        onPress={() => copyText(code, { title: t('settings:copiedSuccess') })}
      >
        {t('localDeposit.copy_info')}
      </Button>
    </QrPanel>
  );
}

const LaFintecaDeposit: Declaration = {
  redirect: unless('code', opens('redirectUrl')),
  Result: LaFintecaQrCode,
};

export const LaFintecaBrazilPix = createPaymentSystem({
  deposit: LaFintecaDeposit,
  withdrawal: {
    fields: [
      text('pixKey', captions('pixAccount')),
      text('number', captions('cpfNumber'), { rules: [cpf] }),
      saved('number'),
    ],
    validatingFields: ['number', 'pixKey'],
  },
});

export const LaFintecaMexico = createPaymentSystem({
  deposit: LaFintecaDeposit,
  withdrawal: paidTo(
    text('clabe', captions('bankAccountNumber'), { rules: [inFormat(/^\d{18}$/, 'WWWXXXYYYYYYYYYYYZ')] }),
  ),
});

export const LaFintecaBrazilPicPay = createPaymentSystem({
  deposit: {
    ...LaFintecaDeposit,
    fields: [text('taxpayer', captions('lafinteca.taxpayer'), { autoCapitalize: 'characters' })],
  },
});
