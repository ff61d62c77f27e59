import type { MFileRef } from '@/api';
import { toFileRef } from '@/core/files/pickedFiles';
import { saveBase64File } from '@/core/files/saveFile';
import type { PickedFile } from '@/platform/pickers/types';

export type FileToUpload = PickedFile;

const KB = 1024;

/** The total size of a new ticket's attachments must be below this number of bytes. */
export const MAX_TICKET_FILES_TOTAL_SIZE = 20 * KB * KB;

const PDF = 'application/pdf';
const DOCX = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';
const XLSX = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
const TEXT = 'text/plain';

export const TICKET_DOCUMENT_TYPES = [PDF, XLSX, DOCX, 'image/*', TEXT];

/** The short MIME types from which `saveBase64File` derives the file extension. */
const TICKET_SAVE_MIME_TYPES = new Map([
  [DOCX, 'application/docx'],
  [TEXT, 'text/txt'],
  [XLSX, 'application/xlsx'],
]);

export const isPicture = (type: string | undefined) => Boolean(type?.includes('image/'));

export function getDataSizeString(bytes: number): string {
  if (bytes < KB) return `${bytes}b`;
  return bytes > KB * KB ? `${(bytes / KB / KB).toFixed(2)}mb` : `${(bytes / KB).toFixed(2)}kb`;
}

/** Returns the number of bytes that a base64 string represents. */
export function decodedSize(data: string): number {
  const padding = data.endsWith('==') ? 2 : Number(data.endsWith('='));
  return Math.floor(((data.length - padding) * 3) / 4);
}

const getFileFromPath = ({ uri, name, type }: FileToUpload) =>
  toFileRef({ uri, name, type: type || (name.endsWith('.pdf') ? PDF : '') });

/** Rejects if one of the files cannot be read, because a message must not be sent without its attachments. */
export const getFilesFromPath = (files: readonly FileToUpload[]) => Promise.all(files.map(getFileFromPath));

let lastSave = Promise.resolve();

/**
 * @react-native-documents/picker 12.1 refuses to save a file while another one is being saved, so the attachments of
 * all comments are saved one after the other.
 */
export function saveAttachment({ data, fileName, type }: MFileRef): Promise<void> {
  const save = () => saveBase64File({ data, fileName, mimeType: TICKET_SAVE_MIME_TYPES.get(type) ?? type });
  lastSave = lastSave.then(save, save);
  return lastSave;
}
