import { useRef } from 'react';
import type { View } from 'react-native';
import { api } from '@/api';
import { copyText } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { share } from '@/platform/share';
import { Box, Button, Icon, Pressable, QrCode, QueryView, Separator, Text } from '@/ui/kit';
import { CardHead, CardTitle, PartnershipCard } from '../parts';
import { recordShareFailure, useModifiedLink } from './sharing';

export function ReferralBlock() {
  const { t } = useTranslation('settings');
  const referral = api.user.partner.useGetInfoQuery();
  const link = useModifiedLink(referral.data?.referralLink);
  return (
    <PartnershipCard>
      <CardHead
        iconName="Referral"
        background="lightOrange"
        sheetIconName="PersonShare"
        howItWorksText={t('partnershipSection.howItWorksText')}
      />
      <CardTitle>{t('partnershipSection.referral')}</CardTitle>
      <QueryView query={referral}>
        {({ referralCode }) => (
          <>
            <ReferralCopyText
              label={t('partnershipSection.linkLabel')}
              value={link}
              copied={t('partnershipSection.referralLinkCopied')}
            />
            <ReferralCopyText
              label={t('partnershipSection.codeLabel')}
              value={referralCode}
              copied={t('partnershipSection.referralCodeCopied')}
            />
            {link ? <ShareQr link={link} /> : null}
          </>
        )}
      </QueryView>
    </PartnershipCard>
  );
}

function ReferralCopyText({ label, value, copied }: { label: string; value?: string; copied: string }) {
  if (!value) return null;
  return (
    <Box gap="s8">
      <Text variant="secondary13-400">{label}</Text>
      <Pressable
        aria-label={`${label}: ${value}`}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        padding="s12"
        borderWidth={1}
        borderRadius={10}
        borderColor="partnershipInputBorder"
        backgroundColor="partnershipInputBg"
        onPress={() => copyText(value, { title: copied })}
      >
        <Text variant="secondary15-400" maxWidth="80%" numberOfLines={1}>
          {value}
        </Text>
        <Icon name="Copy" width={20} />
      </Pressable>
    </Box>
  );
}

function ShareQr({ link }: { link: string }) {
  const { t } = useTranslation('settings');
  const picture = useRef<View>(null);
  return (
    <>
      <Separator />
      <Box alignItems="center" gap="s8">
        <Text variant="secondary15-500" textAlign="center">
          {t('partnershipSection.shareAsQr')}
        </Text>
        <Box ref={picture} collapsable={false} backgroundColor="partnershipCardBg">
          <QrCode value={link} moduleSize={3} />
        </Box>
        <Button variant="green" size="sm" onPress={() => share.view(picture).catch(recordShareFailure)}>
          <Text variant="secondary14-600" color="textInverted" paddingHorizontal="s16" paddingVertical="s2">
            {t('partnershipSection.shareQr')}
          </Text>
        </Button>
      </Box>
    </>
  );
}
