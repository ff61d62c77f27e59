import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useStore } from 'zustand';
import { formatTime } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { Recording } from '@/platform/audio/types';
import { Box, ButtonIcon, COLORS, Text } from '@/ui/kit';
import { AudioLinearGradient, AudioPlaybackCard, RoundButton, usePlayButton } from '../audio/AudioCards';
import type { Playback } from '../audio/player';
import { useAudioPlayback } from '../audio/useAudioPlayback';
import { Bars, SeekableWaveformBars } from '../audio/WaveformBars';
import { fileWaveform, roomForBars } from '../audio/waveform';
import { BUTTON_SIZE, RecordingButton, RecordingTimer } from './RecordingButton';
import type { VoiceRecording } from './useVoiceRecording';

const INSET = 24;
const WAVEFORM_HEIGHT = 48;

/** The number of samples for a card of this width: one for each bar. */
export const samplesFor = (cardWidth: number) => Math.max(roomForBars(cardWidth - 2 * INSET), 1);

interface CardProps {
  recorder: VoiceRecording;
  samples: number;
}

/** Records a message, then lets the partner listen to it and keep or discard it. */
export function RecordingCards({ recorder, samples }: CardProps) {
  const { recording, handleRejectAudio } = recorder;
  if (!recording) return <AudioRecordCard recorder={recorder} samples={samples} />;
  return <Review key={recording.uri} recording={recording} samples={samples} onReject={handleRejectAudio} />;
}

interface LargeCardProps {
  waveform: ReactNode;
  time: ReactNode;
  caption: string;
  children: ReactNode;
}

function LargeCard({ waveform, time, caption, children }: LargeCardProps) {
  const { t } = useTranslation('voiceMessages');
  return (
    <AudioLinearGradient>
      <Box minHeight={236} paddingVertical="sz12" alignItems="center" justifyContent="space-between">
        <Text variant="secondary17-600" color="darkBlue">
          {t('voiceMessage')}
        </Text>
        <Box alignSelf="stretch" height={WAVEFORM_HEIGHT} justifyContent="center" marginHorizontal="sz24">
          {waveform}
        </Box>
        <Text variant="secondary16-500" color="darkBlue" style={{ fontVariant: ['tabular-nums'] }}>
          {time}
        </Text>
        <Box flexDirection="row" gap="s30" marginVertical="sz12">
          {children}
        </Box>
        <Text variant="secondary14-400" color="grayTitles" textAlign="center">
          {caption}
        </Text>
      </Box>
    </AudioLinearGradient>
  );
}

function AudioRecordCard({ recorder, samples }: CardProps) {
  const { t } = useTranslation('voiceMessages');
  const isRecording = recorder.recorderState === 'recording';
  const caption = t(isRecording ? 'tapToStopRecording' : 'tapToStartRecording');
  return (
    <LargeCard
      waveform={<WaveformRecorder recorder={recorder} samples={samples} />}
      time={isRecording ? <RecordingTimer /> : formatTime(0)}
      caption={caption}
    >
      <RecordingButton
        label={caption}
        isRecording={isRecording}
        loading={recorder.recorderState === 'busy'}
        onPress={recorder.handleTriggerRecording}
      />
    </LargeCard>
  );
}

/** A flat line that fills with the recorded levels and then scrolls. */
function WaveformRecorder({ recorder, samples }: CardProps) {
  const heard = useStore(recorder.levels).slice(-samples);
  // The square root makes quiet voices visible too.
  const bars = Array.from({ length: samples }, (_, index) => Math.sqrt(heard[index] ?? 0));
  return <Bars bars={bars} played={heard.length} full={1} height={WAVEFORM_HEIGHT} />;
}

interface ReviewProps {
  recording: Recording;
  samples: number;
  onReject: () => void;
}

function Review({ recording, samples, onReject }: ReviewProps) {
  const [isAccepted, setAccepted] = useState(false);
  const { data: waveform } = useQuery(fileWaveform(recording.uri, samples));
  const file = { path: recording.uri, durationSeconds: recording.durationMs / 1000, waveform };

  if (isAccepted) return <AcceptedAudioCard {...file} onReject={onReject} />;
  return <AudioPlayerCard {...file} onAccept={() => setAccepted(true)} onReject={onReject} />;
}

interface RecordedProps {
  path: string;
  durationSeconds: number;
  waveform?: number[];
  onReject: () => void;
}

function AcceptedAudioCard({ onReject, ...file }: RecordedProps) {
  const { t } = useTranslation('common');
  return (
    <Box flexDirection="row" alignItems="center" gap="s25">
      <Box flex={1}>
        <AudioPlaybackCard {...file} />
      </Box>
      <ButtonIcon
        iconName="Delete"
        iconColor="red"
        color="red"
        textVariant="secondary14-400"
        flexDirection="column"
        onPress={onReject}
      >
        {t('delete')}
      </ButtonIcon>
    </Box>
  );
}

function AudioPlayerCard({
  waveform,
  onAccept,
  onReject,
  ...file
}: RecordedProps & { onAccept: () => void }) {
  const { t } = useTranslation('voiceMessages');
  const playback = useAudioPlayback(file);
  const { player, progress, isReady } = playback;
  const button = { size: BUTTON_SIZE, disabled: !waveform || !isReady };
  return (
    <LargeCard
      waveform={
        waveform ? (
          <SeekableWaveformBars
            waveform={waveform}
            progress={progress}
            player={player}
            height={WAVEFORM_HEIGHT}
          />
        ) : (
          <ActivityIndicator color={COLORS.darkBlue} />
        )
      }
      time={<PlaybackTimer {...playback} />}
      caption={t('saveOrRerecord')}
    >
      <RoundButton {...button} isOutlined icon="XMark" label={t('controls.discard')} onPress={onReject} />
      <RoundButton {...button} {...usePlayButton(playback)} />
      <RoundButton {...button} isOutlined icon="Check" label={t('controls.keep')} onPress={onAccept} />
    </LargeCard>
  );
}

/** The remaining time in whole seconds. While the duration is unknown, a space keeps the height of the line. */
function PlaybackTimer({ durationMs, positionMs }: Playback) {
  if (durationMs === 0) return ' ';
  return formatTime(Math.max(Math.floor(durationMs / 1000) - Math.floor(positionMs / 1000), 0));
}
