import type { ReactNode } from 'react';

/** An address, or a page of our own, which counts as one of the host of its base address. */
export type WebPage = { uri: string } | { html: string; baseUrl: string };

export interface WebViewProps {
  page: WebPage;
  /** Once for each page that is given, not for the ways that the page goes by itself. */
  onLoadStart?: () => void;
  /** Not called when the page could not be loaded. */
  onLoad?: () => void;
  onError?: () => void;
  /** The server has answered with an error status. Its answer is shown, and counts as loaded. */
  onHttpError?: () => void;
  /** Runs in each page as early as it can, which may be after the page has loaded. */
  scriptBeforeContent?: string;
  /** What the page has handed to `window.ReactNativeWebView.postMessage`. Any script of the page can do that. */
  onMessage?: (data: string) => void;
  /** The page asks for a window of its own, which it does not get. */
  onOpenWindow?: (url: string) => void;
}

/** Shows a page of the web in the midst of a screen. It reaches neither the app's files nor what the app has stored. */
export interface WebView {
  View(props: WebViewProps): ReactNode;
}
