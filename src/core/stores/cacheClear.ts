import { create } from 'zustand';
import { logError } from '@/core/errors/logError';
import { files } from '@/platform/files';
import { pictureCache } from '@/platform/picture-cache';
import { createSelectors } from './createSelectors';

interface CacheClearState {
  clearing: boolean;
  cleared: boolean;
  /** What the last clearing freed, as a text. */
  clearedSize: string;
  /** From 0 to 1. */
  progress: number;
  setClearing(clearing: boolean): void;
  setCleared(cleared: boolean): void;
  setClearedSize(size: string): void;
  setProgress(progress: number): void;
}

/** Lives outside the screen: a clearing goes on when the person leaves. */
export const useCacheClearState = createSelectors(
  create<CacheClearState>()((set) => ({
    clearing: false,
    cleared: false,
    clearedSize: '',
    progress: 0,
    setClearing: (clearing) => set({ clearing }),
    setCleared: (cleared) => set({ cleared }),
    setClearedSize: (clearedSize) => set({ clearedSize }),
    setProgress: (progress) => set({ progress }),
  })),
);

const TICK_MS = 50;
const STEP = 1 / 60;
/** The rest is for the slowest part to end. */
const HIGHEST = 0.9;
const AT_LEAST_MS = 3000;
const SHOW_FULL_MS = 300;

const KB = 1024;
const MB = KB * KB;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Where voice messages are kept once they were played. */
export const audioFolder = () => files.at(files.documentsFolder, '.audio-cache');

function sizeText(bytes: number): string {
  if (bytes < KB) return `${bytes} B`;
  return bytes < MB ? `${(bytes / KB).toFixed(1)} KB` : `${(bytes / MB).toFixed(1)} MB`;
}

export async function handleClearCache({ onSuccess, onError }: { onSuccess(): void; onError(): void }) {
  const { setClearing, setCleared, setClearedSize, setProgress } = useCacheClearState.getState();
  setClearing(true);
  setProgress(0);
  let ticker: ReturnType<typeof setInterval> | undefined;
  try {
    const size = files.size(audioFolder()) + files.size(files.cachesFolder);
    ticker = setInterval(
      () => setProgress(Math.min(useCacheClearState.getState().progress + STEP, HIGHEST)),
      TICK_MS,
    );
    const pause = wait(AT_LEAST_MS);
    // The pictures' cache keeps a register in the caches folder, so it clears itself before the rest goes.
    await pictureCache.clear();
    files.remove(audioFolder());
    files.list(files.cachesFolder).forEach(files.remove);
    await pause;
    clearInterval(ticker);
    setProgress(1);
    await wait(SHOW_FULL_MS);
    setClearedSize(sizeText(size));
    setCleared(true);
    onSuccess();
  } catch (error) {
    logError({ namespace: 'ClearCacheScreen - handleClearCache', errorObject: error });
    onError();
  } finally {
    clearInterval(ticker);
    setClearing(false);
    setProgress(0);
  }
}

/** For the screen that opens anew: its line about the last clearing goes. */
export function resetClearedStateIfFinished(): void {
  const { cleared, setCleared } = useCacheClearState.getState();
  if (cleared) setCleared(false);
}
