import { requireOptionalNativeModule } from 'expo';
import { File } from 'expo-file-system';
import { appPackage } from '.';

jest.mock('expo', () => {
  const modules = { ApkInstaller: { install: jest.fn() } };
  return { requireOptionalNativeModule: (name: keyof typeof modules) => modules[name] };
});

jest.mock('expo-file-system', () => {
  class File {
    static downloadFileAsync = jest.fn();
    exists = true;
    uri: string;
    delete = jest.fn(() => {
      this.exists = false;
    });
    constructor(folder: { uri: string }, name: string) {
      this.uri = `${folder.uri}/${name}`;
    }
  }
  class Directory {
    create = jest.fn();
    uri: string;
    constructor(parent: { uri: string }, name: string) {
      this.uri = `${parent.uri}/${name}`;
    }
  }
  return { File, Directory, Paths: { cache: { uri: 'file:///caches' } } };
});

it('replaces the previous package, and passes the new one to the installer', async () => {
  const seen: number[] = [];
  jest.mocked(File.downloadFileAsync).mockImplementation(async (_, target, options) => {
    expect(target.exists).toBe(false);
    options?.onProgress?.({ bytesWritten: 10, totalBytes: -1 });
    options?.onProgress?.({ bytesWritten: 10, totalBytes: 40 });
    return target as File;
  });
  const uri = await appPackage.download('https://updates.example/app.apk', (progress) => seen.push(progress));
  expect(seen).toEqual([0, 0.25]);

  await appPackage.install(uri);
  const installer = requireOptionalNativeModule<{ install(uri: string): Promise<void> }>('ApkInstaller');
  expect(installer?.install).toHaveBeenCalledWith('file:///caches/apk_updates/update.apk');
});
