import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TextProps } from '../../../components';
import { CachedImage, type ImageResizeMode } from '../../../platform/image';
import { TimerWidget } from '../TimerWidget';
import { afterLoading, EMPTY_BUFFER, withPicture } from './picture-buffer';

const PLACES = [0, 1] as const;

interface Props {
  visible: boolean;
  /** Base64 data of a PNG. */
  picture: string;
  /** Milliseconds. */
  position: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  timeTextProps?: TextProps;
  resizeMode?: ImageResizeMode;
  onWidth?: (width: number) => void;
}

/** The frame under the thumb and its time, while a finger slides along the seek bar. */
export function Keyframe({
  visible,
  picture,
  position,
  style,
  imageStyle,
  timeTextProps,
  resizeMode = 'cover',
  onWidth,
}: Props) {
  const [buffer, setBuffer] = useState(EMPTY_BUFFER);
  const next = visible ? withPicture(buffer, picture) : EMPTY_BUFFER;
  if (next !== buffer) setBuffer(next);

  const reported = useRef(0);
  const report = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (!width || width === reported.current) return;
    reported.current = width;
    onWidth?.(width);
  };

  if (!visible) return null;
  const { pictures, seen } = next;
  const settle = (place: 0 | 1, hasLoaded: boolean) => setBuffer((now) => afterLoading(now, place, hasLoaded));
  return (
    <View style={[styles.wrapper, style]} onLayout={report}>
      {pictures[seen] !== '' && (
        <View style={[styles.pictures, imageStyle]}>
          {PLACES.map(
            (place) =>
              pictures[place] !== '' && (
                <View key={place} style={[styles.layer, place !== seen && styles.awaited]}>
                  <CachedImage
                    source={{ uri: `data:image/png;base64,${pictures[place]}`, cache: 'web' }}
                    resizeMode={resizeMode}
                    onLoad={() => settle(place, true)}
                    onError={() => settle(place, false)}
                    style={styles.layer}
                  />
                </View>
              ),
          )}
        </View>
      )}
      <TimerWidget type="elapsed" time={position} {...timeTextProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { position: 'absolute', zIndex: 2 },
  pictures: { position: 'relative', overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill },
  awaited: { opacity: 0 },
});
