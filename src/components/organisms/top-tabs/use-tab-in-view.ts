/*
 * Scrolls a strip, without animation, to where its selected tab shows, working from sizes that
 * arrive piecemeal. The returned handlers write offset, viewport, content length and tab boxes
 * into one ref, so measuring causes no new drawing. Layout events and changed arguments schedule a
 * single check, which hands that record to `offsetThatShows` and scrolls if the result differs
 * enough.
 */
import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useLatest } from '../../shared/use-latest';
import { offsetThatShows } from './tab-in-view';

/**
 * A target 0.4 from the current offset is left alone; one 0.6 away is scrolled to.
 */
const SMALLEST_MOVE = 0.5;

const ACROSS = { start: 'x', length: 'width' } as const;
const DOWN = { start: 'y', length: 'height' } as const;

/**
 * Keeps the selected tab of a scrolling row in view, or of a column. Everything that it needs to know comes from their
 * layout.
 */
export function useTabInView(selectedIndex: number, tabCount: number, margin: number, token?: unknown, isRow = true) {
  const { start, length } = isRow ? ACROSS : DOWN;
  const scroller = useRef<ScrollView>(null);
  const row = useRef({ offset: 0, viewport: 0, content: 0, tabs: new Map<number, { x: number; width: number }>() });
  const latest = useLatest({ selectedIndex, margin });

  const show = useCallback(() => {
    const { tabs, ...position } = row.current;
    const tab = tabs.get(latest.current.selectedIndex);
    // A missing measurement schedules another check when it arrives, so giving up here loses
    // nothing.
    if (!tab || !scroller.current || position.viewport <= 0) return;
    const offset = offsetThatShows({ ...position, tab, margin: latest.current.margin });
    if (Math.abs(offset - position.offset) <= SMALLEST_MOVE) return;
    scroller.current.scrollTo({ [start]: offset, animated: false });
    // Set by hand so that a check before the next scroll event starts from here.
    row.current.offset = offset;
  }, [latest, start]);

  // Two frames later the layout has settled.
  const frame = useRef(0);
  const showSoon = useCallback(() => {
    // Both frames share one handle, so a new request cancels the old one at either stage.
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
      // A column's top and height are stored as `x` and `width` too, which spares
      // `offsetThatShows` the direction.
      row.current.tabs.set(index, { x: layout[start], width: layout[length] });
      if (index === selectedIndex) showSoon();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      row.current.offset = nativeEvent.contentOffset[start];
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (layout[length] <= 0) return;
      row.current.viewport = layout[length];
      showSoon();
    },
    onContentSizeChange: (width: number, height: number) => {
      const content = isRow ? width : height;
      if (content <= 0) return;
      row.current.content = content;
      showSoon();
    },
  };
}
