import { createElement } from 'react';
import { isWebPage } from '../links';
import { nativeView } from '../native';
import type { WebViewProps } from './types';

/** A web page inside the application, with a loading sign until it's there. */
export function WebView({ url, style, otherwise = null }: WebViewProps) {
  const Page = nativeView('RNCWebView');
  if (!isWebPage(url)) return null;
  if (!Page) return otherwise;
  return createElement(Page, {
    source: { uri: url },
    style: [{ flex: 1 }, style],
    javaScriptEnabled: true,
    domStorageEnabled: true,
    startInLoadingState: true,
  });
}
