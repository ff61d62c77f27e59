import { create } from 'zustand';
import { createSelectors } from '@/core/stores/createSelectors';

type UpdatePhase =
  | 'idle'
  | 'checking-binary'
  | 'update-required'
  | 'checking-bundle'
  | 'downloading'
  | 'restarting'
  | 'up-to-date';

/** A package that must take the place of the installed one. */
export interface RequiredPackage {
  downloadUrl: string | null;
  /** Its SHA-256 in hexadecimal digits. */
  checksum: string | null;
  releaseNotes: string | null;
}

export interface UpdateState extends RequiredPackage {
  phase: UpdatePhase;
  /** Of the new bundle's download, from 0 to 1. */
  bundleProgress: number;
}

const START: UpdateState = {
  phase: 'idle',
  bundleProgress: 0,
  downloadUrl: null,
  checksum: null,
  releaseNotes: null,
};

/** How far the search for a newer version has come. */
export const useUpdateStore = createSelectors(create<UpdateState>()(() => START));

export const resetUpdateStore = () => useUpdateStore.setState(START);
