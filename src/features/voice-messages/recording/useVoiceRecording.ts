import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { showToastMessage, translate, warn } from '@/core/utils';
import { useIsInCall } from '@/features/calls';
import { audio } from '@/platform/audio';
import type { Recording } from '@/platform/audio/types';
import { files } from '@/platform/files';
import { microphone } from '@/platform/microphone';
import { triggerHapticFeedback } from '@/ui/kit';

/** More levels than the widest card shows. */
const LEVELS_KEPT = 200;

interface RecorderState {
  /** `busy` while the permission is being requested and while the recorder starts or stops. */
  recorderState: 'stopped' | 'busy' | 'recording';
  recording?: Recording;
}

function remove({ uri }: Recording) {
  try {
    files.remove(uri);
  } catch (failure) {
    warn('A recording could not be removed:', failure);
  }
}

type Step = () => Promise<'stopped' | 'recording'>;

function createRecorder() {
  const store = createStore<RecorderState>(() => ({ recorderState: 'stopped' }));
  // A store of its own, so that only the bars re-render five times a second.
  const levels = createStore<readonly number[]>(() => []);
  let isInFront = true;
  let underWay = Promise.resolve();

  function change(step: Step) {
    underWay = carryOut(step);
    return underWay;
  }

  async function carryOut(step: Step) {
    store.setState({ recorderState: 'busy' });
    const recorderState = await step().catch((failure) => {
      warn('The recorder failed:', failure);
      if (isInFront) showToastMessage({ type: 'error', title: translate('voiceMessages:recordingFailed') });
      return 'stopped' as const;
    });
    store.setState({ recorderState });
    if (recorderState === 'stopped') levels.setState([], true);
    else if (!isInFront) await stop();
  }

  const start = () =>
    change(async () => {
      const permission = await microphone.requestPermission(true);
      if (permission !== 'granted' || !isInFront) return 'stopped';
      await audio.startRecording((level) =>
        levels.setState((before) => [...before.slice(1 - LEVELS_KEPT), level], true),
      );
      return 'recording';
    });

  const stop = (): Promise<void> =>
    change(async () => {
      store.setState({ recording: await audio.stopRecording() });
      return 'stopped';
    });

  function handleRejectAudio() {
    const { recording } = store.getState();
    store.setState({ recording: undefined });
    if (recording) remove(recording);
  }

  /** Removes a recording that has been sent, unless another one has replaced it. */
  function discard(sent: Recording) {
    if (store.getState().recording === sent) handleRejectAudio();
  }

  /** Stops a running recorder and discards the recording. */
  async function resetRecording() {
    await underWay;
    if (store.getState().recorderState === 'recording') await stop();
    handleRejectAudio();
  }

  return {
    store,
    levels,
    handleRejectAudio,
    discard,
    resetRecording,
    handleTriggerRecording() {
      triggerHapticFeedback('impactMedium');
      const { recorderState } = store.getState();
      if (recorderState === 'stopped') start();
      if (recorderState === 'recording') stop();
    },
    whileInFront() {
      isInFront = true;
      return () => {
        isInFront = false;
        if (store.getState().recorderState === 'recording') stop();
      };
    },
  };
}

/**
 * The recorder of a screen. It records only while the screen has the focus and no call uses the microphone, keeps one
 * recording at a time, and removes the file when the screen is unmounted.
 */
export function useVoiceRecording() {
  const [{ store, whileInFront, ...recorder }] = useState(createRecorder);
  const { resetRecording } = recorder;
  const isInCall = useIsInCall();
  useFocusEffect(useCallback(() => (isInCall ? undefined : whileInFront()), [whileInFront, isInCall]));
  useEffect(() => () => void resetRecording(), [resetRecording]);
  return { ...useStore(store), ...recorder };
}

export type VoiceRecording = ReturnType<typeof useVoiceRecording>;
