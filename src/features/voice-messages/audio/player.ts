import { createStore } from 'zustand';
import { warn } from '@/core/errors/logError';
import { audio } from '@/platform/audio';

export interface Playback {
  playerState: 'playing' | 'paused' | 'stopped';
  /** `true` once the file has been measured, even if that has failed. */
  isReady: boolean;
  /** 0 while the duration is unknown. */
  durationMs: number;
  positionMs: number;
}

/**
 * The playback of one file. The state changes synchronously on a press, while the requests to `audio` run one after
 * another in the order of the presses. A stopped playback releases its native player, because a phone has only a few
 * of them.
 */
export function createPlayer(key: string, path: string) {
  const store = createStore<Playback>(() => ({
    playerState: 'stopped',
    isReady: false,
    durationMs: 0,
    positionMs: 0,
  }));
  const { getState, setState } = store;
  let queue: Promise<unknown> = Promise.resolve();
  let waiting = 0;
  let isDragged = false;

  /** Queues a request to `audio` and resolves to whether it has succeeded. After a failure the player is stopped. */
  function tell(request: () => Promise<unknown>) {
    waiting += 1;
    const outcome = queue
      .then(request)
      .then(
        () => true,
        async (failure) => {
          warn('The player failed:', failure);
          setState({ playerState: 'stopped', positionMs: 0 });
          await audio.stop(key).catch(() => {});
          return false;
        },
      )
      .finally(() => {
        waiting -= 1;
      });
    queue = outcome;
    return outcome;
  }

  async function prepare(fromMs: number) {
    const durationMs = await audio.prepare(key, path, fromMs);
    if (durationMs > 0) setState({ durationMs });
  }

  function stop() {
    const wasStopped = getState().playerState === 'stopped';
    setState({ playerState: 'stopped', positionMs: 0 });
    if (!wasStopped) tell(() => audio.stop(key));
  }

  return {
    store,
    stop,

    /** Measures the file and listens to the events of its player. Returns the clean-up function. */
    open() {
      tell(() => prepare(0).then(() => audio.stop(key))).then(() => setState({ isReady: true }));
      const stopListening = audio.listen((event) => {
        if (event.key !== key || isDragged || getState().playerState === 'stopped') return;
        if (event.type === 'finished') stop();
        // While a request is pending, a reported position may still be the one from before the request.
        else if (waiting === 0) setState({ positionMs: event.positionMs });
      });
      return () => {
        stopListening();
        stop();
      };
    },

    /** Resolves to `true` only if playback has started from the stopped state. */
    async toggle() {
      const { playerState, positionMs, durationMs } = getState();
      setState({ playerState: playerState === 'playing' ? 'paused' : 'playing' });
      if (playerState === 'stopped') {
        return tell(() => prepare(positionMs < durationMs ? positionMs : 0).then(() => audio.play(key)));
      }
      await tell(() => (playerState === 'playing' ? audio.pause(key) : audio.play(key)));
      return false;
    },

    /** Pauses the sound during a drag. `playerState` stays `playing`, so that the button does not change. */
    beginDrag() {
      isDragged = true;
      if (getState().playerState === 'playing') tell(() => audio.pause(key));
    },

    seek(fraction: number) {
      const { durationMs, playerState } = getState();
      if (durationMs === 0 || !Number.isFinite(fraction)) return;
      const positionMs = Math.min(Math.max(fraction, 0), 1) * durationMs;
      setState({ positionMs });
      if (playerState !== 'stopped') tell(() => audio.seek(key, positionMs));
    },

    endDrag() {
      isDragged = false;
      if (getState().playerState === 'playing') tell(() => audio.play(key));
    },
  };
}

export type Player = ReturnType<typeof createPlayer>;
