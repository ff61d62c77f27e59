import { WebView as NativeWebView } from 'react-native-webview';
import type { WebView } from './types';

export type { WebPage, WebViewProps } from './types';

export const webView: WebView = {
  View: ({ page, onOpenWindow, ...events }) => (
    <NativeWebView
      source={page}
      allowFileAccess={false}
      cacheEnabled={'uri' in page}
      onOpenWindow={onOpenWindow && (({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl))}
      {...events}
    />
  ),
};
