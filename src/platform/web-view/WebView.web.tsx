import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isWebPage } from '../links';
import type { WebViewProps } from './types';

// The page runs its scripts and keeps its storage, but can't lead the application's own window away. One from our own
// address could take the sandbox off, so it keeps no storage.
const sandbox = (url: string) =>
  `allow-scripts allow-forms allow-popups${new URL(url).origin === location.origin ? '' : ' allow-same-origin'}`;

/** A web page inside the application, with a loading sign until it's there. */
export function WebView({ url, style }: WebViewProps) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={[styles.root, style]}>
      {isWebPage(url) && (
        <iframe
          title={url}
          src={url}
          sandbox={sandbox(url)}
          onLoad={() => setLoaded(true)}
          style={{ flex: 1, border: 0, background: '#fff', visibility: loaded ? 'visible' : 'hidden' }}
        />
      )}
      {!loaded && <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
