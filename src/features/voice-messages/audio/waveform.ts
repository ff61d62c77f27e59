import { queryOptions } from '@tanstack/react-query';
import { z } from 'zod';
import type { VoiceMetaData } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { audio } from '@/platform/audio';

export const BAR_WIDTH = 2;
export const BAR_SPACE = 3;

export const roomForBars = (width: number) => Math.max(Math.floor(width / (BAR_WIDTH + BAR_SPACE)), 0);

/** Reduces the samples to the number of bars that fit. Each bar has the value of its loudest sample. */
export function thinOut(samples: readonly number[], room: number): readonly number[] {
  if (room === 0 || samples.length <= room) return samples;
  const begin = (bar: number) => Math.floor((bar * samples.length) / room);
  return Array.from({ length: room }, (_, bar) => Math.max(0, ...samples.slice(begin(bar), begin(bar + 1))));
}

/**
 * The query for a file's waveform, shared by all components that show or send the file. A file that cannot be read
 * has an empty waveform.
 */
export const fileWaveform = (path: string, samples: number) =>
  queryOptions({
    queryKey: ['waveform', path, samples],
    staleTime: Number.POSITIVE_INFINITY,
    queryFn: () =>
      audio.waveformOf(path, samples).catch((failure): number[] => {
        warn('The waveform could not be read:', failure);
        return [];
      }),
  });

const metaDataSchema = z.object({
  waveform: z.array(z.number()).catch([]),
  durationSeconds: z.number().nonnegative().transform(Math.round).catch(0),
});

export type MetaData = z.output<typeof metaDataSchema>;

export const writeMetaData = (waveform: number[], durationMs: number): VoiceMetaData =>
  JSON.stringify({ waveform, durationSeconds: Math.round(durationMs / 1000) });

/** Returns the metadata by message id. Entries that cannot be parsed are logged as errors and left out. */
export function readMetaData<Entry extends { data: VoiceMetaData }>(
  entries: readonly Entry[] | undefined,
  idOf: (entry: Entry) => number,
  namespace: string,
) {
  const byId = new Map<number, MetaData>();
  for (const entry of Array.isArray(entries) ? entries : []) {
    try {
      byId.set(idOf(entry), metaDataSchema.parse(JSON.parse(entry.data)));
    } catch (errorObject) {
      logError({ namespace, errorObject });
    }
  }
  return byId;
}
