import { renderHook } from '@testing-library/react';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { files } from '@/platform/files';
import { pickers } from '@/platform/pickers';
import { startSweepingPickedFiles, toFileRef, useDiscardOnLeave } from './pickedFiles';

let copies = 0;
// jsdom 20.0 does not implement `URL.createObjectURL`.
Object.assign(URL, { createObjectURL: () => `blob:${copies++}`, revokeObjectURL: () => {} });

function pick(name: string) {
  device.pick({ name, type: 'image/png', data: 'AAAA' });
  return pickers.photo();
}

it.each([
  ['is empty', ''],
  ['no longer exists', undefined],
])('rejects a file that %s, with an error that names the file', async (_, content) => {
  const uri = files.at(files.cachesFolder, `copy-${content}`);
  if (content !== undefined) files.write(uri, content, true);
  await expect(toFileRef({ uri, name: 'a&b.pdf', type: '' })).rejects.toMatchObject({
    data: { message: expect.stringContaining('"a&b.pdf"') },
  });
});

it('deletes picked files on the next start, when their screen unmounts and when the session ends', async () => {
  await pick('of the last run');
  startSweepingPickedFiles();
  setFxToken('first');
  const screen = renderHook(useDiscardOnLeave);
  screen.result.current(await pick('of the screen'));
  await pick('forgotten');
  screen.rerender();
  setFxToken('renewed');
  expect(device.picked).toEqual(['of the screen', 'forgotten']);
  screen.unmount();
  screen.result.current(await pick('too late for the screen'));
  expect(device.picked).toEqual(['forgotten']);
  clearToken();
  expect(device.picked).toEqual([]);
});
