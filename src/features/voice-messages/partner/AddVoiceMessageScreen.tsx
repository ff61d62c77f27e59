import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { toFileRef } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Screen } from '@/ui/kit';
import { LAYOUT } from '@/ui/theme';
import { fileWaveform, writeMetaData } from '../audio/waveform';
import { RecordingCards, samplesFor } from '../recording/RecordingCards';
import { useVoiceRecording } from '../recording/useVoiceRecording';
import { MessageFormView } from './MessageFormView';
import { audienceOf, EMPTY_FORM, type MessageForm } from './messageForm';

export function AddVoiceMessageScreen() {
  const { t } = useTranslation('voiceMessages');
  const navigation = useNavigation();
  const recorder = useVoiceRecording();
  const { recording } = recorder;
  const [samples, setSamples] = useState(samplesFor(LAYOUT.window.width));

  const create = useAction({
    name: 'AddVoiceMessageScreen',
    perform: async (form: MessageForm) => {
      if (!recording) throw new Error('There is no recording');
      const [file, waveform] = await Promise.all([
        toFileRef({ uri: recording.uri, name: `voice-message-${Date.now()}.m4a`, type: 'audio/m4a' }),
        queryClient.fetchQuery(fileWaveform(recording.uri, samples)),
      ]);
      await api.user.voice.create({
        file,
        metaData: writeMetaData(waveform, recording.durationMs),
        ...audienceOf(form),
      });
    },
    addsTo: api.user.voice.getRangeUrl,
    lookUp: { label: t('title'), open: () => navigation.navigate(MainStackScreens.VoiceMessages) },
    invalidates: [api.user.voice.getRangeUrl],
    // The screen stays mounted if another one covers it or if the response is late. Without the recording, it cannot
    // send the message a second time.
    onSuccess: () => recording && recorder.discard(recording),
    doneText: t('common:statuses.success'),
    onward: () => navigation.goBack(),
  });

  return (
    <Screen title={t('addVoiceMessage')} showBackButtonText={false}>
      <MessageFormView initial={EMPTY_FORM} save={{ label: t('save'), action: create, disabled: !recording }}>
        <Box
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSamples(samplesFor(layout.width))}
        >
          <RecordingCards recorder={recorder} samples={samples} />
        </Box>
      </MessageFormView>
    </Screen>
  );
}
