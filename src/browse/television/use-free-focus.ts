import { useCallback, useEffect } from 'react';
import { useDrawerStore, useIsScreenCurrent, useLatest } from '../../components';

/**
 * Whether a page may still take the focus that it has asked for a while ago: the viewer may have gone to another page or
 * into the menu since.
 */
export function useIsFocusFree(): () => boolean {
  const isCurrent = useLatest(useIsScreenCurrent());
  return useCallback(() => isCurrent.current && useDrawerStore.getState().drawerStatus !== 'open', [isCurrent]);
}

/** Runs after a pause, at first and whenever the trigger changes, unless the focus is elsewhere by then. */
export function useLateFocus(takeFocus: () => void, delayMs: number, trigger: unknown): void {
  const isFree = useIsFocusFree();
  const latest = useLatest(takeFocus);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger only says when
  useEffect(() => {
    const timer = setTimeout(() => isFree() && latest.current(), delayMs);
    return () => clearTimeout(timer);
  }, [trigger, delayMs, isFree, latest]);
}
