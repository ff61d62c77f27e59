import type { ReactNode } from 'react';

export interface PdfPageProps {
  /** A picked file, or a data URL in base64. */
  uri: string;
  width: number;
  height: number;
  /** Stands in the place of a page that cannot be drawn. */
  fallback: ReactNode;
}
