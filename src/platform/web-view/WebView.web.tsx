import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { device } from '../device';
import { isWebPage } from '../links';
import { TelevisionPage } from './TelevisionPage';
import type { WebViewProps } from './types';
import { WebFrame } from './WebFrame';

const Page = device.isTV ? TelevisionPage : WebFrame;

/** A web page inside the application, with a loading sign until it's there. */
export const WebView = ({ url, style }: WebViewProps) => (
  <View style={[styles.root, style]}>
    {isWebPage(url) ? <Page url={url} /> : <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
