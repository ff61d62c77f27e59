import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useId, useMemo } from 'react';
import { useStore } from 'zustand';
import { createPlayer } from './player';

export interface PlaybackOptions {
  path: string;
  /** Stands in until the file has told its own length. */
  durationSeconds?: number;
  /** After each start; going on after a pause is none. */
  onPlay?: () => void;
}

/** A card's own player. It falls silent and rewinds when the card goes or its screen is left. */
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
