/**
 * The types of files that can be saved without a file name, with their extensions. Some keys are short forms that
 * only this app uses.
 */
export const ALLOWED_MIME_TYPES: Readonly<Partial<Record<string, string>>> = {
  'application/pdf': 'pdf',
  'image/png': 'png',
  'image/jpeg': 'jpg',
  'application/docx': 'docx',
  'text/txt': 'txt',
  'text/csv': 'csv',
  'application/xlsx': 'xlsx',
};

export const getAllowedMimeTypeWithExtension = (mimeType: string) => ({
  [mimeType]: ALLOWED_MIME_TYPES[mimeType],
});

/** The beginnings of base64 texts by which these file types are recognised. */
const SIGNATURES: [start: string, mimeType: string][] = [
  ['JVBERi0', 'application/pdf'],
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
];

/** Accepts base64 with or without the prefix of a data URL. */
export function detectMimeType(text: string): string | undefined {
  const content = text.startsWith('data:') ? text.slice(text.indexOf(',') + 1) : text;
  return SIGNATURES.find(([start]) => content.startsWith(start))?.[1];
}

const read = (blob: Blob, way: 'readAsDataURL' | 'readAsArrayBuffer') =>
  new Promise<FileReader['result']>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    reader[way](blob);
  });

/** Returns the blob's content as a data URL. */
export const blobToBase64 = async (blob: Blob) => String(await read(blob, 'readAsDataURL'));

export const getUint8ArrayFromBlob = async (blob: Blob) =>
  // `readAsArrayBuffer` always produces an `ArrayBuffer`.
  new Uint8Array((await read(blob, 'readAsArrayBuffer')) as ArrayBuffer);

const UNITS = ['Bytes', 'KiB', 'MiB', 'GiB', 'TiB', 'PiB', 'EiB', 'ZiB', 'YiB'];

export function formatBytes(bytes: number, decimals = 2): string {
  if (!(bytes > 0)) return '0 Bytes';
  const unit = Math.max(Math.floor(Math.log2(bytes) / 10), 0);
  return `${Number((bytes / 1024 ** unit).toFixed(Math.max(decimals, 0)))} ${UNITS[unit]}`;
}
