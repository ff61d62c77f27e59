/** How files of these types begin in base64. */
const SIGNATURES: [start: string, mimeType: string][] = [
  ['JVBERi0', 'application/pdf'],
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
];

/** Takes base64 with or without the prefix of a data URL. */
export function detectMimeType(text: string): string | undefined {
  const content = text.startsWith('data:') ? text.slice(text.indexOf(',') + 1) : text;
  return SIGNATURES.find(([start]) => content.startsWith(start))?.[1];
}
