import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

export const OWN_FOLDER = 'picked';

export const cached = (folder: string) => new Directory(Paths.cache, folder);

/** A place for a person's document, in the folder that is swept. */
export function newCopy(): File {
  cached(OWN_FOLDER).create({ idempotent: true });
  return new File(cached(OWN_FOLDER), randomUUID());
}
