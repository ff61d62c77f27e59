import { formatDate, isPsp } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Card, DashedLine, InfoItem, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { PspLogo } from '../components/PspLogo';
import { createPaymentSystem, paidTo, type ResultProps } from './createPaymentSystem';
import { captions, lettersAndDigits, text } from './fields';

const LOGO_HEIGHT = RV(34);
const STEPS = [1, 2, 3, 4] as const;

function VirtualAccount({ paymentMethod, response: { vaNumber, expirationTime } }: ResultProps) {
  const { t } = useTranslation('paymentSystems');
  if (!isPsp(paymentMethod)) return null;
  return (
    <>
      <DashedLine />
      <Box height={LOGO_HEIGHT} alignItems="center" justifyContent="center">
        <PspLogo pspId={paymentMethod.id} height={LOGO_HEIGHT} />
      </Box>
      <InfoItem name={t('indo.destination_bank')} value={paymentMethod.displayName} />
      <InfoItem
        name={t('indo.destination_account')}
        ValueComponent={
          <Text variant="secondary15-400" color="mainForeground" flexShrink={1} textAlign="right" selectable>
            {vaNumber}
          </Text>
        }
      />
      {expirationTime ? (
        <Text variant="secondary15-400" color="grayTitles">
          <Trans
            i18nKey="paymentSystems:indo.expiration_info"
            values={{ date: formatDate(expirationTime, 'DD.MM.YYYY HH:mm') }}
            components={{ black: <Text variant="secondary15-400" color="mainForeground" /> }}
          />
        </Text>
      ) : null}
      <Card variant="overview" gap="s12">
        <Text variant="secondary17-600">{t('indo.how_to_pay.title')}</Text>
        {STEPS.map((step) => (
          <Text key={step} variant="secondary15-400" color="grayTitles">
            {t(`indo.how_to_pay.step_${step}`)}
          </Text>
        ))}
      </Card>
    </>
  );
}

export const Indo = createPaymentSystem({
  deposit: { Result: VirtualAccount, paidBy: ({ vaNumber }) => vaNumber },
  withdrawal: paidTo(
    text('recipient_account', captions('indo.recipient_account'), {
      keyboard: 'numeric',
      rules: [lettersAndDigits],
    }),
  ),
});
