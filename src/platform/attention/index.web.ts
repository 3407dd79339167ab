import { useEffect, useMemo, useRef } from 'react';
import { isMouseMoved, underMouse } from '../host/browser/mouse';
import { chosenByKeys, inFront } from '../host/browser/page-scrolling';
import type {
  Announce,
  LeavesKeyboard,
  MoveAttentionTo,
  UseAttention,
  UsePageKey,
  WithMouse,
  WithoutPointer,
  WithoutSelection,
} from './types';

export type * from './types';

const CONTROL = 'button, a, [tabindex], .row-button';

/** A finger leaves the focus behind where it pressed, but only keys have the browser show it. */
export const useAttention: UseAttention = (view) =>
  useMemo(() => {
    const isHeld = () => {
      const element = view.current as unknown as HTMLElement | null;
      const pointed = underMouse()?.closest(CONTROL);
      return !!element && (!!element.querySelector(':focus-visible') || (!!pointed && element.contains(pointed)));
    };
    return { isHeld, focusEvents: {} };
  }, [view]);

export const moveAttentionTo: MoveAttentionTo = (view) => {
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
};

/** A button takes the focus as soon as the mouse goes down, or a finger has gone up. */
export const leavesKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as LeavesKeyboard;

export const announce: Announce = () => {};

const MOVED_BY_ARROWS = '[role="slider"], input, textarea';

export const usePageKey: UsePageKey = (view, key, onPress) => {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });
  useEffect(() => {
    if (!key) return;
    const follow = (event: KeyboardEvent) => {
      if (event.key !== key || event.altKey || event.ctrlKey || event.metaKey) return;
      const isNeeded = key === ' ' ? chosenByKeys() : chosenByKeys()?.matches(MOVED_BY_ARROWS);
      const element = view?.current as unknown as Element | null | undefined;
      if (isNeeded || !element?.contains(inFront())) return;
      // Neither does a button that a mouse has pressed last act once more, nor the page move.
      event.preventDefault();
      event.stopPropagation();
      if (!event.repeat) latest.current();
    };
    window.addEventListener('keydown', follow, true);
    return () => window.removeEventListener('keydown', follow, true);
  }, [view, key]);
};

export const withMouse: WithMouse = (onMove) => ({
  onPointerMove: ({ nativeEvent }) => {
    if (isMouseMoved(nativeEvent as unknown as PointerEvent)) onMove();
  },
});
export const withoutPointer = { cursor: 'none' } as object as WithoutPointer;
export const withoutSelection = { userSelect: 'none' } as object as WithoutSelection;
