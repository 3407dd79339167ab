import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Near the top of a page its bar is always there. */
const TOP = 50;
const HIDING_RUN = 30;
/** Smaller movements are a finger's trembling. */
const SMALLEST_MOVE = 2;

/** Hides a bar while the viewer scrolls down, and brings it back with the first move upwards. */
export function useHidingBar() {
  const [isHidden, setIsHidden] = useState(false);
  const scroll = useRef({ y: 0, isDown: false });

  const followScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const { current } = scroll;
    const move = y - current.y;
    if (Math.abs(move) > SMALLEST_MOVE) current.isDown = move > 0;
    current.y = y;
    if (y <= TOP || !current.isDown) setIsHidden(false);
    else if (y >= TOP + HIDING_RUN) setIsHidden(true);
  }, []);

  const reveal = useCallback(() => setIsHidden(false), []);
  /** For a list that has changed below the viewer. */
  const revealAtTop = useCallback(() => {
    if (scroll.current.y <= TOP) setIsHidden(false);
  }, []);
  return { isHidden, followScroll, reveal, revealAtTop };
}
