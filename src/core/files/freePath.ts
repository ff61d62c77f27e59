import { files } from '@/platform/files';
import { ALLOWED_MIME_TYPES } from './allowedMimeTypes';

/** The first numbered variant that no file has: "report(1)", then "report(2)". */
export async function getNewFileName(base: string, extension?: string): Promise<string> {
  const withExtension = (name: string) => (extension ? `${name}.${extension}` : name);
  let name = base;
  while (files.exists(withExtension(name))) {
    const [, plain = name, number = '0'] = /^(.*)\((\d+)\)$/s.exec(name) ?? [];
    name = `${plain}(${Number(number) + 1})`;
  }
  return name;
}

/** A path in the same folder that no file occupies. */
export async function updateAndroidFilename(path: string, mimeType?: string): Promise<string> {
  if (!mimeType || !files.exists(path)) return path;
  const extension = ALLOWED_MIME_TYPES[mimeType];
  if (!extension || !path.endsWith(`.${extension}`)) return getNewFileName(path);
  return `${await getNewFileName(path.slice(0, -extension.length - 1), extension)}.${extension}`;
}
