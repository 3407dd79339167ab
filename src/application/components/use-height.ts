import { useCallback, useLayoutEffect, useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

/**
 * Props for a view whose height others wait for. It's told before the view is first painted, so that they are drawn with
 * it; `onLayout` alone comes a frame later, which then shows the view without them.
 */
export function useHeight(keep: (height: number) => void) {
  const ref = useRef<View>(null);
  const tell = useCallback((height = 0) => void (height > 0 && keep(height)), [keep]);
  useLayoutEffect(() => tell(ref.current?.getBoundingClientRect().height), [tell]);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => tell(nativeEvent.layout.height), [tell]);
  return { ref, onLayout };
}
