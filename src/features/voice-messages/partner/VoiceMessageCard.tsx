import { useNavigation } from '@react-navigation/native';
import { memo, useRef } from 'react';
import { api, type VoiceMessage } from '@/api';
import { useAction } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import {
  type BottomSheetRef,
  Box,
  Button,
  COLORS,
  ConfirmQuestion,
  ConfirmSheet,
  Disc,
  Icon,
  type IconName,
  Text,
} from '@/ui/kit';
import { MessageAudio } from '../audio/AudioCards';
import { useGetAudioFromMFileRef } from '../audio/useGetAudioFromMFileRef';
import type { MetaData } from '../audio/waveform';
import { formatMoment, LevelsLine, VoiceMessageStatusChip } from './messageFacts';

/** The two status changes that the partner makes. All others are made by the backend. */
const NEXT_STEPS = {
  notReviewed: { label: 'sendForReview', send: (id: number) => api.user.voice.sendToReview(id) },
  approved: { label: 'sendToClient', send: (id: number) => api.user.voice.sendToRecipients(id) },
} as const;

interface VoiceMessageCardProps {
  voiceMessage: VoiceMessage;
  metaData?: MetaData;
}

export const VoiceMessageCard = memo(function VoiceMessageCard({
  voiceMessage,
  metaData,
}: VoiceMessageCardProps) {
  const { id, title, status, recipientsType, recipientsCount, partnerLevels, modifiedAt } = voiceMessage;
  const { t } = useTranslation('voiceMessages');
  const { navigate } = useNavigation();
  const cached = useGetAudioFromMFileRef('own', id);

  return (
    <Box
      {...screenReader.frame({ role: 'group', 'aria-label': title })}
      gap="s12"
      padding="s16"
      borderRadius={16}
      backgroundColor="greyField"
    >
      <VoiceMessageStatusChip status={status} />
      <Text variant="secondary17-600">{title}</Text>
      <MessageAudio cached={cached} metaData={metaData} />
      <Fact
        icon="Partners"
        text={`${t(`recipientsType.${recipientsType}`)} (${recipientsCount ?? t('filter.all')})`}
      />
      {recipientsType === 'partners' ? <LevelsLine partnerLevels={partnerLevels} /> : null}
      <Fact icon="Date" text={formatMoment(modifiedAt)} />
      <Button
        variant="greyButton"
        size="md"
        onPress={() => navigate(MainStackScreens.VoiceMessageDetails, { id, partnerLevels })}
      >
        {t('voiceMessageDetails')}
      </Button>
      {status === 'notReviewed' || status === 'approved' ? (
        // The key closes the sheet when the status changes. Otherwise a question about the review would turn into a
        // question about sending the message to everybody.
        <SendToClientsBottomSheet key={status} voiceMessageId={id} status={status} />
      ) : null}
    </Box>
  );
});

const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <Box flexDirection="row" alignItems="center" gap="s8">
    <Icon name={icon} width={18} height={18} color={COLORS.grayTitles} />
    <Text flexShrink={1} variant="secondary14-400">
      {text}
    </Text>
  </Box>
);

function SendToClientsBottomSheet({
  voiceMessageId,
  status,
}: {
  voiceMessageId: number;
  status: keyof typeof NEXT_STEPS;
}) {
  const { t } = useTranslation('voiceMessages');
  const sheet = useRef<BottomSheetRef>(null);
  const step = NEXT_STEPS[status];
  const send = useAction({
    name: 'SendToClientsBottomSheet',
    key: voiceMessageId,
    perform: () => step.send(voiceMessageId),
    advice: true,
    invalidates: [api.user.voice.getRangeUrl],
  });

  return (
    <>
      <Button variant="primary" size="md" onPress={() => sheet.current?.present()}>
        {t(step.label)}
      </Button>
      <ConfirmSheet
        ref={sheet}
        title=""
        action={send}
        confirmText={t('send')}
        cancelText={t('voiceDetails.cancel')}
      >
        <ConfirmQuestion
          picture={
            <Disc size={64} backgroundColor="greenTag">
              <Icon name="SendVoiceToClients" width={32} height={32} color={COLORS.mainGreen} />
            </Disc>
          }
          title={t('voiceDetails.send')}
          text={t('voiceDetails.sendDescription')}
        />
      </ConfirmSheet>
    </>
  );
}
