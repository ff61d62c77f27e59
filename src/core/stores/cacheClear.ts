import { create } from 'zustand';
import { logError } from '@/core/errors/logError';
import { files } from '@/platform/files';
import { pictureCache } from '@/platform/picture-cache';
import { createSelectors } from './createSelectors';

interface CacheClearState {
  clearing: boolean;
  cleared: boolean;
  /** The size of what the last clearing has deleted, as a text. */
  clearedSize: string;
  /** From 0 to 1. */
  progress: number;
  setClearing(clearing: boolean): void;
  setCleared(cleared: boolean): void;
  setClearedSize(size: string): void;
  setProgress(progress: number): void;
}

/** Kept outside the screen, because the clearing continues when the user leaves it. */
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
/** The progress stops here until everything has been deleted. */
const HIGHEST = 0.9;
const AT_LEAST_MS = 3000;
const SHOW_FULL_MS = 300;

const KB = 1024;
const MB = KB * KB;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The folder in which voice messages are cached once they have been played. */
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
    // expo-image 57.0 keeps the index of its disk cache in the caches folder, so it must clear that cache itself
    // before the folder is emptied.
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

/** Called when the screen opens, so that it does not show the result of an earlier clearing. */
export function resetClearedStateIfFinished(): void {
  const { cleared, setCleared } = useCacheClearState.getState();
  if (cleared) setCleared(false);
}
