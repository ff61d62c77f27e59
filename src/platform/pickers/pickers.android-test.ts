import { keepLocalCopy, pick } from '@react-native-documents/picker';
import { Directory, File, Paths } from 'expo-file-system';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { AppState, PermissionsAndroid } from 'react-native';
import { pickers } from '.';

const mockManipulate = jest.fn();
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    manipulate: (uri: string) => mockManipulate(uri),
    discardCaptured: () => {},
  }),
}));
let mockCopies = 0;
jest.mock('expo-crypto', () => ({
  randomUUID: () => `own-name-${mockCopies++}`,
}));
jest.mock('@react-native-documents/picker', () => ({ pick: jest.fn(), keepLocalCopy: jest.fn() }));
jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn(), launchImageLibraryAsync: jest.fn() }));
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
  expect(everything()).toEqual(['own-name-0']);
  if (file) pickers.discard(file);
  expect(everything()).toEqual([]);

  // Copies that were left behind when the app ended in the middle of picking.
  await keepLocalCopy(jest.mocked(keepLocalCopy).mock.calls[0]?.[0] as never);
  cache('ImagePicker', 'photo.jpeg');
  cache('ImageManipulator', 'photo.jpg');
  pickers.discard({ uri: cache('other', 'kept') });
  pickers.discardAll();
  expect(everything()).toEqual(['kept']);
});

it('gives up a document whose download never ends', async () => {
  jest.useFakeTimers();
  jest.mocked(keepLocalCopy).mockReturnValueOnce(new Promise(() => {}));
  const picking = expect(pickers.document(['image/*'])).rejects.toThrow('does not arrive');
  await jest.runAllTimersAsync();
  await picking;
  jest.useRealTimers();
});

afterEach(pickers.discardAll);

const MB = 1024 * 1024;

it.each([
  ['IMG_1.HEIC', 'image/heic', 2 * MB, 'IMG_1.jpg', 'image/jpeg'],
  ['12 MP.jpeg', 'image/jpeg', 5 * MB + 1, '12 MP.jpg', 'image/jpeg'],
  ['small.png', 'image/png', 5 * MB, 'small.png', 'image/png'],
  ['film.gif', 'image/gif', 6 * MB, 'film.gif', 'image/gif'],
  ['200 MP.jpg', 'image/jpeg', 31 * MB, '200 MP.jpg', 'image/jpeg'],
  ['unreadable.heic', 'image/heic', 8, 'unreadable.heic', 'image/heic'],
  ['no room.heic', 'image/heic', 8, 'no room.heic', 'image/heic'],
])('hands over %s (%s, %d bytes) as %s', async (fileName, mimeType, bytes, name, type) => {
  const uri = cache('ImagePicker', 'photo');
  new File(uri).write(new Uint8Array(bytes));
  const resize = jest.fn().mockReturnThis();
  // Behaves like the Kotlin half of expo-image-manipulator 57.
  mockManipulate.mockReturnValue({
    resize,
    release: () => {},
    renderAsync: async () => {
      if (fileName.startsWith('unreadable')) throw new Error('Loading bitmap failed');
      const saveAsync = async () => {
        const saved = cache('ImageManipulator', 'photo.jpg');
        new File(saved).write(new Uint8Array(fileName.startsWith('no room') ? [0xff, 0xd8] : [0xff, 0xd9]));
        return { uri: saved };
      };
      return { width: 8000, height: 6000, release: () => {}, saveAsync };
    },
  });
  const assets = [{ uri, fileName, mimeType, width: 1, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  const photo = await pickers.photo();
  expect(photo).toMatchObject({ name, type, size: name === fileName ? bytes : 2 });
  if (name !== fileName) expect(resize).toHaveBeenCalledWith({ width: 4098 });
  // The file that the first test has kept, and the photo.
  expect(everything()).toEqual(['kept', Paths.basename(photo?.uri ?? '')]);
});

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

it.each([
  ['gallery', () => pickers.photo(), jest.mocked(launchImageLibraryAsync), { canceled: true, assets: null }],
  ['scanner', () => pickers.scan(), mockScan, { status: 'cancel' }],
])('ends both picks if the %s is requested again before it opens', async (_, request, library, closed) => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  // Like the libraries, this one keeps only the callback of the last call.
  let close = (_result: never) => {};
  library.mockImplementation(
    afterOpening(
      () =>
        new Promise((resolve) => {
          close = resolve;
        }),
    ) as never,
  );
  const ended = jest.fn();
  for (const pick of [request(), request()]) pick.then(ended);
  for (let count = 0; count < 2; count++) {
    await new Promise(setImmediate);
    close(closed as never);
  }
  await new Promise(setImmediate);
  expect(ended.mock.calls).toEqual([[null], [null]]);
});
