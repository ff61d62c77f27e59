import { requireOptionalNativeModule } from 'expo';
import { Directory, File, Paths } from 'expo-file-system';
import type { AppPackage } from './types';

/** The app's own native module. It reads the package from disk, so the package's size does not matter. */
const installer = requireOptionalNativeModule<{
  checksum(uri: string): Promise<string>;
  install(uri: string): Promise<void>;
}>('ApkInstaller');

function ready() {
  if (!installer) throw new Error('This build cannot install packages');
  return installer;
}

export const appPackage: AppPackage = {
  download: async (url, onProgress) => {
    const folder = new Directory(Paths.cache, 'apk_updates');
    folder.create({ idempotent: true, intermediates: true });
    const file = new File(folder, 'update.apk');
    if (file.exists) file.delete();
    await File.downloadFileAsync(url, file, {
      // `totalBytes` is -1 when the server sends no length.
      onProgress: ({ bytesWritten, totalBytes }) =>
        onProgress(totalBytes > 0 ? bytesWritten / totalBytes : 0),
    });
    return file.uri;
  },
  checksum: async (uri) => ready().checksum(uri),
  install: async (uri) => ready().install(uri),
};
