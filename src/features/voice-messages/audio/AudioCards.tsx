import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { formatDurationMs, formatTime } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { LeftToRight } from '@/platform/left-to-right';
import { Box, COLORS, Disc, Gradient, Icon, type IconName, Pressable, Text } from '@/ui/kit';
import { type PlaybackOptions, useAudioPlayback } from './useAudioPlayback';
import type { CachedAudio } from './useGetAudioFromMFileRef';
import { Bars, SeekableWaveformBars } from './WaveformBars';
import { fileWaveform, type MetaData } from './waveform';

const GRADIENT = ['#BDEBB1', '#B2E6C5'] as const;
const NO_SAMPLES: readonly number[] = [];
/**
 * The number of samples that are read from a file whose message came without a waveform. They fill the card on any
 * phone.
 */
const OWN_SAMPLES = 80;

/** The background of every audio card. Like all playback controls, it is not mirrored in right-to-left languages. */
export const AudioLinearGradient = ({ children }: { children: ReactNode }) => (
  <LeftToRight>
    <Box borderRadius={16} overflow="hidden">
      <Gradient colors={GRADIENT} />
      {children}
    </Box>
  </LeftToRight>
);

interface RoundButtonProps {
  icon: IconName;
  label: string;
  size: number;
  isOutlined?: boolean;
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

export function RoundButton({ icon, label, size, isOutlined, disabled, loading, onPress }: RoundButtonProps) {
  const ink = isOutlined ? COLORS.darkBlue : COLORS.white;
  return (
    <Pressable
      accessibilityLabel={label}
      aria-busy={loading}
      disabled={disabled || loading}
      opacity={disabled ? 0.5 : 1}
      hitSlop={8}
      onPress={() => onPress()}
    >
      <Disc
        size={size}
        borderWidth={1}
        borderColor="darkBlue"
        backgroundColor={isOutlined ? 'transparent' : 'darkBlue'}
      >
        {loading ? (
          <ActivityIndicator size="small" color={ink} />
        ) : (
          <Icon name={icon} width={size / 2} height={size / 2} color={ink} />
        )}
      </Disc>
    </Pressable>
  );
}

/** The icon, label and press handler of the button that plays and pauses. */
export function usePlayButton({ playerState, togglePlayback }: ReturnType<typeof useAudioPlayback>) {
  const { t } = useTranslation('voiceMessages');
  const isPlaying = playerState === 'playing';
  return {
    icon: isPlaying ? 'Pause' : 'Play',
    label: t(isPlaying ? 'controls.pause' : 'controls.play'),
    onPress: togglePlayback,
  } as const;
}

interface PlaybackCardFrameProps {
  button: Omit<RoundButtonProps, 'size'>;
  durationLabel: string;
  children: ReactNode;
}

const PlaybackCardFrame = ({ button, durationLabel, children }: PlaybackCardFrameProps) => (
  <AudioLinearGradient>
    <Box height={56} flexDirection="row" alignItems="center" gap="sz12" paddingHorizontal="sz12">
      <RoundButton size={32} {...button} />
      <Box flex={1}>{children}</Box>
      <Text variant="secondary14-400" color="darkBlue" minWidth={40} style={styles.time}>
        {durationLabel}
      </Text>
    </Box>
  </AudioLinearGradient>
);

export function AudioPlaybackCard({ waveform, ...options }: PlaybackOptions & { waveform?: number[] }) {
  const playback = useAudioPlayback(options);
  const { player, progress, isReady, durationMs, positionMs } = playback;
  const own = useQuery({ ...fileWaveform(options.path, OWN_SAMPLES), enabled: !waveform?.length });
  return (
    <PlaybackCardFrame
      button={{ ...usePlayButton(playback), loading: !isReady }}
      durationLabel={formatDurationMs(durationMs - positionMs)}
    >
      <SeekableWaveformBars
        waveform={waveform?.length ? waveform : (own.data ?? NO_SAMPLES)}
        progress={progress}
        player={player}
      />
    </PlaybackCardFrame>
  );
}

interface MessageAudioProps {
  cached: CachedAudio;
  metaData?: MetaData;
  onPlay?: () => void;
}

/** The player of a message. Until its sound has been downloaded, a card with a download button is shown instead. */
export function MessageAudio({ cached, metaData, onPlay }: MessageAudioProps) {
  const { cachedPath, loading, download } = cached;
  if (cachedPath) return <AudioPlaybackCard path={cachedPath} {...metaData} onPlay={onPlay} />;
  return <AudioDownloadButton metaData={metaData} loading={loading} onPress={download} />;
}

interface AudioDownloadButtonProps extends Pick<RoundButtonProps, 'loading' | 'onPress'> {
  metaData?: MetaData;
}

function AudioDownloadButton({ metaData, ...button }: AudioDownloadButtonProps) {
  const { t } = useTranslation('voiceMessages');
  return (
    <PlaybackCardFrame
      button={{ icon: 'ArrowToLineBottom', label: t('controls.download'), ...button }}
      durationLabel={formatTime(metaData?.durationSeconds ?? 0)}
    >
      <Bars bars={metaData?.waveform ?? NO_SAMPLES} />
    </PlaybackCardFrame>
  );
}

const styles = StyleSheet.create({
  time: { fontVariant: ['tabular-nums'] },
});
