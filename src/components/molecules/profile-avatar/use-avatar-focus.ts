import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useLatest } from '../../shared/use-latest';

const PREFERRED_FOCUS_DELAY_MS = 100;

interface Options {
  /** Drives the state from outside when given. */
  isFocused?: boolean;
  hasPreferredFocus: boolean;
  onFocus?: () => void;
}

/** Only televisions have it. */
export const requestFocus = (view: View | null) => view?.requestTVFocus?.();

/** The focused look of an avatar, and the focus that it asks for when shown. */
export function useAvatarFocus(target: RefObject<View | null>, { isFocused, hasPreferredFocus, onFocus }: Options) {
  const [focused, setFocused] = useState(isFocused ?? false);
  const [givenFlag, setGivenFlag] = useState(isFocused);
  if (givenFlag !== isFocused) {
    setGivenFlag(isFocused);
    if (isFocused !== undefined) setFocused(isFocused);
  }

  /** It has had the focus that it prefers: from then on the viewer moves it. */
  const isServed = useRef(false);
  const latestOnFocus = useLatest(onFocus);
  useEffect(() => {
    if (!hasPreferredFocus) return;
    isServed.current = false;
    const timer = setTimeout(() => {
      if (!target.current || isServed.current) return;
      requestFocus(target.current);
      setFocused(true);
      latestOnFocus.current?.();
    }, PREFERRED_FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasPreferredFocus, target, latestOnFocus]);

  return {
    focused,
    setFocused: (hasFocus: boolean) => {
      isServed.current ||= hasFocus;
      setFocused(hasFocus);
    },
  };
}
