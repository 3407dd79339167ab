import { useCallback, useEffect, useRef, useState } from 'react';

type FocusHandler<Event> = (event: Event) => void;

/**
 * Focus of one focusable element. The caller hands `onFocusHandle` and `onBlurHandle`, which keep their identity, to
 * its view. With `handleFocusOwn` the state also follows the given flag, for elements whose parent holds the focus.
 */
export const useFocus = <Event = unknown>(
  isFocused = false,
  onFocus?: FocusHandler<Event> | null,
  onBlur?: FocusHandler<Event> | null,
  handleFocusOwn = false,
  onFocusChange?: ((focused: boolean) => void) | null,
  /** Names the element for whoever debugs focus. */
  _key?: string,
) => {
  const [focused, setFocused] = useState(isFocused);
  const [givenFlag, setGivenFlag] = useState(isFocused);
  if (givenFlag !== isFocused) {
    setGivenFlag(isFocused);
    if (handleFocusOwn) setFocused(isFocused);
  }

  const latest = useRef({ onFocus, onBlur, onFocusChange });
  useEffect(() => {
    latest.current = { onFocus, onBlur, onFocusChange };
  });

  const reported = useRef(focused);
  useEffect(() => {
    if (reported.current === focused) return;
    reported.current = focused;
    latest.current.onFocusChange?.(focused);
  }, [focused]);

  const onFocusHandle = useCallback((event: Event) => {
    setFocused(true);
    latest.current.onFocus?.(event);
  }, []);
  const onBlurHandle = useCallback((event: Event) => {
    setFocused(false);
    latest.current.onBlur?.(event);
  }, []);
  return { focused, onFocusHandle, onBlurHandle };
};
