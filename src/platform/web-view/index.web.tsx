import { useEffect, useImperativeHandle, useRef } from 'react';
import { extendDevice } from '../virtualDevice';
import type { WebPage, WebView, WebViewProps } from './types';

export type { WebPage, WebViewHandle } from './types';

interface ShownPage {
  /** The `page` prop of the web view. */
  source: WebPage;
  /** The scripts that the app has run through the view's ref. */
  scripts: string[];
  /**
   * The page navigates. Returns whether the app allows the URL, and if so reports it as reached. The frame itself
   * stays as it is.
   */
  goTo(url: string): boolean;
  /** The page offers a file. */
  download(url: string): void;
  /** The page requests a window of its own. */
  openWindow(url: string): void;
  /** The page sends a message to the app. */
  message(data: string): void;
  /** The page fails to load, which a browser never reports for a frame. */
  fail(): void;
}

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The page in the newest web view, with functions that simulate what a page can do. */
    readonly page?: ShownPage;
    /** The hosts whose pages may have stored something in the web views. */
    readonly remembered: string[];
  }
}

const shown: ShownPage[] = [];
/** Only the hosts, because a browser does not reveal what other hosts have stored. */
const remembered = new Set<string>();

extendDevice({
  get page() {
    return shown.at(-1);
  },
  get remembered() {
    return [...remembered];
  },
});

/** A browser gives access only to pages of our own origin, which are the preview's stand-ins. */
function runInPage(
  { contentDocument, contentWindow }: HTMLIFrameElement,
  script: string,
  postMessage: (data: string) => void,
) {
  if (!contentDocument || !contentWindow) return;
  Object.assign(contentWindow, { ReactNativeWebView: { postMessage } });
  contentDocument.documentElement.append(
    Object.assign(contentDocument.createElement('script'), { text: script }),
  );
}

export const webView: WebView = {
  View: function Frame(props: WebViewProps) {
    const { page, onLoadStart, onLoad, onError, scriptBeforeContent, script } = props;
    const latest = useRef(props);
    latest.current = props;
    const message = (data: string) => latest.current.onMessage?.(data);
    const isOurs = 'html' in page;
    const content = isOurs ? page.html : page.uri;

    const hasContent = useRef(false);
    const frame = useRef<HTMLIFrameElement>(null);
    const scripts = useRef<string[]>([]).current;
    useImperativeHandle(props.ref, () => ({
      run: (code) => {
        scripts.push(code);
        if (frame.current) runInPage(frame.current, code, message);
      },
    }));

    // A frame hides its current URL, so the preview's stand-ins report it, and the windows that they request.
    useEffect(() => {
      const hear = ({ source, data }: MessageEvent) => {
        if (source !== frame.current?.contentWindow) return;
        if (typeof data?.address === 'string') latest.current.onAddress?.(data.address, false);
        if (typeof data?.window === 'string') latest.current.onOpenWindow?.(data.window);
      };
      window.addEventListener('message', hear);
      return () => window.removeEventListener('message', hear);
    }, []);

    // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new page, not for each new callback
    useEffect(() => {
      const own: ShownPage = {
        source: page,
        scripts,
        goTo: (url) => {
          const isAllowed = latest.current.shouldLoad?.(url) ?? true;
          hasContent.current ||= isAllowed;
          if (isAllowed) latest.current.onAddress?.(url, false);
          else if (!hasContent.current) latest.current.onBlank?.();
          return isAllowed;
        },
        download: (url) => latest.current.onDownload?.(url),
        openWindow: (url) => latest.current.onOpenWindow?.(url),
        message,
        fail: () => latest.current.onError?.(),
      };
      shown.push(own);
      remembered.add(new URL(isOurs ? page.baseUrl : page.uri, location.href).host);
      onLoadStart?.();
      return () => void shown.splice(shown.indexOf(own), 1);
    }, [content]);

    return (
      <iframe
        ref={frame}
        title="Web view"
        {...(isOurs ? { srcDoc: content } : { src: content })}
        // With `allow-same-origin`, a page that was passed as HTML would have the app's own origin.
        sandbox={isOurs ? 'allow-scripts allow-forms' : 'allow-scripts allow-forms allow-same-origin'}
        // In a web view a page without its own background is white. In a frame it would be transparent.
        style={{ flex: 1, width: '100%', border: 0, background: 'white' }}
        onLoad={({ currentTarget }) => {
          hasContent.current = true;
          if (scriptBeforeContent) runInPage(currentTarget, scriptBeforeContent, message);
          if (script) runInPage(currentTarget, script, message);
          onLoad?.();
        }}
        onError={() => onError?.()}
      />
    );
  },
  forget: async () => remembered.clear(),
};
