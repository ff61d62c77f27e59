import { act, renderHook } from '@testing-library/react';
import { api } from '@/api';
import { files } from '@/platform/files';
import { useGetAudioFromMFileRef } from './useGetAudioFromMFileRef';

it('uses neither a partly written file nor a file of the other series', async () => {
  jest
    .spyOn(api.user.voice.inbox, 'getFile')
    .mockResolvedValue({ fileName: 'a.m4a', type: 'audio/m4a', data: 'QUJDREVG' });
  const { write } = files;
  const look = (series: 'inbox' | 'own') => renderHook(() => useGetAudioFromMFileRef(series, 7)).result;
  const message = look('inbox');

  let wasThereHalfWay = true;
  jest.spyOn(files, 'write').mockImplementationOnce((uri, content) => {
    write(uri, content.slice(0, 4), true);
    wasThereHalfWay = globalThis.device.files.some((file) => file.endsWith('.m4a'));
    throw new Error('No space left on device');
  });
  expect(await act(() => message.current.download())).toBe(false);
  expect([wasThereHalfWay, message.current.cachedPath, globalThis.device.files]).toEqual([
    false,
    undefined,
    [],
  ]);

  await act(() => message.current.download());
  expect(await files.read(message.current.cachedPath ?? '')).toBe('QUJDREVG');
  expect(look('own').current.cachedPath).toBeUndefined();
});
