import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { Files } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The files that were passed to the system's save dialog, the newest last. */
    readonly saved: { fileName: string; mimeType: string; content: string; isBase64: boolean }[];
    /** What the user does in the save dialog. */
    saver: 'saves' | 'closes';
    /** The URIs of the app's own files. */
    readonly files: string[];
  }
}

const saved: VirtualDevice['saved'][number][] = [];

/** The app's files by URI. A web page has no file system, so they last only as long as the page. */
const contents = new Map<string, { content: string; isBase64: boolean }>();
extendDevice({
  saved,
  saver: 'saves',
  get files() {
    return [...contents.keys()];
  },
});

const within = (folder: string) => [...contents.keys()].filter((uri) => uri.startsWith(`${folder}/`));

const base64Of = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(';base64,')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

export const files: Files = {
  cachesFolder: 'page:/caches',
  documentsFolder: 'page:/documents',
  at: (folder, name) => `${folder}/${name}`,
  exists: (uri) => contents.has(uri) || within(uri).length > 0,
  write: (uri, content, isBase64 = false) => {
    contents.set(uri, { content, isBase64 });
  },
  makeFolder: () => {},
  rename: (uri, name) => {
    const file = contents.get(uri);
    if (!file) throw new Error('There is no such file');
    contents.delete(uri);
    contents.set(uri.replace(/[^/]*$/, name), file);
  },
  read: async (uri) => {
    // The browser keeps a picked file itself, under a `blob:` URL.
    if (uri.startsWith('blob:')) return base64Of(await (await fetch(uri)).blob());
    const file = contents.get(uri);
    if (!file) throw new Error('There is no such file');
    return file.isBase64 ? file.content : base64Of(new Blob([file.content]));
  },
  isCopy: async (uri, other) => {
    const [content, otherContent] = await Promise.all([uri, other].map(files.read)).catch(() => []);
    return content !== undefined && content === otherContent;
  },
  list: (folder) => [
    ...new Set(within(folder).map((uri) => `${folder}/${uri.slice(folder.length + 1).split('/')[0]}`)),
  ],
  size: (folder) =>
    within(folder).reduce((total, uri) => {
      const { content = '', isBase64 } = contents.get(uri) ?? {};
      return total + (isBase64 ? atob(content).length : new TextEncoder().encode(content).length);
    }, 0),
  remove: (uri) => {
    for (const gone of [uri, ...within(uri)]) contents.delete(gone);
  },
  save: async (uri, { fileName, mimeType }) => {
    const file = contents.get(uri);
    if (!file) throw new Error('There is no such file');
    if (globalThis.device.saver === 'closes') return false;
    saved.push({ fileName, mimeType, ...file });
    const link = document.createElement('a');
    link.href = file.isBase64
      ? `data:${mimeType};base64,${file.content}`
      : `data:${mimeType},${encodeURIComponent(file.content)}`;
    link.download = fileName;
    link.target = '_blank';
    link.click();
    return true;
  },
};
