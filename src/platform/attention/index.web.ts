import { useMemo } from 'react';
import type { Announce, MoveAttentionTo, UseAttention } from './types';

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

export const announce: Announce = () => {};
