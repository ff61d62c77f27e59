import { useEffect, useImperativeHandle, useRef } from 'react';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebView, WebViewProps } from './types';

export type { WebPage, WebViewHandle, WebViewProps } from './types';

export const webView: WebView = {
  View: function Page({
    ref,
    page,
    onLoadStart,
    onLoad,
    onError,
    onHttpError,
    scriptBeforeContent,
    onMessage,
    onOpenWindow,
    script,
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
      retreat: () => {
        view.current?.stopLoading();
        view.current?.goBack();
      },
    }));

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
          onError={onError && (({ nativeEvent }) => onError(nativeEvent.url))}
          onHttpError={onHttpError}
          injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
          injectedJavaScript={script}
          // The library hands every address outside this list to the system, without asking.
          {...(shouldLoad && {
            originWhitelist: ['*'],
            onShouldStartLoadWithRequest: ({ url }) => shouldLoad(url),
          })}
          onNavigationStateChange={onAddress && (({ url, loading }) => onAddress(url, loading))}
          onFileDownload={onDownload && (({ nativeEvent }) => onDownload(nativeEvent.downloadUrl))}
          onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
          // The system has taken the page's process away, and the view stays blank.
          onRenderProcessGone={() => onError?.()}
          onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
        />
      </KeyboardAvoidingView>
    );
  },
};
