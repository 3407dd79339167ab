import { useMemo } from 'react';
import type { Announce, LeavesKeyboard, MoveAttentionTo, UseAttention } from './types';

export type * from './types';

/** A finger leaves the focus behind where it pressed, but only keys have the browser show it. */
export const useAttention: UseAttention = (view) =>
  useMemo(() => {
    const element = () => view.current as unknown as HTMLElement | null;
    return { isHeld: () => !!element()?.querySelector(':focus-visible'), focusEvents: {} };
  }, [view]);

export const moveAttentionTo: MoveAttentionTo = (view) => {
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true });
};

/** A button takes the focus as soon as the mouse goes down, or a finger has gone up. */
export const leavesKeyboard = { onMouseDown: (event: Event) => event.preventDefault() } as LeavesKeyboard;

export const announce: Announce = () => {};
