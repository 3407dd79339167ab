import { useEffect, useState } from 'react';
import type { CardFooterStyle } from '../../../theme';

const EXPAND_MS = 500;

/** Opens a card's texts some time after it took the focus, and closes them as soon as it loses it. */
export function useFocusExpansion(focused: boolean, style: CardFooterStyle) {
  const { expandOnFocus = false, expandDelay = 0, expandDuration = EXPAND_MS } = style;
  const { collapseDuration = expandDuration } = style;
  const [delayIsOver, setDelayIsOver] = useState(false);
  const isWanted = expandOnFocus && focused;
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => setDelayIsOver(true), expandDelay);
    return () => {
      clearTimeout(timer);
      setDelayIsOver(false);
    };
  }, [isWanted, expandDelay]);
  return { expanded: isWanted && delayIsOver, duration: isWanted ? expandDuration : collapseDuration };
}
