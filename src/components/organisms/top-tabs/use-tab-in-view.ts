import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useLatest } from '../../shared/use-latest';
import { offsetThatShows } from './tab-in-view';

const SMALLEST_MOVE = 0.5;

/** Keeps the selected tab of a scrolling row in view. Everything that it needs to know comes from the row's layout. */
export function useTabInView(selectedIndex: number, tabCount: number, margin: number, token: unknown) {
  const scroller = useRef<ScrollView>(null);
  const row = useRef({ offset: 0, viewport: 0, content: 0, tabs: new Map<number, { x: number; width: number }>() });
  const latest = useLatest({ selectedIndex, margin });

  const show = useCallback(() => {
    const { tabs, ...position } = row.current;
    const tab = tabs.get(latest.current.selectedIndex);
    if (!tab || !scroller.current || position.viewport <= 0) return;
    const x = offsetThatShows({ ...position, tab, margin: latest.current.margin });
    if (Math.abs(x - position.offset) <= SMALLEST_MOVE) return;
    scroller.current.scrollTo({ x, animated: false });
    row.current.offset = x;
  }, [latest]);

  // Two frames later the layout has settled.
  const frame = useRef(0);
  const showSoon = useCallback(() => {
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(() => {
      frame.current = requestAnimationFrame(show);
    });
  }, [show]);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them can move the tab out of view.
  useEffect(showSoon, [showSoon, selectedIndex, margin, token, tabCount]);

  return {
    scroller,
    keepTab: (index: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
      row.current.tabs.set(index, { x: layout.x, width: layout.width });
      if (index === selectedIndex) showSoon();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      row.current.offset = nativeEvent.contentOffset.x;
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout.width <= 0) return;
      row.current.viewport = layout.width;
      showSoon();
    },
    onContentSizeChange: (width: number) => {
      if (width <= 0) return;
      row.current.content = width;
      showSoon();
    },
  };
}
