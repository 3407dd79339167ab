import { useCallback, useEffect, useMemo } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useLatest } from '../../components';
import { debounce } from '../../utils';

const REST_MS = 150;

/**
 * A list tells only once that its end is near, and never again while it stays as long as it is: a page of rails that stay
 * empty would end the catalog. So whenever the viewer comes to rest near the end, the next page is asked for again.
 */
export function useAskAgainAtRest(loadMore: (() => void) | undefined, endThreshold: number) {
  const latest = useLatest({ loadMore, endThreshold });
  const askAgain = useMemo(
    () =>
      debounce(({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
        const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
        if (left <= latest.current.endThreshold * layoutMeasurement.height) latest.current.loadMore?.();
      }, REST_MS),
    [latest],
  );
  useEffect(() => askAgain.cancel, [askAgain]);
  return useCallback((event: NativeScrollEvent) => askAgain(event), [askAgain]);
}
