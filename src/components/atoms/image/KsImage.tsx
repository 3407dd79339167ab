import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import { GROUND, MovingView } from '../../../platform/animation';
import type { ImageLoadEvent, ImagePriority, ImageResizeMode } from '../../../platform/image';
import { PlainMovingView, PlainView } from '../../../platform/plain-view';
import { isNetworkAvailable, useAskAgain } from '../../../store';
import { getPlaceholderColor, memoByTheme, useTheme } from '../../theme';
import { KsImageContent } from './KsImageContent';

const FADE = '300ms';
export interface KsImageProps {
  source?: string;
  width?: number;
  /** When given, the box is sized by height and aspect ratio. */
  height?: number;
  /** Applied to the box, which cuts the picture to its shape. */
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  /** Width divided by height. */
  aspectRatio?: number;
  /** Whether the ratio may be taken from the loaded picture. */
  setAspectRatio?: boolean;
  altText?: string;
  defaultSource?: ImageSourcePropType;
  placeholderColor?: string;
  /** Colours the box until the picture is there, and fades the picture in. */
  showPlaceholder?: boolean;
  /** Tried once for each `source` when loading fails. */
  fallbackSource?: string;
  animateResize?: boolean;
  /** Duration of a resize, in milliseconds. */
  animationDuration?: number;
  priority?: ImagePriority;
  onLoad?: (event: ImageLoadEvent) => void;
  onError?: () => void;
  /** Laid over the picture in its box, also while there is none. */
  children?: ReactNode;
}

const isLoadable = (address?: string): address is string =>
  !!address?.trim() && !(address.startsWith('file://') && address.endsWith('/'));

const isRatio = (ratio?: number): ratio is number => ratio !== undefined && ratio > 0;

interface Request {
  source?: string;
  address?: string;
  usedFallback: boolean;
  loaded: boolean;
  /** It failed while there was no connection. */
  isLost: boolean;
}

const requestOf = (source?: string): Request => ({
  source,
  address: source,
  usedFallback: false,
  loaded: false,
  isLost: false,
});

/** Dozens of cards share a size: as a style sheet it costs each of them next to nothing. */
const getBoxStyles = memoByTheme(
  (_theme, backgroundColor?: string, height?: number, width?: number, aspectRatio?: number) =>
    StyleSheet.create({ box: { backgroundColor, height, width, aspectRatio } }),
);

/** A component of its own: pictures are drawn by the hundred, and few are ever lost. */
function AskForLost({ askAgain }: { askAgain: () => void }) {
  useAskAgain({ error: true, askAgain });
  return null;
}

/** A network picture with a placeholder colour, a fade-in and one retry with another address. */
export function KsImage({
  source,
  width,
  height,
  style,
  resizeMode = 'cover',
  aspectRatio,
  setAspectRatio = true,
  altText,
  defaultSource,
  placeholderColor,
  showPlaceholder = false,
  fallbackSource,
  animateResize = false,
  animationDuration = 300,
  priority = 'normal',
  onLoad,
  onError,
  children,
}: KsImageProps) {
  const theme = useTheme();
  const [request, setRequest] = useState(() => requestOf(source));
  const [loadedRatio, setLoadedRatio] = useState<number>();
  const [givenRatio, setGivenRatio] = useState(aspectRatio);
  const [lastWidth, setLastWidth] = useState(width ?? 0);

  // Taken over while drawing, not afterwards: the picture of the source before isn't drawn even once.
  if (request.source !== source) setRequest(requestOf(source));
  if (isRatio(aspectRatio) && aspectRatio !== givenRatio) setGivenRatio(aspectRatio);
  if (animateResize && width && width !== lastWidth) setLastWidth(width);

  const ratio = isRatio(givenRatio) ? givenRatio : loadedRatio;
  const ground = request.loaded ? 'transparent' : (placeholderColor ?? getPlaceholderColor(theme));
  const background = showPlaceholder ? ground : undefined;

  const { box } = getBoxStyles(
    theme,
    background,
    height,
    height !== undefined || animateResize ? undefined : (width ?? 0),
    ratio,
  );

  const latest = useRef({ request, fallbackSource, setAspectRatio, onLoad, onError });
  useLayoutEffect(() => {
    latest.current = { request, fallbackSource, setAspectRatio, onLoad, onError };
  });

  const handleLoad = useCallback((event: ImageLoadEvent) => {
    const { width: loadedWidth, height: loadedHeight } = event.nativeEvent;
    if (latest.current.setAspectRatio && loadedWidth && loadedHeight) {
      setLoadedRatio((known) => known ?? loadedWidth / loadedHeight);
    }
    setRequest((current) => ({ ...current, loaded: true }));
    latest.current.onLoad?.(event);
  }, []);

  const handleError = useCallback(() => {
    const { request: failed, fallbackSource: fallback } = latest.current;
    if (!failed.usedFallback && fallback && fallback !== failed.address) {
      setRequest({ ...failed, address: fallback, usedFallback: true });
    } else {
      if (!isNetworkAvailable()) setRequest({ ...failed, isLost: true });
      latest.current.onError?.();
    }
  }, []);
  const askAgain = useCallback(() => setRequest((lost) => requestOf(lost.source)), []);

  if (!isLoadable(request.address) && !children) return null;

  const picture = !isLoadable(request.address) ? null : request.isLost ? (
    <AskForLost askAgain={askAgain} />
  ) : (
    <KsImageContent
      uri={request.address}
      boxStyle={animateResize ? box : styles.fill}
      opacityStyle={!showPlaceholder ? styles.shown : request.loaded ? styles.fadedIn : styles.hidden}
      style={animateResize ? style : undefined}
      defaultSource={defaultSource}
      resizeMode={resizeMode}
      priority={priority}
      onLoad={handleLoad}
      onError={handleError}
      accessibilityLabel={altText}
    />
  );

  if (!animateResize) {
    const Box = showPlaceholder ? PlainMovingView : PlainView;
    return (
      <Box style={[styles.clipped, box, request.loaded && styles.covered, style]}>
        {picture}
        {children}
      </Box>
    );
  }
  return (
    <MovingView
      style={{
        backgroundColor: background,
        overflow: 'hidden',
        width: lastWidth,
        transitionProperty: 'width',
        transitionDuration: animationDuration,
      }}
    >
      {picture}
      {children}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  hidden: { opacity: 0 },
  shown: { opacity: 1 },
  fadedIn: { opacity: 1, transitionProperty: 'opacity', transitionDuration: FADE } as ViewStyle &
    CSSTransitionProperties,
  // The placeholder stays until the picture has faded in: what lies behind would shine through.
  covered: { transitionProperty: GROUND, transitionDelay: FADE, transitionDuration: '1ms' } as ViewStyle,
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
