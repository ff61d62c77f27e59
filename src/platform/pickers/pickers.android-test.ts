import { keepLocalCopy, pick } from '@react-native-documents/picker';
import { Directory, File, Paths } from 'expo-file-system';
import { launchCameraAsync } from 'expo-image-picker';
import { AppState, PermissionsAndroid } from 'react-native';
import { pickers } from '.';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'own-name' }));
jest.mock('@react-native-documents/picker', () => ({ pick: jest.fn(), keepLocalCopy: jest.fn() }));
jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn() }));
const mockScan = jest.fn();
jest.mock('react-native-document-scanner-plugin', () => ({
  default: { scanDocument: mockScan },
  ResponseType: {},
}));

const afterOpening = (end: () => Promise<object>) => () => {
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('background');
  return end();
};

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

afterEach(pickers.discardAll);

it.each([
  ['is missing', () => Promise.reject(new Error('No scanner')), 'camera'],
  ['does not open', async () => ({ status: 'cancel' }), 'camera'],
  ['is closed', afterOpening(async () => ({ status: 'cancel' })), null],
  ['fails', afterOpening(() => Promise.reject(new Error('Broken'))), 'Broken'],
])('takes a page with the camera only if there is no scanner: the scanner %s', async (_, scan, outcome) => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  mockScan.mockImplementation(scan);
  const uri = cache('ImagePicker', 'photo.jpeg');
  jest
    .mocked(launchCameraAsync)
    .mockResolvedValue({ canceled: false, assets: [{ uri, width: 1, height: 1 }] });
  const page = await pickers.scan().catch(({ message }) => message);
  if (outcome === 'camera') expect(page).toMatchObject({ name: 'Doc.png', type: 'image/png', size: 8 });
  else expect(page).toBe(outcome);
});
