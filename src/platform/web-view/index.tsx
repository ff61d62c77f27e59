import { requireOptionalNativeModule } from 'expo';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { WebView as NativeWebView } from 'react-native-webview';
import { crashReporter } from '../crash-reporter';
import type { WebView, WebViewProps } from './types';

export type { WebPage, WebViewHandle } from './types';

// The update service may deliver this bundle to an installed app that is older than this native module.
const webPages = requireOptionalNativeModule<{
  runInFrames(viewTag: number, script: string): Promise<void>;
  forget(): Promise<void>;
}>('WebPages');

/** A page that is lost more often within half a minute probably needs more memory than the phone has. */
const MOST_LOSSES = 3;
const HALF_A_MINUTE_MS = 30_000;

export const webView: WebView = {
  View: function Page({
    ref,
    page,
    onLoadStart,
    onLoad,
    onIdle,
    onBlank,
    onError,
    onHttpError,
    scriptBeforeContent,
    onMessage,
    onOpenWindow,
    script,
    scriptInFrames,
    shouldLoad,
    onAddress,
    onDownload,
    cacheEnabled = 'uri' in page,
    sharedCookiesEnabled,
    scriptsOpenWindows,
  }: WebViewProps) {
    const content = 'html' in page ? page.html : page.uri;
    const view = useRef<NativeWebView>(null);
    useImperativeHandle(ref, () => ({
      run: (code) => view.current?.injectJavaScript(code),
    }));

    const verdicts = useRef(new Map<string, boolean>());
    const isRefused = (url: string) => verdicts.current.get(url) === false;
    function ask(url: string) {
      const isAllowed = shouldLoad?.(url) ?? true;
      verdicts.current.set(url, isAllowed);
      return isAllowed;
    }
    /** The last URL that a link or a redirect has led to, and the last one of them that this `content` has reached. */
    const linked = useRef<string>(undefined);
    const reached = useRef<{ content: string; uri: string }>(undefined);
    /**
     * `onLoadStart` means that the page has entered the history, and only then can `goBack` leave it. A stopped load
     * never enters the history, although it reports an end.
     */
    function onEntered(url: string) {
      if (!verdicts.current.has(url) && /^https?:/i.test(url)) ask(url);
      if (isRefused(url)) return view.current?.goBack();
      hasContent.current = true;
      if (url === linked.current) reached.current = { content, uri: url };
    }

    const hasContent = useRef(false);
    const reachesFrames = useRef(false);
    // Every native event has a `target`, but react-native-webview 13.16 lacks it in its types.
    function onProgress({ progress, target }: { progress: number; target?: number }) {
      // react-native-webview 13.16 runs its scripts only in the top frame, so the app's own module adds this one. The
      // native view exists from the first progress event on.
      if (scriptInFrames && target && !reachesFrames.current) {
        reachesFrames.current = true;
        webPages?.runInFrames(target, scriptInFrames).catch(() => {});
      }
      if (progress < 1) return;
      onIdle?.();
      if (!hasContent.current) onBlank?.();
    }

    const losses = useRef<number[]>([]);
    const [renewal, setRenewal] = useState({ count: 0, from: reached.current });
    /**
     * Android may end the page's process to save memory, above all while the user is in another app, such as the bank's.
     * Only a new native view can show the page again.
     */
    function onLost() {
      const now = Date.now();
      losses.current = [...losses.current.filter((at) => now - at < HALF_A_MINUTE_MS), now];
      if (losses.current.length > MOST_LOSSES) return onError?.();
      hasContent.current = false;
      reachesFrames.current = false;
      setRenewal(({ count }) => ({ count: count + 1, from: reached.current }));
    }
    // What a form has led to cannot be loaded without posting the form, and perhaps paying, a second time. So the page
    // continues from its last link or redirect, and only if there was none from its start.
    const source = renewal.from?.content === content ? { uri: renewal.from.uri } : page;

    // The `onLoadStart` of react-native-webview 13.16 also fires for every change of the page's history, and no end
    // event follows those.
    // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new page, not for each new callback
    useEffect(() => {
      onLoadStart?.();
    }, [content, renewal.count]);

    // Banks' pages have their own keys for codes, and a session replay would show the touches. It would also slow down
    // the page, because it draws the screen once more each second.
    useEffect(() => crashReporter.lookAway(), []);

    return (
      // The window keeps its height when the keyboard opens, so the keyboard would cover the page's lower fields.
      <KeyboardAvoidingView behavior="padding" automaticOffset style={{ flex: 1 }}>
        <NativeWebView
          key={renewal.count}
          ref={view}
          source={source}
          allowFileAccess={false}
          cacheEnabled={cacheEnabled}
          sharedCookiesEnabled={sharedCookiesEnabled}
          javaScriptCanOpenWindowsAutomatically={scriptsOpenWindows}
          onLoad={onLoad}
          onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent)}
          onError={(event) => {
            const { url } = event.nativeEvent;
            // Otherwise react-native-webview 13.16 covers the page that comes back with its own error view.
            if (isRefused(url)) event.preventDefault();
            else onError?.(url);
          }}
          onHttpError={onHttpError}
          injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
          injectedJavaScript={script}
          // react-native-webview 13.16 passes every URL outside `originWhitelist` to the system, without asking.
          {...(shouldLoad && {
            originWhitelist: ['*'],
            onShouldStartLoadWithRequest: ({ url }) => {
              linked.current = url;
              return ask(url);
            },
          })}
          onLoadStart={({ nativeEvent }) => onEntered(nativeEvent.url)}
          onNavigationStateChange={
            onAddress && (({ url, loading }) => isRefused(url) || onAddress(url, loading))
          }
          onMessage={
            (onMessage || onDownload) &&
            (({ nativeEvent: { data } }) => {
              // `modules/web-pages` reports a file that exists only in the page as a message with its address.
              if (onDownload && /^(blob|data):/i.test(data)) onDownload(data);
              else onMessage?.(data);
            })
          }
          onRenderProcessGone={onLost}
          onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
        />
      </KeyboardAvoidingView>
    );
  },
  forget: async () => webPages?.forget(),
};
