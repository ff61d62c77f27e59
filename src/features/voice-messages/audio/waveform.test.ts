import { readMetaData, thinOut, writeMetaData } from './waveform';

it.each([
  [[1, 2, 9, 4, 5, 3, 7, 6, 0, 8], 4, [2, 9, 7, 8]],
  [[1, 2], 4, [1, 2]],
  [[1, 2], 0, [1, 2]],
])('reduces %j to the room for %i bars', (samples, room, bars) => {
  expect(thinOut(samples, room)).toEqual(bars);
});

it('reads its own metadata, and ignores the malformed metadata of other messages', () => {
  const texts = ['{oops', 'null', '{"waveform":"loud"}', writeMetaData([0.5], 1499), writeMetaData([], 1500)];
  const entries = texts.map((data, id) => ({ id, data }));
  expect([...readMetaData(entries, ({ id }) => id, 'test')]).toEqual([
    [2, { waveform: [], durationSeconds: 0 }],
    [3, { waveform: [0.5], durationSeconds: 1 }],
    [4, { waveform: [], durationSeconds: 2 }],
  ]);
});
