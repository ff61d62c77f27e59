import type { ReactNode, Ref } from 'react';

/** A URL, or HTML of our own, which counts as a page of the host in `baseUrl`. */
export type WebPage = { uri: string } | { html: string; baseUrl: string };

export interface WebViewHandle {
  /** Runs a script in the page that is shown. */
  run(script: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  page: WebPage;
  /** Called once for each new `page`, not when the page itself navigates. */
  onLoadStart?: () => void;
  /** The page has loaded. On Android, react-native-webview 13.16 also calls this just before `onError`. */
  onLoad?: () => void;
  /** Nothing is loading any more. Also called after a navigation within a page, which no `onLoad` follows. */
  onIdle?: () => void;
  /** The first URL has led to a file or to another app, so there is nothing to show. */
  onBlank?: () => void;
  /** Receives the URL that failed, if it is known. */
  onError?: (url?: string) => void;
  /** The server has responded with an error status. The response is shown and counts as loaded. */
  onHttpError?: () => void;
  /** Runs in each page as early as possible, which may be after the page has loaded. */
  scriptBeforeContent?: string;
  /** Runs in each page when it has loaded. */
  script?: string;
  /** Runs in each frame within a page, before the frame's own scripts. */
  scriptInFrames?: string;
  /**
   * Decides whether the page may open a URL, whatever its scheme. No URL is passed to the system. Android does not
   * call this for a posted form, and react-native-webview 13.16 opens a web address if the decision takes over 250 ms.
   * After a refusal the web view then goes back.
   */
  shouldLoad?: (url: string) => boolean;
  /** The page has reached a URL, or has finished loading it. */
  onAddress?: (url: string, isLoading: boolean) => void;
  /**
   * The page offers a file. On Android this is called only for files that exist only in the page, because
   * react-native-webview 13.16 passes http downloads to the system's download manager.
   */
  onDownload?: (url: string) => void;
  /** Defaults to `true` for a URL and to `false` for HTML of our own. */
  cacheEnabled?: boolean;
  sharedCookiesEnabled?: boolean;
  /** Whether a script may open a window without a press. */
  scriptsOpenWindows?: boolean;
  /** Receives what any script of the page passes to `window.ReactNativeWebView.postMessage`. */
  onMessage?: (data: string) => void;
  /** The page requests a window of its own, which it does not get. */
  onOpenWindow?: (url: string) => void;
}

/**
 * Shows a web page inside a screen. The page reaches neither the app's files nor its storages, and gets no camera,
 * microphone or location.
 */
export interface WebView {
  View(props: WebViewProps): ReactNode;
  /** Removes the cookies and stored data of all pages. */
  forget(): Promise<void>;
}
