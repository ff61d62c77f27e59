/*
 * Checks saving through the simulated device, whose `saver` decides whether the save dialog saves
 * or is closed and whose `saved` lists the results. Each save is judged by three things: the saved
 * file, the notices shown and what is left in the caches folder. The last tests cover type
 * detection, sizes and reading blobs. `saved` keeps growing from test to test, so tests look at
 * its last entry or compare its length.
 */
import Toast from 'react-native-toast-message';
import { files } from '@/platform/files';
import { detectMimeType, formatBytes, getUint8ArrayFromBlob } from './fileContent';
import { saveBase64File, saveFile } from './saveFile';

const notices = () => jest.mocked(Toast.show).mock.calls.map(([notice]) => notice?.text1);

beforeEach(() => {
  // Resetting the spy also clears its calls, so `notices` returns only those of the current test.
  jest.spyOn(Toast, 'show').mockReset();
  globalThis.device.saver = 'saves';
});

// A missing extension is added from the type, while an existing one counts in upper case too.
// Characters that are not allowed in file names become underscores. A ZIP file passes because its
// name already has an extension.
it.each([
  [{ mimeType: 'text/csv', fileName: 'wallet-history.csv' }, 'wallet-history.csv'],
  [{ mimeType: 'application/pdf', fileName: 'Report' }, 'Report.pdf'],
  [{ mimeType: 'application/pdf', fileName: '../a:b?.PDF' }, '.._a_b_.PDF'],
  [{ mimeType: 'application/pdf;charset=utf-8' }, expect.stringMatching(/^downloaded-file-\d+\.pdf$/)],
  [{ mimeType: 'application/zip', fileName: 'all.zip' }, 'all.zip'],
])('saves %j as %s and deletes the temporary copy', async (file, fileName) => {
  await saveFile({ data: 'content', ...file });
  expect(globalThis.device.saved.at(-1)).toMatchObject({ fileName, content: 'content', isBase64: false });
  expect(notices()).toEqual(['File downloaded successfully']);
  expect(files.list(files.cachesFolder)).toEqual([]);
});

it('overwrites no cached file, and saves only the content of a data URL', async () => {
  // Both the plain name and its first numbered variant are taken, so the temporary copy needs yet
  // another name, while the dialog still offers "report.pdf".
  const taken = ['report.pdf', 'report(1).pdf'].map((name) => files.at(files.cachesFolder, name));
  for (const uri of taken) files.write(uri, 'other');
  await saveBase64File({
    data: 'data:application/pdf;base64,QUJD',
    mimeType: 'application/pdf',
    fileName: 'report',
  });
  expect(globalThis.device.saved.at(-1)).toMatchObject({
    fileName: 'report.pdf',
    content: 'QUJD',
    isBase64: true,
  });
  expect(files.list(files.cachesFolder)).toEqual(taken);
  // Later tests expect an empty caches folder.
  taken.forEach(files.remove);
});

it('shortens a long file name for the temporary copy, but not in the save dialog', async () => {
  const write = jest.spyOn(files, 'write');
  // The Thai letter takes three bytes in UTF-8, so this name has 204 characters but 604 bytes.
  // File systems commonly limit a name to 255 bytes, which is why the length is measured in bytes
  // below.
  const fileName = `${'ก'.repeat(200)}.pdf`;
  await saveFile({ data: 'content', fileName });
  const copyName = String(write.mock.lastCall?.[0]).split('/').at(-1);
  expect(new TextEncoder().encode(copyName).length).toBeLessThan(250);
  expect(globalThis.device.saved.at(-1)).toMatchObject({ fileName });
});

it('reports an unsupported file type, but shows nothing when the user closes the save dialog', async () => {
  const before = globalThis.device.saved.length;
  await saveFile({ data: 'content', mimeType: 'application/zip' });
  expect(notices()).toEqual(['File format is not supported']);
  globalThis.device.saver = 'closes';
  await saveFile({ data: 'content', fileName: 'a.txt' });
  // The one notice is still that of the unsupported type.
  expect(notices()).toHaveLength(1);
  expect(globalThis.device.saved).toHaveLength(before);
  expect(files.list(files.cachesFolder)).toEqual([]);
});

// A signature counts only at the start of the content, so the last text has no type although it
// contains two of them.
it.each([
  ['data:image/png;base64,iVBORw0KGgoAAA', 'image/png'],
  ['/9j/4AAQ', 'image/jpg'],
  ['AAAA/9j/JVBERi0', undefined],
])('detects the type of %s as %s', (text, mimeType) => {
  expect(detectMimeType(text)).toBe(mimeType);
});

// The unit is chosen before rounding: one byte less than 1 MiB is 1023.999 KiB, which is rounded
// to 1024 KiB and does not move up to MiB.
it.each([
  [0, 2, '0 Bytes'],
  [1000, 2, '1000 Bytes'],
  [1536, 2, '1.5 KiB'],
  [1536, 0, '2 KiB'],
  [1024 ** 2 - 1, 2, '1024 KiB'],
  [1024 ** 5, 2, '1 PiB'],
])('formats %i bytes with %i decimals as %s', (bytes, decimals, text) => {
  expect(formatBytes(bytes, decimals)).toBe(text);
});

it('reads a blob byte for byte', async () => {
  // 128 and 255 are not ASCII, so they would not survive being read as text.
  const bytes = [0, 128, 255];
  expect([...(await getUint8ArrayFromBlob(new Blob([new Uint8Array(bytes)])))]).toEqual(bytes);
});
