import { useState } from 'react';
import type { DepositorMethod } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { copyText, formatMoney, fullNameOf } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  ButtonIcon,
  Card,
  CollapsibleContent,
  InfoItem,
  Separator,
  ShowMoreAndLessButton,
  Text,
} from '@/ui/kit';
import { LocalDepositorImage, RichGreetingText } from '@/ui/sheets';

interface DepositorProps {
  fullName: string;
  method: DepositorMethod;
}

function ContactRows({ fullName, email, phone }: { fullName: string; email?: string; phone?: string }) {
  const { t } = useTranslation('common');
  return (
    <>
      <InfoItem name={t('personal.full_name')} value={fullName} />
      <InfoItem name={t('personal.email')} value={email ?? ''} canCopyValue={!!email} />
      <InfoItem name={t('personal.phone_number')} value={phone ?? ''} canCopyValue={!!phone} />
    </>
  );
}

function DepositorRows({ fullName, method: { params } }: DepositorProps) {
  const { t } = useTranslation('paymentSystems');
  return (
    <>
      <ContactRows fullName={fullName} email={params.email} phone={params.phoneNumber} />
      <InfoItem name={t('localDeposit.banks')} value={params.banks?.map(({ name }) => name).join(', ')} />
    </>
  );
}

export function DepositorInfoCollapsed(depositor: DepositorProps) {
  const { t } = useTranslation('paymentSystems');
  const [expanded, setExpanded] = useState(false);
  return (
    <Box>
      <ShowMoreAndLessButton
        title={t(expanded ? 'localDeposit.hide_depositor_info' : 'localDeposit.show_depositor_info')}
        textVariant="secondary14-400"
        expanded={expanded}
        onPress={() => setExpanded(!expanded)}
      />
      <CollapsibleContent expanded={expanded} duration={100} gap="s12" paddingTop="s20">
        <DepositorRows {...depositor} />
      </CollapsibleContent>
    </Box>
  );
}

export function DepositorCard(depositor: DepositorProps) {
  const { t } = useTranslation('paymentSystems');
  const { imageId, params } = depositor.method;
  return (
    <Card variant="overview" gap="s16">
      <Text variant="secondary17-600">{t('localDeposit.depositor_info')}</Text>
      <DepositorRows {...depositor} />
      {params.greetingMessageFormatted || params.greetingMessagePlainText ? (
        <>
          <Separator marginHorizontal="-s16" />
          <RichGreetingText
            greetingMessage={params.greetingMessageFormatted}
            greetingMessagePlainText={params.greetingMessagePlainText}
          />
        </>
      ) : null}
      {imageId ? (
        <>
          <Text variant="secondary14-400" textAlign="center">
            {t('payments:additional_info')}
          </Text>
          <LocalDepositorImage imageId={imageId} />
        </>
      ) : null}
    </Card>
  );
}

interface ClientCardProps {
  transactionId?: number;
  amount: number;
  currency: string;
  maxFractionDigits?: number;
}

/** The details that the depositor needs from the user. */
export function ClientCard({ transactionId, ...sum }: ClientCardProps) {
  const { t } = useTranslation('paymentSystems');
  const user = useUserInfo.use.user();
  if (!user) return null;
  const fullName = fullNameOf(user);
  const amountIn = (format?: Parameters<typeof formatMoney>[1]) =>
    formatMoney(sum.amount, { ...sum, ...format });

  const copy = () => {
    const lines = [
      [t('common:personal.full_name'), fullName],
      [t('common:personal.email'), user.email],
      [t('common:personal.phone_number'), user.phone],
      [t('transaction_number'), transactionId],
      [t('common:amount'), amountIn()],
    ];
    copyText(lines.map((line) => line.join(':\t')).join('\n'), {
      title: t('localDeposit.client_info_copied'),
    });
  };

  return (
    <Card variant="overview" gap="s16">
      <Text variant="secondary17-600">{t('localDeposit.client_info')}</Text>
      <ContactRows fullName={fullName} email={user.email} phone={user.phone} />
      <InfoItem name={t('transaction_number')} value={String(transactionId ?? '')} />
      <InfoItem
        name={t('common:amount')}
        value={amountIn({ currencyFormat: 'code', currencyPosition: 'right' })}
      />
      <ButtonIcon iconName="Copy" variant="cardButton" size="md" onPress={copy}>
        {t('localDeposit.copy_info')}
      </ButtonIcon>
    </Card>
  );
}
