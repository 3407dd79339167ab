import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { interpolate, interpolateColor, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useTheme } from '../../../components';
import { hexToRgba } from '../../../utils';
import { slide } from '../slide';
import { DetailsTopBar } from './DetailsTopBar';

/** The hero under the bar; within it the bar always shows. */
const HERO_HEIGHT = 360;
const TITLE_FROM = 0.2 * HERO_HEIGHT;
const HIDING_RUN = 100;
const SMALLEST_MOVE = 2;
const SLIDE_MS = 500;

export interface FloatingTopBarHandle {
  followScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** A top bar over a hero: takes on colour and title as the hero leaves, and makes room on the way down the rails. */
export function FloatingTopBar({ title, ref }: { title: string; ref?: Ref<FloatingTopBarHandle> }) {
  const { colors } = useTheme();
  const [height, setHeight] = useState(HERO_HEIGHT);
  const [isHidden, setIsHidden] = useState(false);
  const scrollY = useSharedValue(0);
  const run = useRef({ y: 0, from: 0 });

  const followScroll = useCallback<FloatingTopBarHandle['followScroll']>(
    ({ nativeEvent }) => {
      const { y } = nativeEvent.contentOffset;
      const { current } = run;
      const move = y - current.y;
      if (y < HERO_HEIGHT || (move < -SMALLEST_MOVE && y > HERO_HEIGHT)) {
        setIsHidden(false);
        current.from = y;
      } else if (move > SMALLEST_MOVE && y > HERO_HEIGHT) {
        if (current.from === 0 || y < current.from) current.from = y;
        if (y - current.from >= HIDING_RUN) setIsHidden(true);
      }
      current.y = y;
      scrollY.set(y);
    },
    [scrollY],
  );
  useImperativeHandle(ref, () => ({ followScroll }), [followScroll]);

  const color = colors.background ?? '#000000';
  const clear = hexToRgba(color, 0);
  const bar = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollY.value, [0, HERO_HEIGHT], [clear, color]),
  }));
  const heading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [TITLE_FROM, HERO_HEIGHT], [0, 1], 'clamp'),
  }));
  return (
    <DetailsTopBar
      title={title}
      showAirPlay
      iconBackgroundColor="backgroundAlpha30"
      style={[styles.bar, bar, slide(isHidden ? -height : 0, 0, SLIDE_MS)]}
      titleStyle={heading}
      onFocus={() => setIsHidden(false)}
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
    />
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 } });
