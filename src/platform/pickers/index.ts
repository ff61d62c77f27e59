import { errorCodes, isErrorWithCode, keepLocalCopy, pick } from '@react-native-documents/picker';
import { requireOptionalNativeModule } from 'expo';
import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import type { ImageManipulator } from 'expo-image-manipulator';
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { appState } from '../app-state';
import { files } from '../files';
import { askPermission, inTurn } from '../permissions';
import { withTimeout } from '../withTimeout';
import { CameraRefusedError, type PickedFile, type Pickers, SCANNED_PAGE } from './types';

const OWN_FOLDER = 'picked';
/**
 * The cache folders in which expo-image-picker 57 and react-native-document-scanner-plugin 2.0 leave their own
 * copies.
 */
const PHOTO_FOLDER = 'ImagePicker';
const SCANNER_FOLDER = 'mlkit_docscan_ui_client';
/** The cache folder in which expo-image-manipulator 57 saves photos. One stays there if the app ends meanwhile. */
const CONVERTER_FOLDER = 'ImageManipulator';
/** @react-native-documents/picker 12.1 creates a new folder for each copy. This file name identifies such folders. */
const DOCUMENT_COPY = 'picked-document';
/**
 * Copying a file from a cloud drive downloads it, which may never end. 20 MB, the most that a ticket takes, need almost
 * three minutes at 1 Mbit/s.
 */
const DOWNLOAD_TIMEOUT_MS = 180_000;
const SCAN_QUALITY = 75;

/** react-native-webview 13.16 keeps photos for a page's file field in a folder that JavaScript cannot reach. */
const webPages = requireOptionalNativeModule<{ discardCaptured(): void }>('WebPages');

/**
 * The update service may deliver this bundle to an installed app that is older than this library. An import of the
 * library would then end the app, even inside `try`.
 */
const converter = requireOptionalNativeModule<typeof ImageManipulator>('ExpoImageManipulator');

/** Some screens refuse larger photos. */
const LARGE_BYTES = 5 * 1024 * 1024;
/** A photo of 200 megapixels would take more than a gigabyte of memory, and Android could end the app. */
const HUGE_BYTES = 30 * 1024 * 1024;
/** As many as most cameras take by default. */
const MOST_PIXELS = 12_600_000;
const END_OF_JPEG = 0xd9;

const cached = (folder: string) => new Directory(Paths.cache, folder);

/** A new file for a user's document, in the folder that `discardAll` removes. */
export function newCopy(): File {
  cached(OWN_FOLDER).create({ idempotent: true });
  return new File(cached(OWN_FOLDER), randomUUID());
}

/** Moves a copy that a library made into our own folder. */
async function takeOver(uri: string) {
  const copy = newCopy();
  await new File(uri).move(copy);
  return { uri: copy.uri, size: copy.size };
}

/**
 * Converts a large photo, and one in the format HEIC, which most browsers cannot show, into a JPEG of some 3 MB. A photo
 * that the phone cannot convert stays as it is.
 */
async function asUsualPhoto(file: PickedFile): Promise<PickedFile> {
  const isLarge = file.size > LARGE_BYTES && /^image\/(?!gif)/.test(file.type);
  if (!converter || file.size > HUGE_BYTES || !(isLarge || /^image\/hei[cf]/.test(file.type))) return file;
  try {
    const context = converter.manipulate(file.uri);
    let photo = await context.renderAsync();
    const scale = Math.sqrt(MOST_PIXELS / (photo.width * photo.height));
    if (scale < 1) {
      const width = Math.floor(scale * photo.width);
      // A decoded photo takes some hundred megabytes, which would otherwise stay until the next garbage collection.
      photo.release();
      photo = await context.resize({ width }).renderAsync();
    }
    const { uri } = await photo.saveAsync({ compress: 0.8 });
    photo.release();
    context.release();
    const copy = await takeOver(uri);
    // expo-image-manipulator 57 also resolves if there was only room for a part of the photo.
    if ((await new File(copy.uri).bytes()).at(-1) !== END_OF_JPEG) {
      files.remove(copy.uri);
      return file;
    }
    files.remove(file.uri);
    return { ...copy, name: `${file.name.replace(/\.\w+$/, '')}.jpg`, type: 'image/jpeg' };
  } catch {
    return file;
  }
}

async function photoOf({ assets }: ImagePickerResult): Promise<PickedFile | null> {
  const [photo] = assets ?? [];
  if (!photo) return null;
  const name = photo.fileName || Paths.basename(photo.uri);
  return asUsualPhoto({ ...(await takeOver(photo.uri)), name, type: photo.mimeType ?? '' });
}

/** expo-image-picker 57 requests its permissions itself, even if they are granted. */
const takePhoto = (quality = 1) =>
  inTurn(() => launchCameraAsync({ mediaTypes: 'images', quality })).then(photoOf);

async function askForCamera() {
  const answer = await askPermission('android.permission.CAMERA');
  if (answer !== 'granted') throw new CameraRefusedError('The camera was refused');
}

async function chooseDocument(types: readonly string[]) {
  try {
    return (await pick({ type: [...types] }))[0];
  } catch (error) {
    if (isErrorWithCode(error) && error.code === errorCodes.OPERATION_CANCELED) return null;
    throw error;
  }
}

// Gallery and scanner also open in turn. expo-image-picker 57 and react-native-document-scanner-plugin 2.0 keep only the
// callback of their last call. If users press a second button before the first picker opens, its pick would never end.
export const pickers: Pickers = {
  photo: () => inTurn(() => launchImageLibraryAsync({ mediaTypes: 'images' })).then(photoOf),
  camera: async () => {
    await askForCamera();
    return takePhoto();
  },
  scan: async () => {
    await askForCamera();
    // react-native-document-scanner-plugin 2.0 looks up its native module on import, so it is imported only here.
    const library: typeof import('react-native-document-scanner-plugin') = require('react-native-document-scanner-plugin');
    let hasOpened = false;
    const scan = inTurn(() => {
      const stop = appState.listen((state) => {
        hasOpened ||= state === 'background';
      });
      const options = {
        maxNumDocuments: 1,
        croppedImageQuality: SCAN_QUALITY,
        // react-native-document-scanner-plugin 2.0 applies the quality only to base64 results.
        responseType: library.ResponseType.Base64,
      };
      return library.default.scanDocument(options).finally(stop);
    });
    const { scannedImages } = await scan.catch((error): Awaited<typeof scan> => {
      if (hasOpened) throw error;
      return {};
    });
    // Phones without Google's services have no scanner, which is reported as an error or as a scanner that was closed
    // (`plugins/withOwnActivity.ts`). Their users could not verify themselves without the camera.
    if (!hasOpened) {
      const photo = await takePhoto(SCAN_QUALITY / 100);
      return photo && { ...photo, ...SCANNED_PAGE };
    }
    files.remove(cached(SCANNER_FOLDER).uri);
    const page = scannedImages?.at(-1);
    if (!page) return null;
    const copy = newCopy();
    // react-native-document-scanner-plugin 2.0 puts line breaks into its base64.
    files.write(copy.uri, page.replace(/\s/g, ''), true);
    return { ...SCANNED_PAGE, uri: copy.uri, size: copy.size };
  },
  document: async (types) => {
    const chosen = await chooseDocument(types);
    if (!chosen) return null;
    const told = { name: chosen.name || 'file', type: chosen.type ?? '' };
    const copying = keepLocalCopy({
      files: [{ uri: chosen.uri, fileName: DOCUMENT_COPY }],
      destination: 'cachesDirectory',
    });
    const [copy] = await withTimeout(DOWNLOAD_TIMEOUT_MS, copying, 'The file does not arrive');
    // The original may still be readable. If it is not, the user gets an error with the file's name.
    if (copy.status !== 'success') return { ...told, uri: chosen.uri, size: chosen.size ?? 0 };
    const own = await takeOver(copy.localUri);
    files.remove(new File(copy.localUri).parentDirectory.uri);
    return asUsualPhoto({ ...told, ...own });
  },
  discard: ({ uri }) => {
    if (uri.startsWith(cached(OWN_FOLDER).uri)) files.remove(uri);
  },
  discardAll: () => {
    for (const folder of [OWN_FOLDER, PHOTO_FOLDER, SCANNER_FOLDER, CONVERTER_FOLDER])
      files.remove(cached(folder).uri);
    for (const entry of Paths.cache.list()) {
      if (entry instanceof Directory && new File(entry, DOCUMENT_COPY).exists) entry.delete();
    }
    webPages?.discardCaptured();
  },
};
