import type { PdfPageProps } from './types';

/** The viewer's margins and bars do not shrink with its frame, so it gets a large one that is scaled down. */
const ZOOM = 8;

/** By the browser's own viewer, where it has one. */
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
