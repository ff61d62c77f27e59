/** The files that can be saved without a name of their own, with their endings. Some keys are short forms of ours. */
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
