import type { PdfPageProps } from './types';

/** By the browser's own viewer, where it has one. */
export function PdfPage({ uri, width, height, fallback }: PdfPageProps) {
  if (!navigator.pdfViewerEnabled) return fallback;
  return (
    <embed
      key={uri}
      type="application/pdf"
      src={`${uri}#page=1&toolbar=0&view=FitH`}
      style={{ width, height, pointerEvents: 'none' }}
    />
  );
}
