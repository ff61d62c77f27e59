import { files } from '@/platform/files';
import { decodedSize, getDataSizeString, getFilesFromPath, saveAttachment } from './attachments';

afterEach(() => jest.restoreAllMocks());

test.each([
  [0, '0b'],
  [1023, '1023b'],
  [1024, '1.00kb'],
  [1536, '1.50kb'],
  [1048576, '1024.00kb'],
  [1048577, '1.00mb'],
])('formats %d bytes as %s', (bytes, text) => {
  expect(getDataSizeString(bytes)).toBe(text);
});

test('calculates the decoded size of a download, whatever its base64 padding', () => {
  expect([3072, 3073, 3074].map((size) => decodedSize(btoa('x'.repeat(size))))).toEqual([3072, 3073, 3074]);
});

test('recognises a document without a type as a PDF only by its file extension', async () => {
  jest.spyOn(files, 'read').mockResolvedValue('AAAA');
  const picked = ['a.pdf', 'a.docx'].map((name) => ({ uri: 'copy', name, type: '', size: 3 }));
  expect((await getFilesFromPath(picked)).map(({ type }) => type)).toEqual(['application/pdf', '']);
});

test('opens one save dialog at a time, and the next one even after a failure', async () => {
  const failures: ((error: Error) => void)[] = [];
  const save = jest
    .spyOn(files, 'save')
    .mockImplementation(() => new Promise((_, fail) => failures.push(fail)));
  const asked = async () => {
    await new Promise((resolve) => setTimeout(resolve));
    return save.mock.calls.map(([, copy]) => copy);
  };
  const note = { fileName: 'note.txt', mimeType: 'text/txt' };

  saveAttachment({ data: 'AAAA', fileName: 'note', type: 'text/plain' });
  saveAttachment({ data: 'AAAA', fileName: 'logs.zip', type: 'application/zip' });
  expect(await asked()).toEqual([note]);
  failures[0]?.(new Error('The disk is full'));
  expect(await asked()).toEqual([note, { fileName: 'logs.zip', mimeType: 'application/zip' }]);
});
