import { useMemo } from 'react';
import { isMouseMoved, underMouse } from '../host/browser/mouse';
import type { Announce, LeavesKeyboard, MoveAttentionTo, UseAttention, WithMouse, WithoutPointer } from './types';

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

export const withMouse: WithMouse = (onMove) => ({
  onPointerMove: ({ nativeEvent }) => {
    if (isMouseMoved(nativeEvent as unknown as PointerEvent)) onMove();
  },
});
export const withoutPointer = { cursor: 'none' } as object as WithoutPointer;
