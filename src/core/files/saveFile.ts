import { processError } from '@/core/notices/processError';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { translate } from '@/i18n/translate';
import { files } from '@/platform/files';
import { ALLOWED_MIME_TYPES } from './fileContent';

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

interface SaveRequest {
  data: string;
  mimeType?: string;
  fileName?: string;
  /** File endings by MIME type. */
  allowedMimeTypes?: Readonly<Partial<Record<string, string>>>;
  isBase64?: boolean;
}

interface CopyRequest {
  filePath: string;
  mimeType?: string;
  fileName: string;
}

/** Nothing when neither the name nor the type says what the file is. */
function nameFor({ mimeType = '', fileName, allowedMimeTypes = ALLOWED_MIME_TYPES }: SaveRequest) {
  const [plainType = ''] = mimeType.split(';');
  const extension = allowedMimeTypes[plainType.trim()];
  if (!fileName) return extension && `downloaded-file-${Date.now()}.${extension}`;
  const safeName = fileName.replace(/[\\/#?%*:|"<>]/g, '_');
  const complete = !extension || safeName.toLowerCase().endsWith(`.${extension.toLowerCase()}`);
  return complete ? safeName : `${safeName}.${extension}`;
}

/** Lets the person choose where the file goes, and takes it out of the caches afterwards. */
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

/** Settles when the person has saved the file or closed the question; says itself how it went. */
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
    // A folder takes names of 255 bytes, and a character may have four of them.
    const copyName = [...fileName].slice(-60).join('');
    const filePath = await updateAndroidFilename(files.at(files.cachesFolder, copyName), mimeType);
    files.write(filePath, data, isBase64);
    await copyDocumentsToSelectedDestination({ filePath, mimeType, fileName });
  } catch (error) {
    processError(error);
  }
}

/** Takes a data URL too. */
export const saveBase64File = ({ data, ...request }: Omit<SaveRequest, 'isBase64'>) =>
  saveFile({ ...request, data: data.slice(data.indexOf(',') + 1), isBase64: true });
