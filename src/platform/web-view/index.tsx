import { requireOptionalNativeModule } from 'expo';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebView, WebViewProps } from './types';

export type { WebPage, WebViewHandle } from './types';

// A bundle may arrive on an installed app that is older than this module.
const webPages = requireOptionalNativeModule<{
  runInFrames(viewTag: number, script: string): Promise<void>;
  forget(): Promise<void>;
}>('WebPages');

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
    /** Only a page that has entered the history can be left again: a load that was stopped reports an end too. */
    function onEntered(url: string) {
      if (!verdicts.current.has(url) && /^https?:/i.test(url)) ask(url);
      if (isRefused(url)) view.current?.goBack();
      else hasContent.current = true;
    }

    const hasContent = useRef(false);
    const reachesFrames = useRef(false);
    // Every native event has a target, though the library's types lack it.
    function onProgress({ progress, target }: { progress: number; target?: number }) {
      // The library runs its scripts in the top frame alone. From its first sign of life the native view is there.
      if (scriptInFrames && target && !reachesFrames.current) {
        reachesFrames.current = true;
        webPages?.runInFrames(target, scriptInFrames).catch(() => {});
      }
      if (progress < 1) return;
      onIdle?.();
      if (!hasContent.current) onBlank?.();
    }

    // The library's own `onLoadStart` comes with every change of the page's history, and no end follows those.
    // biome-ignore lint/correctness/useExhaustiveDependencies: another content is another page
    useEffect(() => {
      onLoadStart?.();
    }, [content]);

    return (
      // The window keeps its height under the keyboard, which would cover the page's lower fields.
      <KeyboardAvoidingView behavior="padding" automaticOffset style={{ flex: 1 }}>
        <NativeWebView
          ref={view}
          source={page}
          allowFileAccess={false}
          cacheEnabled={cacheEnabled}
          sharedCookiesEnabled={sharedCookiesEnabled}
          javaScriptCanOpenWindowsAutomatically={scriptsOpenWindows}
          onLoad={onLoad}
          onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent)}
          onError={(event) => {
            const { url } = event.nativeEvent;
            // Otherwise the library lays its own notice over the page that comes back.
            if (isRefused(url)) event.preventDefault();
            else onError?.(url);
          }}
          onHttpError={onHttpError}
          injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
          injectedJavaScript={script}
          // The library hands every address outside this list to the system, without asking.
          {...(shouldLoad && {
            originWhitelist: ['*'],
            onShouldStartLoadWithRequest: ({ url }) => ask(url),
          })}
          onLoadStart={({ nativeEvent }) => onEntered(nativeEvent.url)}
          onNavigationStateChange={
            onAddress && (({ url, loading }) => isRefused(url) || onAddress(url, loading))
          }
          onFileDownload={onDownload && (({ nativeEvent }) => onDownload(nativeEvent.downloadUrl))}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
          // The system has taken the page's process away, and the view stays blank.
          onRenderProcessGone={() => onError?.()}
          onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
        />
      </KeyboardAvoidingView>
    );
  },
  forget: async () => webPages?.forget(),
};
