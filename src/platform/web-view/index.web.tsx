import { useEffect, useImperativeHandle, useRef } from 'react';
import { extendDevice } from '../virtualDevice';
import type { WebPage, WebView, WebViewProps } from './types';

export type { WebPage, WebViewHandle, WebViewProps } from './types';

interface ShownPage {
  /** What the web view was given. */
  source: WebPage;
  /** The scripts that were run in it on request. */
  scripts: string[];
  /** The page wants an address. Says whether it may, and if so counts as being there; the frame stays as it is. */
  goTo(url: string): boolean;
  /** The page offers a file. */
  download(url: string): void;
  /** The page asks for a window of its own. */
  openWindow(url: string): void;
  /** The page speaks to the app. */
  message(data: string): void;
  /** The page cannot be loaded, which a browser's frame never tells. */
  fail(): void;
}

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The page in the last web view, and what it can be made to do. */
    readonly page?: ShownPage;
    /** The hosts whose pages may have left something in the web views. */
    readonly remembered: string[];
  }
}

const shown: ShownPage[] = [];
/** A browser keeps what other hosts have stored to itself. */
const remembered = new Set<string>();

extendDevice({
  get page() {
    return shown.at(-1);
  },
  get remembered() {
    return [...remembered];
  },
});

/** A browser lets us into the pages of our own origin only: the preview's stand-ins. */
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

    // A frame keeps its address to itself, so the preview's stand-ins say where they are and what windows they want.
    useEffect(() => {
      const hear = ({ source, data }: MessageEvent) => {
        if (source !== frame.current?.contentWindow) return;
        if (typeof data?.address === 'string') latest.current.onAddress?.(data.address, false);
        if (typeof data?.window === 'string') latest.current.onOpenWindow?.(data.window);
      };
      window.addEventListener('message', hear);
      return () => window.removeEventListener('message', hear);
    }, []);

    // biome-ignore lint/correctness/useExhaustiveDependencies: another content is another page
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
        // Without an origin of its own a page given as a text would have that of the app.
        sandbox={isOurs ? 'allow-scripts allow-forms' : 'allow-scripts allow-forms allow-same-origin'}
        // A page that sets no ground of its own has a white one, whatever lies behind the frame.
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
