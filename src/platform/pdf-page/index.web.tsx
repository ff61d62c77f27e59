import type { PdfPageProps } from './types';

/**
 * The margins and bars of the browser's PDF viewer do not shrink with its frame, so the frame is rendered larger and
 * scaled down.
 */
const ZOOM = 8;

/** Uses the browser's own PDF viewer, if there is one. */
export function PdfPage({ uri, width, height, fallback }: PdfPageProps) {
  if (!navigator.pdfViewerEnabled) return fallback;
  return (
    <embed
      key={uri}
      type="application/pdf"
      src={`${uri}#page=1&toolbar=0&view=Fit`}
      style={{
        flex: 'none',
        width: width * ZOOM,
        height: height * ZOOM,
        scale: `${1 / ZOOM}`,
        pointerEvents: 'none',
      }}
    />
  );
}
