import { useLayoutEffect, useRef, useState } from 'react';
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { AutoPlayInput } from './types';
import { useAutoPlayCarouselHelper } from './use-autoplay';
import { useCopies } from './use-copies';
import { useFirstPlaces } from './use-first-places';
import { useWrap } from './use-wrap';

interface BannerRow extends Omit<AutoPlayInput, 'currentIndexRef'> {
  /** The row has a width and banners. */
  isReady: boolean;
  /** From one place to the next. */
  step: number;
  cardsVisible?: number;
  /** Follows the row, in points from its beginning. */
  scrollPosition: Animated.Value;
}

/** Where a row of banners stands, and whatever moves it: a finger, the focus, time, and the way round. */
export function useBannerRow({ isReady, step, cardsVisible, scrollPosition, ...row }: BannerRow) {
  const { loop, flatListRef } = row;
  // The place at the start edge, and the item there, which the dots show.
  const currentIndexRef = useRef(loop.start);
  const [shownItem, setShownItem] = useState(0);
  const copies = useCopies(currentIndexRef);
  const { isDrawn, drawAll } = useFirstPlaces(loop, cardsVisible);
  const wrap = useWrap({ ...row, currentIndexRef });

  // Other banners begin at the first one; a new width keeps the banner that stands there.
  const drawnLoop = useRef(loop);
  useLayoutEffect(() => {
    if (drawnLoop.current !== loop) currentIndexRef.current = loop.start;
    drawnLoop.current = loop;
    const place = currentIndexRef.current;
    setShownItem(loop.itemAt(place));
    scrollPosition.setValue(place * step);
    if (isReady) flatListRef.current?.scrollToOffset({ offset: place * step, animated: false });
  }, [loop, step, isReady, scrollPosition, flatListRef]);

  const { isStepping, handleUserInteraction, resumeAutoplay } = useAutoPlayCarouselHelper({ ...row, currentIndexRef });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isReady || loop.length === 1) return;
    const x = Math.max(0, nativeEvent.contentOffset.x);
    const place = Math.min(Math.round(x / step), loop.length - 1);
    if (place !== loop.start) drawAll();
    currentIndexRef.current = place;
    setShownItem(loop.itemAt(place));
    copies.follow(place);
    scrollPosition.setValue(x);
    wrap.onScroll(place);
  };
  const hold = () => {
    drawAll();
    handleUserInteraction();
    wrap.hold();
  };
  const release = () => {
    resumeAutoplay();
    wrap.release();
  };
  return { shownItem, isStepping, isDrawn, keepCopy: copies.keep, onFocus: wrap.onFocus, follow, hold, release };
}
