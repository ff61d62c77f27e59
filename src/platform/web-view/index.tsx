import { useEffect } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebView, WebViewProps } from './types';

export type { WebPage, WebViewProps } from './types';

export const webView: WebView = {
  View: function Page({
    page,
    onLoadStart,
    onLoad,
    onError,
    onHttpError,
    scriptBeforeContent,
    onMessage,
    onOpenWindow,
  }: WebViewProps) {
    const content = 'html' in page ? page.html : page.uri;

    // The library's own `onLoadStart` comes with every change of the page's history, and no end follows those.
    // biome-ignore lint/correctness/useExhaustiveDependencies: another content is another page
    useEffect(() => {
      onLoadStart?.();
    }, [content]);

    return (
      <NativeWebView
        source={page}
        allowFileAccess={false}
        cacheEnabled={'uri' in page}
        onLoad={onLoad}
        onError={onError}
        onHttpError={onHttpError}
        injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
        onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
        // The system has taken the page's process away, and the view stays blank.
        onRenderProcessGone={onError}
        onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
      />
    );
  },
};
