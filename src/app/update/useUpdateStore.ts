import { create } from 'zustand';
import { createSelectors } from '@/core/stores/createSelectors';

type UpdatePhase =
  | 'idle'
  | 'checking-binary'
  | 'update-required'
  | 'checking-bundle'
  | 'downloading'
  | 'restarting'
  | 'up-to-date'
  | 'error';

/** A package that must replace the installed one. */
export interface RequiredPackage {
  downloadUrl: string | null;
  /** The SHA-256 of the package, in hexadecimal digits. */
  checksum: string | null;
  releaseNotes: string | null;
}

interface Progress extends RequiredPackage {
  phase: UpdatePhase;
  error: string | null;
  binaryUpdateAvailable: boolean;
  bundleUpdateAvailable: boolean;
  /** The progress of the bundle's download, from 0 to 1. */
  bundleProgress: number;
}

export interface UpdateState extends Progress {
  setPhase(phase: UpdatePhase): void;
  setError(error: string): void;
  setBinaryUpdate(
    isAvailable: boolean,
    downloadUrl?: string | null,
    checksum?: string | null,
    releaseNotes?: string | null,
  ): void;
  setBundleUpdate(isAvailable: boolean): void;
  setBundleProgress(progress: number): void;
  reset(): void;
}

const START: Progress = {
  phase: 'idle',
  error: null,
  binaryUpdateAvailable: false,
  bundleUpdateAvailable: false,
  bundleProgress: 0,
  downloadUrl: null,
  checksum: null,
  releaseNotes: null,
};

/** The state of the search for a newer version. */
export const useUpdateStore = createSelectors(
  create<UpdateState>()((set) => ({
    ...START,
    setPhase: (phase) => set({ phase }),
    setError: (error) => set({ error, phase: 'error' }),
    setBinaryUpdate: (binaryUpdateAvailable, downloadUrl = null, checksum = null, releaseNotes = null) =>
      set({ binaryUpdateAvailable, downloadUrl, checksum, releaseNotes }),
    setBundleUpdate: (bundleUpdateAvailable) => set({ bundleUpdateAvailable }),
    setBundleProgress: (bundleProgress) => set({ bundleProgress }),
    reset: () => set(START),
  })),
);

export const getUpdateState = () => useUpdateStore.getState();
export const getDownloadUrl = () => getUpdateState().downloadUrl;
