import { useNavigation } from '@react-navigation/native';
import { api, type VoiceMessage } from '@/api';
import { useAction, useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, InfoItem, QueryView, Screen, Separator } from '@/ui/kit';
import { MessageAudio } from '../audio/AudioCards';
import { useGetAudioFromMFileRef } from '../audio/useGetAudioFromMFileRef';
import { MessageFormView } from './MessageFormView';
import { formatMoment, useOwnMetaData, VoiceMessageStatusChip } from './messageFacts';
import { audienceOf, formOf, type MessageForm } from './messageForm';

export function VoiceMessageDetailsScreen() {
  const { t } = useTranslation('voiceMessages');
  const navigation = useNavigation();
  const { id, partnerLevels } = useParams('VoiceMessageDetails');

  const { data, isFetchedAfterMount, isError, error, refetch } = api.user.voice.useGetSingleQuery(id, {
    query: { queryKey: [id], staleTime: 0 },
  });
  // An old response could offer to edit a message that is in review by now, and the new one would wipe the edits.
  const query = { data: isFetchedAfterMount ? data : undefined, isError, error, refetch };
  const metaData = useOwnMetaData([id], 'VoiceMessageDetailsScreen.getMetaData').get(id);
  const cached = useGetAudioFromMFileRef('own', id);

  const update = useAction({
    name: 'VoiceMessageDetailsScreen',
    key: id,
    perform: (form: MessageForm) => api.user.voice.update({ id, ...audienceOf(form) }),
    invalidates: [api.user.voice.getRangeUrl, api.user.voice.getSingleUrl],
    onward: () => navigation.goBack(),
  });

  return (
    <Screen title={t('voiceMessage')} showBackButtonText={false}>
      <QueryView query={query}>
        {(message) => (
          <MessageFormView
            // Remounts the form when its values have changed elsewhere. The rest of the message also changes by itself,
            // for example when another partner registers, and must not wipe the edits.
            key={JSON.stringify([message.status, formOf(message)])}
            initial={formOf(message)}
            partnerLevels={partnerLevels ?? message.partnerLevels}
            save={message.status === 'notReviewed' ? { label: t('saveChanges'), action: update } : undefined}
          >
            <History message={message} />
            <Separator />
            <MessageAudio cached={cached} metaData={metaData} />
          </MessageFormView>
        )}
      </QueryView>
    </Screen>
  );
}

const STEPS = [
  ['created', 'createdAt'],
  ['reviewed', 'reviewedAt'],
  ['sent', 'sentAt'],
] as const;

function History({ message }: { message: VoiceMessage }) {
  const { t } = useTranslation('voiceMessages');
  return (
    <Box gap="s12">
      {message.status ? (
        <InfoItem
          name={t('voiceDetails.status')}
          titleBoxValues={{ alignSelf: 'center' }}
          ValueComponent={<VoiceMessageStatusChip status={message.status} />}
        />
      ) : null}
      {STEPS.map(([step, field]) => {
        const time = message[field];
        return time ? (
          <InfoItem key={step} name={t(`voiceDetails.${step}`)} value={formatMoment(time)} />
        ) : null;
      })}
    </Box>
  );
}
