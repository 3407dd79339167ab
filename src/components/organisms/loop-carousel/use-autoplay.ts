import { useCallback, useEffect, useRef, useState } from 'react';
import { device } from '../../../platform/device';
import { isArrow, useRemoteEvents } from '../../../platform/focus';
import { useDrawerStore } from '../../shared/drawer-store';
import { useLatest } from '../../shared/use-latest';
import type { AutoPlay, AutoPlayInput } from './types';

const FOCUS_DELAY_MS = 50;
/** How long after the focus the row still moves. */
const SETTLING_MS = 100;
const KEY_PAUSE_MS = 100;

/** Calls the latest `turn` again and again while active. Stopping and starting again gives a whole period. */
function useTurns(isActive: boolean, periodMs: number, turn: () => void) {
  const latestTurn = useLatest(turn);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = useCallback(() => clearInterval(timer.current), []);
  const start = useCallback(() => {
    clearInterval(timer.current);
    if (isActive) timer.current = setInterval(() => latestTurn.current(), periodMs);
  }, [isActive, periodMs, latestTurn]);
  useEffect(() => {
    start();
    return stop;
  }, [start, stop]);
  return { start, stop };
}

/** Brings the next banner, and after the last place the first one at once. Answers where that is. */
function scrollOn({ flatListRef, currentIndexRef, loop }: AutoPlayInput): number | undefined {
  if (!flatListRef.current) return undefined;
  const next = currentIndexRef.current + 1;
  const isAtEnd = next >= loop.length;
  const index = isAtEnd ? loop.start : next;
  try {
    flatListRef.current.scrollToIndex({ index, animated: !isAtEnd });
  } catch {
    return undefined; // without a layout there's nothing to move yet
  }
  currentIndexRef.current = index;
  return index;
}

/** Moves on while the carousel is in view and nobody holds it. */
export function useAutoPlayCarouselHelperHandset(input: AutoPlayInput): AutoPlay {
  const { autoPlay, autoPlayInterval, loop, isHeroVisible = true, isPreviewBannerActive } = input;
  const isAutoplayActive = autoPlay && isHeroVisible && isPreviewBannerActive && loop.length > 2;
  const { start, stop } = useTurns(isAutoplayActive, autoPlayInterval, () => {
    if (!input.isHeld()) scrollOn(input);
  });
  return { isAutoplayActive, isStepping: false, handleUserInteraction: stop, resumeAutoplay: start };
}

/** Moves the focus from banner to banner, unless the viewer moves it or has the menu open. */
export function useAutoPlayCarouselHelperTV(input: AutoPlayInput): AutoPlay {
  const { autoPlay, autoPlayInterval, loop, isPreviewBannerActive, resourceWidth, resourceCardRefs } = input;
  const isWatched = useDrawerStore(({ drawerStatus }) => drawerStatus !== 'open') && !!input.isHeroVisible && autoPlay;
  const isAutoplayActive = isWatched && isPreviewBannerActive && loop.length > 1 && resourceWidth > 0;

  const [isStepping, setIsStepping] = useState(false);
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(later.current), []);
  const { start, stop } = useTurns(isAutoplayActive, autoPlayInterval, () => {
    const index = scrollOn(input);
    if (index === undefined) return;
    setIsStepping(true);
    clearTimeout(later.current);
    later.current = setTimeout(() => {
      resourceCardRefs.current.get(index)?.requestTVFocus?.();
      later.current = setTimeout(() => setIsStepping(false), SETTLING_MS);
    }, FOCUS_DELAY_MS);
  });

  const latestStart = useLatest(start);
  useRemoteEvents((event) => {
    if (!isWatched || !isArrow(event)) return;
    stop();
    setIsStepping(false);
    clearTimeout(later.current);
    later.current = setTimeout(() => latestStart.current(), KEY_PAUSE_MS);
  });
  return { isAutoplayActive, isStepping, handleUserInteraction: stop, resumeAutoplay: start };
}

/** The device's way to play, the same for the whole life of a carousel. */
export function useAutoPlayCarouselHelper(input: AutoPlayInput): AutoPlay {
  const [useVariant] = useState(() => (device.isTV ? useAutoPlayCarouselHelperTV : useAutoPlayCarouselHelperHandset));
  return useVariant(input);
}
