import type { ReactNode, Ref } from 'react';

/** An address, or a page of our own, which counts as one of the host of its base address. */
export type WebPage = { uri: string } | { html: string; baseUrl: string };

export interface WebViewHandle {
  /** Runs a script in the page that is shown. */
  run(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  page: WebPage;
  /** Once for each page that is given, not for the ways that the page goes by itself. */
  onLoadStart?: () => void;
  /** Not called when the page could not be loaded. */
  onLoad?: () => void;
  /** Nothing is on its way any more. Also after a move within a page, which no `onLoad` follows. */
  onIdle?: () => void;
  /** The first address has led to a file or out of the view, so there is nothing to show. */
  onBlank?: () => void;
  /** With the address that failed, where there is one. */
  onError?: (url?: string) => void;
  /** The server has answered with an error status. Its answer is shown, and counts as loaded. */
  onHttpError?: () => void;
  /** Runs in each page as early as it can, which may be after the page has loaded. */
  scriptBeforeContent?: string;
  /** Runs in each page when it has loaded. */
  script?: string;
  /** Runs in each frame within a page, before anything of the frame's own. */
  scriptInFrames?: string;
  /**
   * Decides on every address that the page wants, of whatever scheme; none is handed to the system. Android does
   * not ask for a posted form, and goes on when the answer is slow: a refusal then takes the step back.
   */
  shouldLoad?: (url: string) => boolean;
  /** The page has reached an address, or has finished loading it. */
  onAddress?: (url: string, isLoading: boolean) => void;
  /** A file that the page offers. Android hands those of the web to its download manager without a word. */
  onDownload?: (url: string) => void;
  /** Unless given, an address is cached and a page of our own is not. */
  cacheEnabled?: boolean;
  sharedCookiesEnabled?: boolean;
  /** A script may ask for a window without a press. */
  scriptsOpenWindows?: boolean;
  /** What the page has handed to `window.ReactNativeWebView.postMessage`. Any script of the page can do that. */
  onMessage?: (data: string) => void;
  /** The page asks for a window of its own, which it does not get. */
  onOpenWindow?: (url: string) => void;
}

/**
 * Shows a page of the web in the midst of a screen. It reaches neither the app's files nor what the app has stored, and
 * gets no camera, microphone or place.
 */
export interface WebView {
  View(props: WebViewProps): ReactNode;
  /** Removes the cookies of all pages and what they have stored. */
  forget(): Promise<void>;
}
