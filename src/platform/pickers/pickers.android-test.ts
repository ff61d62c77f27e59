import { keepLocalCopy, pick } from '@react-native-documents/picker';
import { Directory, File, Paths } from 'expo-file-system';
import { AppState, PermissionsAndroid } from 'react-native';
import { pickers } from '.';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'own-name' }));
jest.mock('@react-native-documents/picker', () => ({ pick: jest.fn(), keepLocalCopy: jest.fn() }));
const mockScan = jest.fn();
jest.mock('react-native-document-scanner-plugin', () => ({
  default: { scanDocument: mockScan },
  ResponseType: {},
}));

function cache(folder: string, name: string) {
  new Directory(Paths.cache, folder).create({ idempotent: true });
  const file = new File(Paths.cache, folder, name);
  file.write('passport');
  return file.uri;
}

const everything = (folder = Paths.cache): string[] =>
  folder.list().flatMap((entry) => (entry instanceof Directory ? everything(entry) : entry.name));

it('never names a copy as another app wants, and deletes the copies that the libraries have made', async () => {
  const chosen = { uri: 'content://other.app/1', name: '../../files/mmkv', type: null, size: null };
  // The library's types have many more members, which the app does not read.
  jest.mocked(pick).mockResolvedValue([chosen] as never);
  jest
    .mocked(keepLocalCopy)
    .mockImplementation(async ({ files: [{ uri, fileName }] }) => [
      { status: 'success', sourceUri: uri, localUri: cache('random', fileName) },
    ]);

  const file = await pickers.document(['application/pdf']);
  expect(file).toMatchObject({ name: chosen.name, type: '', size: 8 });
  expect(everything()).toEqual(['own-name']);
  if (file) pickers.discard(file);
  expect(everything()).toEqual([]);

  // Copies that were left behind when the app ended in the middle of picking.
  await keepLocalCopy(jest.mocked(keepLocalCopy).mock.calls[0]?.[0] as never);
  cache('ImagePicker', 'photo.jpeg');
  pickers.discard({ uri: cache('other', 'kept') });
  pickers.discardAll();
  expect(everything()).toEqual(['kept']);
});

it('takes a scan without a page for a closed scanner only if the scanner has covered the app', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  mockScan.mockResolvedValue({ status: 'cancel' });
  await expect(pickers.scan()).rejects.toThrow('The scanner did not open');

  mockScan.mockImplementation(async () => {
    jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('background');
    return { status: 'cancel' };
  });
  expect(await pickers.scan()).toBeNull();
});
