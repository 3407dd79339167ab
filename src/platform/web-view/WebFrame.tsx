import { type Ref, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

// The page runs its scripts and keeps its storage, but can't lead the application's own window away. One from our own
// address could take the sandbox off, so it keeps no storage.
const sandbox = (url: string) =>
  `allow-scripts allow-forms allow-popups${new URL(url).origin === location.origin ? '' : ' allow-same-origin'}`;

interface Props {
  url: string;
  /** The page itself, in place of what its address answers. The application reaches into it, so it runs no scripts. */
  text?: string;
  onLoad?: () => void;
  ref?: Ref<HTMLIFrameElement>;
}

export function WebFrame({ url, text, onLoad, ref }: Props) {
  const [loaded, setLoaded] = useState(false);
  const source =
    text === undefined ? { src: url, sandbox: sandbox(url) } : { srcDoc: text, sandbox: 'allow-same-origin' };
  return (
    <>
      <iframe
        {...source}
        ref={ref}
        title={url}
        onLoad={() => {
          setLoaded(true);
          onLoad?.();
        }}
        style={{ flex: 1, border: 0, background: '#fff', visibility: loaded ? 'visible' : 'hidden' }}
      />
      {!loaded && <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />}
    </>
  );
}
