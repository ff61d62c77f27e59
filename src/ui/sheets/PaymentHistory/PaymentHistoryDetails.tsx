import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { api, type FundsTransaction } from '@/api';
import { transformApiDate } from '@/core/dates/formatDate';
import { formatMoney } from '@/core/money/formatMoney';
import { copyText } from '@/core/notices/copyText';
import { getNetAmount, getTransactionTypeString } from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, useSheet } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Icon } from '@/ui/kit/Icon';
import { InfoItem } from '@/ui/kit/InfoItem';
import { OutdatedNotice } from '@/ui/kit/LoadingFailed';
import { Text, type TextVariant } from '@/ui/kit/Text';
import {
  LocalDepositorAttachDocument,
  LocalDepositorImage,
  LocalDepositorPaymentConfirmation,
  ProofSheet,
  type Proofs,
  RichGreetingText,
} from '@/ui/sheets/Depositor';
import { FullScreenBottomSheet } from '@/ui/sheets/FullScreenBottomSheet';
import { RV, useTheme } from '@/ui/theme';
import { TransactionAmount } from './TransactionAmount';
import { TransactionDestination, TransactionSource } from './TransactionParty';
import { TransactionIcon, TransactionStatusIcon, TransactionStatusLabel } from './TransactionStatus';

interface PaymentHistoryDetailsProps {
  ref?: Ref<BottomSheetRef>;
  transaction?: FundsTransaction;
  /** The same payment in the latest response. */
  latest?: FundsTransaction;
  unit?: FinancialUnit;
}

export function PaymentHistoryDetails({
  ref,
  transaction: selected,
  latest,
  unit,
}: PaymentHistoryDetailsProps) {
  const { t } = useTranslation('funds');
  const navigation = useContext(NavigationContext);
  const [proofs, setProofs] = useState<Proofs>({});
  const sheet = useSheet(ref, () => setProofs({}));

  // The payment may be booked while its details are open, and a proof may have arrived although no response has.
  // Otherwise the details stay as they are, also after a proof was sent.
  const hasNews =
    latest?.state.status === 'completed' || (latest?.hasPaymentConfirmation && !proofs[latest.id]?.isSent);
  const transaction = hasNews ? latest : selected;

  function stepAside() {
    sheet.current?.dismiss();
    const stopListening = navigation?.addListener('focus', () => {
      stopListening?.();
      sheet.current?.present();
    });
  }

  return (
    <FullScreenBottomSheet ref={sheet} title={t('payment_history')}>
      {transaction && (
        <ProofSheet value={{ proofs: [proofs, setProofs], stepAside }}>
          <PaymentHistoryDetailsContent key={transaction.id} transaction={transaction} unit={unit} />
        </ProofSheet>
      )}
    </FullScreenBottomSheet>
  );
}

interface PaymentHistoryDetailsContentProps {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

function PaymentHistoryDetailsContent({ transaction, unit }: PaymentHistoryDetailsContentProps) {
  // Some texts of `funds` contain "$t(id)", which is a text of `common`.
  const { t } = useTranslation(['funds', 'common']);
  const { id, createdAt, from, to } = transaction;
  const money = (amount: number, currency: string) => formatMoney(amount, { currency });

  return (
    <Box gap="s20" paddingTop="s28">
      <Box alignItems="center" gap="s16">
        <Box padding="s15" borderRadius={50} backgroundColor="card">
          <TransactionIcon transaction={transaction} size={RV(27)} />
        </Box>
        <TransactionAmount transaction={transaction} unit={unit} variant="primary27-500" />
      </Box>
      <DashedLine />
      <Text variant="primary20-600">{t('details')}</Text>
      <DashedLine />
      <Row label={t('transaction.payment_id')}>{String(id)}</Row>
      <Row label={t('common:type')}>{getTransactionTypeString(transaction)}</Row>
      <Row label={t('common:dateStr')}>{transformApiDate(createdAt).format('DD.MM.YYYY, HH:mm')}</Row>
      <Row label={t('source')}>
        <TransactionSource transaction={transaction} unit={unit} />
      </Row>
      {!unit && !to.ctManagerId && (
        <Row label={t('destination')}>
          <TransactionDestination transaction={transaction} />
        </Row>
      )}
      {transaction.depository && <DepositorRows {...transaction.depository} />}
      {to.ctManagerName ? (
        <InfoItem name={t('transaction.strategy')} value={to.ctManagerName} textVariant="secondary17-500" />
      ) : null}
      <Row label={t('common:amount')}>{money(from.amount, from.currency)}</Row>
      <Row label={t('transaction.fee')}>{money(from.commission ?? 0, from.currency)}</Row>
      <Row label={t('transaction.total')}>{money(getNetAmount(to), to.currency)}</Row>
      <Row label={t('common:status')}>
        <Box flexDirection="row" alignItems="center" gap="s6">
          <TransactionStatusLabel transaction={transaction} />
          <Box aria-hidden>
            <TransactionStatusIcon transaction={transaction} />
          </Box>
        </Box>
      </Row>
      <DepositorPapers {...transaction} />
    </Box>
  );
}

function DepositorRows({ fullName, email, phoneNumber, banks }: NonNullable<FundsTransaction['depository']>) {
  const { t } = useTranslation('common');
  const bankNames = banks?.map(({ name }) => name).join(', ');
  return (
    <>
      {fullName ? <Row label={t('personal.full_name')}>{fullName}</Row> : null}
      {email ? (
        <Row label={t('personal.email')}>
          <Copyable text={email} told={t('commonToastMessages.emailCopied')} />
        </Row>
      ) : null}
      {phoneNumber ? (
        <Row label={t('personal.phone_number')}>
          <Copyable text={phoneNumber} told={t('commonToastMessages.phoneCopied')} />
        </Row>
      ) : null}
      {bankNames ? (
        <InfoItem name={t('funds:transaction.banks')} value={bankNames} textVariant="secondary17-500" />
      ) : null}
    </>
  );
}

function sizeFor({ length }: string): TextVariant {
  if (length <= 20) return 'secondary17-500';
  return length < 30 ? 'secondary14-500' : 'secondary12-500';
}

function Copyable({ text, told }: { text: string; told: string }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  return (
    <Button gap="s6" hitSlop={10} onPress={() => copyText(text, { title: told })}>
      <Text variant={sizeFor(text)} color="mainForeground" numberOfLines={1} maxWidth={width * 0.6}>
        {text}
      </Text>
      <Icon name="CopyTradeIcon" height={RV(18)} color={colors.grayTitles} />
    </Button>
  );
}

/** The depositor's greeting and picture, and the proof of the payment. */
function DepositorPapers({ id, isQd, depository, ...transaction }: FundsTransaction) {
  const { t } = useTranslation('funds');
  const imageId = transaction.qdDepositoryImageId || transaction.ldDepositoryImageId;
  return (
    <>
      {depository && (
        <Section label={t('transaction.message')}>
          <RichGreetingText
            greetingMessage={depository.greetingMessageFormatted}
            greetingMessagePlainText={depository.greetingMessagePlainText}
          />
        </Section>
      )}
      <OutdatedNotice paths={[api.user.funds.trans.getRangeUrl]} />
      {transaction.canConfirmDepositorPayment && <LocalDepositorAttachDocument transId={id} isQd={isQd} />}
      {transaction.hasPaymentConfirmation && <LocalDepositorPaymentConfirmation transId={id} isQd={isQd} />}
      {imageId ? (
        <Section label={t('payments:additional_info')}>
          <LocalDepositorImage imageId={imageId} />
        </Section>
      ) : null}
    </>
  );
}

const Section = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box gap="s8">
    <Text variant="secondary17-500" color="grayTitles">
      {label}
    </Text>
    {children}
  </Box>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s12">
    <Text variant="secondary17-500" color="grayTitles">
      {label}
    </Text>
    <Box flexShrink={1}>
      {typeof children === 'string' ? (
        <Text variant="secondary17-500" textAlign="right">
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  </Box>
);
