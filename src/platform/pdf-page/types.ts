import type { ReactNode } from 'react';

export interface PdfPageProps {
  /** The URI of a picked file, or a data URL in base64. */
  uri: string;
  width: number;
  height: number;
  /** Shown instead of a page that is not ready or cannot be rendered. */
  fallback: ReactNode;
}
