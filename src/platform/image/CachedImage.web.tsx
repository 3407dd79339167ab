import { type SyntheticEvent, useCallback, useEffect, useRef, useState } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import { loadInTurn } from './in-turn';
import { type HeldPicture, holdPicture, readyPicture } from './picture-cache';
import type { CachedImageProps, ImageResizeMode, RemoteImageSource } from './types';

const needsFetch = ({ uri, headers }: RemoteImageSource) =>
  /^https?:/.test(uri) && headers !== undefined && Object.keys(headers).length > 0;

const localAddress = (source: ImageSourcePropType | undefined) => {
  if (typeof source === 'string') return source as string; // what the bundler gives for an image file
  return source && typeof source === 'object' && !Array.isArray(source) ? source.uri : undefined;
};

/** The address to draw, undefined until the picture is here, and the reference that draws it. */
const usePicture = (source: RemoteImageSource, onError: () => void) => {
  const { uri } = source;
  const direct = !needsFetch(source);
  const [loaded, setLoaded] = useState<{ uri: string; url: string }>();
  const held = loaded?.uri === uri ? loaded.url : readyPicture(uri);
  const latest = useRef({ source, onError, held });
  useEffect(() => {
    latest.current = { source, onError, held };
  });
  const element = useRef<HTMLImageElement>(null);
  useEffect(() => {
    if (direct || !element.current) return;
    let wanted = true;
    let picture: HeldPicture | undefined;
    const load = () => {
      picture = holdPicture({ ...latest.current.source, uri });
      // A picture that was here before is drawn already.
      if (!picture.url || picture.url !== latest.current.held) {
        picture.loading.then(
          (arrived) => wanted && setLoaded({ uri, url: arrived }),
          () => wanted && latest.current.onError(),
        );
      }
      return picture.loading;
    };
    const stopWaiting = readyPicture(uri) ? void load() : loadInTurn(element.current, load);
    return () => {
      wanted = false;
      stopWaiting?.();
      picture?.release();
    };
  }, [uri, direct]);

  const url = direct ? uri : held;
  // React would set the address twice, and the browser looks the picture up each time.
  const show = useCallback(
    (image: HTMLImageElement | null) => {
      element.current = image;
      if (url) image?.setAttribute('src', url);
    },
    [url],
  );
  return { url, show };
};

/** One element, as cards are drawn by the dozen. */
export function CachedImage(props: CachedImageProps) {
  const { source, resizeMode = 'cover', defaultSource, onLoad, onError, style, testID, accessibilityLabel } = props;
  const { url, show } = usePicture(source, () => onError?.());
  const [drawn, setDrawn] = useState<string>();
  const placeholder = drawn === url ? undefined : localAddress(defaultSource);

  return unstable_createElement('img', {
    // An element keeps showing its picture until the next one has loaded, so that gets an element of its own.
    key: source.uri,
    ref: show,
    testID,
    alt: (url && accessibilityLabel) || '',
    draggable: false,
    decoding: 'sync',
    style: [
      styles.image,
      styles[resizeMode],
      !url && styles.awaited,
      placeholder && { backgroundImage: `url(${JSON.stringify(placeholder)})` },
      style,
    ],
    onLoad: ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
      if (defaultSource) setDrawn(url);
      onLoad?.({ nativeEvent: { width: currentTarget.naturalWidth, height: currentTarget.naturalHeight } });
    },
    onError: () => onError?.(),
  });
}

const fit = (objectFit: string, backgroundSize: string) => ({ objectFit, backgroundSize }) as object;
const styles = StyleSheet.create({
  image: {
    width: '100%',
    height: '100%',
    minWidth: 0,
    minHeight: 0,
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  } as object,
  // browsers draw a line around a picture without an address
  awaited: { clipPath: 'inset(2px)' } as object,
  cover: fit('cover', 'cover'),
  contain: fit('contain', 'contain'),
  stretch: fit('fill', '100% 100%'),
  center: fit('scale-down', 'auto'),
} satisfies Record<ImageResizeMode | 'image' | 'awaited', object>);
