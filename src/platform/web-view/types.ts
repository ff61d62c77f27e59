import type { ReactNode } from 'react';

/** An address, or a page of our own, which counts as one of the host of its base address. */
export type WebPage = { uri: string } | { html: string; baseUrl: string };

export interface WebViewProps {
  page: WebPage;
  onLoadStart?: () => void;
  /** Not called when the page could not be loaded. */
  onLoad?: () => void;
  onError?: () => void;
  /** The page asks for a window of its own, which it does not get. */
  onOpenWindow?: (url: string) => void;
}

/** Shows a page of the web in the midst of a screen. It reaches neither the app's files nor what the app has stored. */
export interface WebView {
  View(props: WebViewProps): ReactNode;
}
