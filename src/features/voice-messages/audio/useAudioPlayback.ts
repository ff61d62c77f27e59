import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useId, useMemo } from 'react';
import { useStore } from 'zustand';
import { createPlayer } from './player';

export interface PlaybackOptions {
  path: string;
  /** Used until the file's own duration is known. */
  durationSeconds?: number;
  /** Called after each start, but not when playback resumes after a pause. */
  onPlay?: () => void;
}

/** The player of one card. It stops and rewinds when the card is unmounted or its screen loses the focus. */
export function useAudioPlayback({ path, durationSeconds = 0, onPlay }: PlaybackOptions) {
  const card = useId();
  const player = useMemo(() => createPlayer(`audio-playback-${path}-${card}`, path), [path, card]);
  useEffect(() => player.open(), [player]);
  useFocusEffect(useCallback(() => player.stop, [player]));

  const playback = useStore(player.store);
  const durationMs = playback.durationMs || durationSeconds * 1000;
  return {
    ...playback,
    player,
    durationMs,
    progress: durationMs > 0 ? playback.positionMs / durationMs : 0,
    togglePlayback: async () => {
      if (await player.toggle()) onPlay?.();
    },
  };
}
