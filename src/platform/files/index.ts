import { errorCodes, isErrorWithCode, saveDocuments } from '@react-native-documents/picker';
import { Directory, File, Paths } from 'expo-file-system';
import type { Files } from './types';

export const files: Files = {
  cachesFolder: Paths.cache.uri,
  documentsFolder: Paths.document.uri,
  // `encodeURIComponent`, because expo-file-system 57 leaves brackets as they are and then rejects the URI.
  at: (folder, name) => new File(`${folder}/${encodeURIComponent(name)}`).uri,
  exists: (uri) => Paths.info(uri).exists,
  write: (uri, content, isBase64) => new File(uri).write(content, { encoding: isBase64 ? 'base64' : 'utf8' }),
  makeFolder: (folder) => new Directory(folder).create({ intermediates: true, idempotent: true }),
  rename: (uri, name) => new File(uri).rename(name),
  read: async (uri) => new File(uri).base64(),
  isCopy: async (uri, other) => {
    const [content, otherContent] = [uri, other].map((address) => new File(address).md5);
    return !!content && content === otherContent;
  },
  list: (folder) => new Directory(folder).list().map(({ uri }) => uri),
  size: (folder) => {
    const directory = new Directory(folder);
    return directory.exists ? (directory.size ?? 0) : 0;
  },
  remove: (uri) => {
    const { exists, isDirectory } = Paths.info(uri);
    if (exists) (isDirectory ? new Directory(uri) : new File(uri)).delete();
  },
  save: async (uri, copy) => {
    try {
      const [{ error }] = await saveDocuments({ sourceUris: [uri], copy: true, ...copy });
      if (error) throw new Error(error);
      return true;
    } catch (error) {
      if (isErrorWithCode(error) && error.code === errorCodes.OPERATION_CANCELED) return false;
      throw error;
    }
  },
};
