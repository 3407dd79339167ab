/*
 * Hands a remote picture to React Native's `Image`: the source record becomes a request that
 * `Image` understands, and its load event is cut down to width and height.
 */
import { forwardRef, useMemo } from 'react';
import { Image, type ImageRequireSource, type ImageStyle, type StyleProp } from 'react-native';
import type { CachedImageProps } from './types';

/** The runtime's own image view: it sends headers and caches by itself. */
export const CachedImage = forwardRef<Image, CachedImageProps>(
  ({ source, defaultSource, onLoad, style, ...props }, ref) => {
    const { uri, headers, cache } = source;
    // Keyed by the fields, so a new `source` object with the same address, policy and `headers`
    // object keeps the same request.
    const request = useMemo(
      () => ({ uri, headers: { ...headers }, cache: cache === 'immutable' ? ('force-cache' as const) : undefined }),
      [uri, headers, cache],
    );
    return (
      <Image
        {...props}
        ref={ref}
        source={request}
        defaultSource={defaultSource as ImageRequireSource | undefined}
        style={style as StyleProp<ImageStyle>}
        onLoad={({ nativeEvent }) => {
          const { width, height } = nativeEvent.source;
          onLoad?.({ nativeEvent: { width, height } });
        }}
      />
    );
  },
);
CachedImage.displayName = 'CachedImage';
