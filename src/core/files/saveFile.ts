import { processError } from '@/core/notices/processError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n/translate';
import { files } from '@/platform/files';
import { ALLOWED_MIME_TYPES } from './fileContent';

/** Returns `base` or, if such a file exists, its first free variant: "report(1)", then "report(2)". */
export async function getNewFileName(base: string, extension?: string): Promise<string> {
  const withExtension = (name: string) => (extension ? `${name}.${extension}` : name);
  let name = base;
  while (files.exists(withExtension(name))) {
    const [, plain = name, number = '0'] = /^(.*)\((\d+)\)$/s.exec(name) ?? [];
    name = `${plain}(${Number(number) + 1})`;
  }
  return name;
}

/** Returns a path in the same folder at which no file exists. Without `mimeType`, returns `path` unchanged. */
export async function updateAndroidFilename(path: string, mimeType?: string): Promise<string> {
  if (!mimeType || !files.exists(path)) return path;
  const extension = ALLOWED_MIME_TYPES[mimeType];
  if (!extension || !path.endsWith(`.${extension}`)) return getNewFileName(path);
  return `${await getNewFileName(path.slice(0, -extension.length - 1), extension)}.${extension}`;
}

interface SaveRequest {
  data: string;
  mimeType?: string;
  fileName?: string;
  /** File extensions by MIME type. */
  allowedMimeTypes?: Readonly<Partial<Record<string, string>>>;
  isBase64?: boolean;
}

interface CopyRequest {
  filePath: string;
  mimeType?: string;
  fileName: string;
}

/** Returns `undefined` if there is no file name and the MIME type is not an allowed one. */
function nameFor({ mimeType = '', fileName, allowedMimeTypes = ALLOWED_MIME_TYPES }: SaveRequest) {
  const [plainType = ''] = mimeType.split(';');
  const extension = allowedMimeTypes[plainType.trim()];
  if (!fileName) return extension && `downloaded-file-${Date.now()}.${extension}`;
  const safeName = fileName.replace(/[\\/#?%*:|"<>]/g, '_');
  const complete = !extension || safeName.toLowerCase().endsWith(`.${extension.toLowerCase()}`);
  return complete ? safeName : `${safeName}.${extension}`;
}

/** Lets the user choose where to save the file, and deletes the copy at `filePath` afterwards. */
export async function copyDocumentsToSelectedDestination({ filePath, mimeType = '', fileName }: CopyRequest) {
  try {
    const isSaved = await files.save(filePath, { fileName, mimeType });
    if (isSaved) {
      showToastMessage({ type: 'success', title: translate('common:commonToastMessages.fileDownloaded') });
    }
  } catch (error) {
    processError(error);
  } finally {
    files.remove(filePath);
  }
}

/** Resolves when the user has saved the file or closed the system's dialog. Shows success and failure in a toast. */
export async function saveFile(request: SaveRequest): Promise<void> {
  const { data, mimeType, isBase64 } = request;
  try {
    const fileName = nameFor(request);
    if (!fileName) {
      showToastMessage({
        type: 'error',
        title: translate('common:commonToastMessages.unsupportedFileFormat'),
      });
      return;
    }
    // A file name can have 255 bytes, and a character can take four of them.
    const copyName = [...fileName].slice(-60).join('');
    const filePath = await updateAndroidFilename(files.at(files.cachesFolder, copyName), mimeType);
    files.write(filePath, data, isBase64);
    await copyDocumentsToSelectedDestination({ filePath, mimeType, fileName });
  } catch (error) {
    processError(error);
  }
}

/** `data` can also be a data URL. */
export const saveBase64File = ({ data, ...request }: Omit<SaveRequest, 'isBase64'>) =>
  saveFile({ ...request, data: data.slice(data.indexOf(',') + 1), isBase64: true });
