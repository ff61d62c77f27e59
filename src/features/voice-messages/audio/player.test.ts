import { audio } from '@/platform/audio';
import type { PlayerEvent } from '@/platform/audio/types';
import { createPlayer } from './player';

const settled = () => new Promise((resolve) => setTimeout(resolve));

/**
 * An opened player. The test sends the events of the mocked `audio` through `report`, and `told` holds the requests.
 */
async function opened() {
  const told: string[] = [];
  let report: (event: PlayerEvent) => void = () => {};
  jest.spyOn(audio, 'listen').mockImplementation((onEvent) => {
    report = onEvent;
    return () => {};
  });
  jest.spyOn(audio, 'prepare').mockImplementation(async (_key, _uri, fromMs) => {
    told.push(`prepare ${fromMs}`);
    return 10_000;
  });
  for (const request of ['play', 'pause', 'seek', 'stop'] as const) {
    jest.spyOn(audio, request).mockImplementation(async (_key: string, ms?: number) => {
      told.push(`${request} ${ms ?? ''}`.trim());
    });
  }
  const player = createPlayer('mine', 'sound.m4a');
  const close = player.open();
  await settled();
  told.length = 0;
  return { player, close, told, report, state: player.store.getState };
}

afterEach(() => jest.restoreAllMocks());

it('handles only events of its own key, and none after it has stopped', async () => {
  const { player, report, state } = await opened();
  await player.toggle();
  report({ key: 'mine', type: 'position', positionMs: 500 });
  report({ key: 'other', type: 'position', positionMs: 9000 });
  report({ key: 'other', type: 'finished' });
  expect(state()).toMatchObject({ playerState: 'playing', positionMs: 500 });

  report({ key: 'mine', type: 'finished' });
  await settled();
  report({ key: 'mine', type: 'position', positionMs: 750 });
  expect(state()).toMatchObject({ playerState: 'stopped', positionMs: 0, durationMs: 10_000 });
});

it.each([
  ['playing', 1, ['pause', 'seek 10000', 'seek 0', 'seek 4000', 'play']],
  ['paused', 2, ['seek 10000', 'seek 0', 'seek 4000']],
  ['stopped', 0, []],
])('dragging while %s changes the position but not the state', async (playerState, presses, requests) => {
  const { player, told, report, state } = await opened();
  for (let press = 0; press < presses; press += 1) await player.toggle();
  told.length = 0;
  player.beginDrag();
  for (const fraction of [1.3, -0.2, 0.4]) player.seek(fraction);
  player.endDrag();
  report({ key: 'mine', type: 'position', positionMs: 100 });
  await settled();
  expect(told).toEqual(requests);
  expect(state()).toMatchObject({ playerState, positionMs: 4000 });
});

it('reports only a successful start from the stopped state, and starts at the chosen position', async () => {
  const { player, told, state } = await opened();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(audio.play).mockRejectedValueOnce(new Error('No audio focus'));
  expect(await player.toggle()).toBe(false);
  expect(state().playerState).toBe('stopped');

  player.seek(0.5);
  expect([await player.toggle(), await player.toggle(), await player.toggle()]).toEqual([true, false, false]);
  expect(told.slice(2)).toEqual(['prepare 5000', 'play', 'pause', 'play']);
});

it('stops if its card unmounts while it starts', async () => {
  const { player, close, told } = await opened();
  player.toggle();
  close();
  await settled();
  expect(told.at(-1)).toBe('stop');
});
