import { type CSSProperties, forwardRef, useEffect, useRef, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { holdPicture, readyPicture } from './picture-cache';
import type { CachedImageProps, ImageResizeMode, RemoteImageSource } from './types';

const FIT: Record<ImageResizeMode, CSSProperties['objectFit']> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};
const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
const CLIP = { overflow: 'hidden' } as const;

const needsFetch = ({ uri, headers }: RemoteImageSource) =>
  /^https?:/.test(uri) && headers !== undefined && Object.keys(headers).length > 0;

const localAddress = (source: ImageSourcePropType | undefined) => {
  if (typeof source === 'string') return source as string; // what the bundler gives for an image file
  return source && typeof source === 'object' && !Array.isArray(source) ? source.uri : undefined;
};

/** The address to draw: undefined until the picture is here. */
const usePicture = (source: RemoteImageSource, onError: () => void) => {
  const { uri } = source;
  const direct = !needsFetch(source);
  const [loaded, setLoaded] = useState<{ uri: string; url: string }>();
  const latest = useRef({ source, onError });
  useEffect(() => {
    latest.current = { source, onError };
  });
  useEffect(() => {
    if (direct) return;
    let wanted = true;
    const picture = holdPicture({ ...latest.current.source, uri });
    picture.loading.then(
      (url) => wanted && setLoaded({ uri, url }),
      () => wanted && latest.current.onError(),
    );
    return () => {
      wanted = false;
      picture.release();
    };
  }, [uri, direct]);
  if (direct) return uri;
  return loaded?.uri === uri ? loaded.url : readyPicture(uri);
};

export const CachedImage = forwardRef<View, CachedImageProps>((props, ref) => {
  const { source, resizeMode = 'cover', defaultSource, onLoad, onError, style, testID, accessibilityLabel } = props;
  const url = usePicture(source, () => onError?.());
  const [drawn, setDrawn] = useState<string>();
  const placeholder = drawn === url ? undefined : localAddress(defaultSource);
  const fit = { ...FILL, objectFit: FIT[resizeMode] };
  return (
    <View ref={ref} style={[style, CLIP]} testID={testID}>
      {placeholder && <img src={placeholder} alt="" style={fit} />}
      {url && (
        <img
          key={url}
          src={url}
          alt={accessibilityLabel ?? ''}
          draggable={false}
          decoding="sync"
          style={fit}
          onLoad={({ currentTarget }) => {
            setDrawn(url);
            onLoad?.({ nativeEvent: { width: currentTarget.naturalWidth, height: currentTarget.naturalHeight } });
          }}
          onError={() => onError?.()}
        />
      )}
    </View>
  );
});
CachedImage.displayName = 'CachedImage';
