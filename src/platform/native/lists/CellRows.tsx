import {
  type ComponentType,
  type KeyboardEvent,
  memo,
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from 'react-native-web';
import { focusFrame, ownFocusLook } from '../../focus';
import { WHEEL } from '../../focus/browser/pointer';
import { Pressable } from '../../host/browser/pressables';
import { pageComponent } from '../page-components';
import { type CellRow, scrollToCard } from './row-layout';
import { LIST_CELL, type ListCellProps, type NativeCatalogItem } from './types';
import { cellMark, useMouse } from './use-mouse';

/** Rows and cards drawn beyond the window, so that they're there when the focus arrives. */
const MARGIN = 1;
/** How much of a row shows before its first card. */
const EDGE = 12;

const PASSING_MS = 150;

/** A key that's held down comes back sooner than a move would end: then the list jumps. */
const MOVE_TIME = '--list-move-time';

interface RowPlace {
  /** The card that has the focus, or gets it when it comes back. */
  card: number;
  /** What that card shows. Lists change, and the focus goes with it. */
  item?: string;
  scrolled: number;
}
const ROW_START: RowPlace = { card: 0, scrolled: 0 };

interface Place {
  row: string | undefined;
  /** For when the row has left the list. */
  rowIndex: number;
  /** The row that stands at the top. It's the same, unless a mouse has found a card below. */
  top?: string;
  /** By row. */
  rows: ReadonlyMap<string, RowPlace>;
}

export interface CellRowsHandle {
  scrollToTop: () => void;
}

interface Props {
  layOut: (width: number) => CellRow[];
  /** In a grid the focus stays in its column; a rail is entered where it was left. */
  isGrid?: boolean;
  /** Of the list only the edge shows. */
  isBelowHero?: boolean;
  renderHeader?: (row: CellRow) => ReactNode;
  onFocused: (row: CellRow, rowIndex: number, item: NativeCatalogItem, card: number) => void;
  onPress: (row: CellRow, rowIndex: number, item: NativeCatalogItem, card: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CellRowsHandle>;
}

/**
 * Rows of cards for a remote control, of which only those in sight are drawn. One frame has the focus for all cards and
 * moves from one to the next: so no key waits for a card that has yet to be drawn, however long it's held down.
 */
export function CellRows({ layOut, isGrid = false, isBelowHero, renderHeader, onFocused, onPress, style, ref }: Props) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const rows = useMemo(() => (width > 0 ? layOut(width) : []), [layOut, width]);
  const [place, setPlace] = useState<Place>({ row: undefined, rowIndex: 0, rows: new Map() });

  const found = rows.findIndex(({ id }) => id === place.row);
  const current = found < 0 ? Math.max(Math.min(place.rowIndex, rows.length - 1), 0) : found;
  const foundTop = rows.findIndex(({ id }) => id === place.top);
  const top = foundTop < 0 ? current : foundTop;
  const scrollTo = (row: CellRow, card: number, scrolled: number) =>
    isGrid ? 0 : scrollToCard(row, card, width, scrolled);
  const isAt = (row: CellRow, card: number) => {
    const known = place.rows.get(row.id);
    return known?.card === card && known.item === row.items[card].id;
  };
  const placeIn = (row: CellRow, places = place.rows) => {
    const { card, item, scrolled } = places.get(row.id) ?? ROW_START;
    if (row.items[card]?.id === item) return { card, scrolled };
    const moved = row.items.findIndex(({ id }) => id === item);
    if (moved < 0) return { card: Math.min(card, row.items.length - 1), scrolled };
    return { card: moved, scrolled: scrollTo(row, moved, scrolled) };
  };

  const take = (rowIndex: number, card: number, scrolled: number, newTop: number) => {
    const row = rows[rowIndex];
    const places = new Map(place.rows).set(row.id, { card, item: row.items[card].id, scrolled });
    setPlace({ row: row.id, rowIndex, top: rows[newTop].id, rows: places });
  };
  const go = (rowIndex: number, wanted: number) => {
    const row = rows[rowIndex];
    const card = Math.min(wanted, row.items.length - 1);
    take(rowIndex, card, scrollTo(row, card, placeIn(row).scrolled), rowIndex);
    onFocused(row, rowIndex, row.items[card], card);
  };
  /** For a mouse no row goes up or down: the page, which makes room for what it hears of, hears only of the top one. */
  const stay = (rowIndex: number, card: number, scrolled = placeIn(rows[rowIndex]).scrolled) => {
    const row = rows[rowIndex];
    take(rowIndex, card, scrolled, top);
    if (isGrid || (rowIndex === top && !isBelowHero)) onFocused(row, rowIndex, row.items[card], card);
  };
  const latest = useRef({ go });
  useLayoutEffect(() => {
    latest.current = { go };
  });
  useImperativeHandle(ref, () => ({ scrollToTop: () => latest.current.go(0, 0) }), []);

  // Rows that only pass by under a held key are sketched: their cards are drawn where the key is released.
  const [isPassing, setIsPassing] = useState(false);
  const passing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(passing.current), []);
  const pass = () => {
    setIsPassing(true);
    clearTimeout(passing.current);
    passing.current = setTimeout(setIsPassing, PASSING_MS, false);
  };

  const row = rows[current] as CellRow | undefined;
  const move = (event: KeyboardEvent<HTMLElement>) => {
    if (!row || event.altKey || event.ctrlKey || event.metaKey) return;
    const { card, scrolled } = placeIn(row);
    // A wheel turns the list, and not from the card on that the mouse has found.
    const isWheel = event.code === WHEEL;
    const from = isWheel ? top : current;
    const enter = (next: number) => next in rows && ([next, isGrid ? card : placeIn(rows[next]).card] as const);
    const targets: Record<string, readonly [row: number, card: number] | false> = {
      ArrowLeft: card > 0 && [current, card - 1],
      ArrowRight: card < row.items.length - 1 && [current, card + 1],
      ArrowUp: enter(from - 1),
      ArrowDown: enter(isWheel && isBelowHero ? from : from + 1),
    };
    const target = targets[event.key];
    if (!target) return; // it leads out of the list
    event.preventDefault();
    if (event.repeat && target[0] !== current) pass();
    if (event.repeat) event.currentTarget.style.setProperty(MOVE_TIME, '0ms');
    else event.currentTarget.style.removeProperty(MOVE_TIME);
    if (isWheel && event.key !== 'ArrowUp' && event.key !== 'ArrowDown') {
      stay(...target, scrollTo(row, target[1], scrolled));
    } else go(...target);
  };

  const mouse = useMouse(rows, {
    point: stay,
    press: (index, card) => onPress(rows[index], index, rows[index].items[card], card),
  });

  // The frame moves at once; new rows are drawn when there's time, and sketched until then.
  const drawn = useDeferredValue(top);
  const drawnPlaces = useDeferredValue(place.rows);
  const isNear = (index: number, center: number) =>
    index >= center - MARGIN &&
    (index <= center || rows[index].top < rows[center].top + height + MARGIN * rows[center].height);
  return (
    <View
      style={[styles.list, style]}
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        // A page that another one covers has no size, and keeps its cards and the focus all the same.
        if (layout.width > 0 && layout.height > 0) setSize(layout);
      }}
      {...({ onKeyDown: move } as object)}
      {...mouse.handlers}
    >
      <View style={[styles.content, { transform: [{ translateY: -(rows[top]?.top ?? 0) }] }]}>
        {rows.map(
          (one, index) =>
            (isNear(index, drawn) || isNear(index, top)) && (
              <Row
                key={one.id}
                row={one}
                width={width}
                scrolled={placeIn(one, drawnPlaces).scrolled}
                isPassing={isPassing || !isNear(index, drawn)}
                renderHeader={renderHeader}
              />
            ),
        )}
        {row && (
          <Frame
            ref={mouse.frame}
            row={row}
            place={placeIn(row)}
            isElsewhere={!isAt(row, placeIn(row).card)}
            onFocus={() => mouse.isPointing.current || (isBelowHero ? go : stay)(current, placeIn(row).card)}
            onPress={() => onPress(row, current, row.items[placeIn(row).card], placeIn(row).card)}
          />
        )}
      </View>
    </View>
  );
}

/** Cards that go off at the left leave softly, before they come under what stands beside the list. */
const fadeIn = (width: number) =>
  ({ maskImage: `linear-gradient(to right, transparent, #000 ${width}px)` }) as unknown as ViewStyle;

const cellId = (row: CellRow, card: number) => `cell-${row.id}-${card}`;

interface FrameProps {
  row: CellRow;
  place: RowPlace;
  /** The card has another place than when it got the focus, or another one has taken that. */
  isElsewhere: boolean;
  onFocus: () => void;
  onPress: () => void;
  ref: Ref<HTMLElement>;
}

function Frame({ row, place: { card, scrolled }, isElsewhere, onFocus, onPress, ref }: FrameProps) {
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    if (isFocused && isElsewhere) onFocus();
  }, [isFocused, isElsewhere, onFocus]);
  const x = row.left + card * (row.cardWidth + row.gap) - scrolled;
  const box = {
    top: row.top + row.cardsTop,
    width: row.cardWidth,
    height: row.cardHeight,
    borderRadius: row.radius,
    transform: [{ translateX: x }],
  };
  return (
    <Pressable
      {...ownFocusLook}
      ref={ref as Ref<never>}
      role="link"
      aria-labelledby={cellId(row, card)}
      onFocus={() => {
        setIsFocused(true);
        onFocus();
      }}
      onBlur={() => setIsFocused(false)}
      onPress={onPress}
      style={[styles.frame, box, isFocused && focusFrame]}
    />
  );
}

interface RowProps {
  row: CellRow;
  width: number;
  scrolled: number;
  isPassing: boolean;
  renderHeader?: (row: CellRow) => ReactNode;
}

const Row = memo(function Row({ row, width, scrolled, isPassing, renderHeader }: RowProps) {
  const [isDrawn, setIsDrawn] = useState(!isPassing);
  if (!isPassing && !isDrawn) setIsDrawn(true);
  const step = row.cardWidth + row.gap;
  const first = Math.max(Math.floor((scrolled - row.left) / step) - MARGIN, 0);
  const last = Math.ceil((scrolled + width - row.left) / step) + MARGIN;
  return (
    <View style={[styles.row, { top: row.top, height: row.height, width }]}>
      {renderHeader?.(row)}
      <View
        style={[
          styles.window,
          { top: row.cardsTop, left: row.windowLeft - EDGE },
          scrolled > 0 && fadeIn(row.left - row.windowLeft + EDGE),
        ]}
      >
        <View style={[styles.cards, { transform: [{ translateX: row.left - row.windowLeft + EDGE - scrolled }] }]}>
          {row.items.slice(first, last).map((item, place) => {
            const index = first + place;
            const key = `${item.id}-${index}`;
            return isDrawn ? (
              <Cell key={key} row={row} item={item} index={index} />
            ) : (
              <View
                key={key}
                style={[
                  styles.sketch,
                  { left: index * step, width: row.cardWidth, height: row.cardHeight, borderRadius: row.radius },
                ]}
              />
            );
          })}
        </View>
      </View>
    </View>
  );
});

const Cell = memo(function Cell({ row, item, index }: { row: CellRow; item: NativeCatalogItem; index: number }) {
  const [Card] = useState<ComponentType<ListCellProps> | null>(() => pageComponent<ListCellProps>(LIST_CELL));
  const data = useMemo(() => ({ ...item, calculatedAspectRatio: row.aspectRatio }), [item, row.aspectRatio]);
  return (
    <View
      {...cellMark(row, index)}
      id={cellId(row, index)}
      style={[styles.cell, { left: index * (row.cardWidth + row.gap), width: row.cardWidth }]}
    >
      {Card && <Card data={data} resourceWidth={row.cardWidth} index={index} />}
    </View>
  );
});

const MOVE = {
  transitionProperty: 'transform',
  transitionDuration: `var(${MOVE_TIME}, 150ms)`,
  willChange: 'transform',
} as unknown as ViewStyle;
const styles = StyleSheet.create({
  // Only cut off, because nothing but the focus may scroll it. The frame of a card at the side is whole.
  list: { overflowY: 'clip' } as ViewStyle,
  window: { position: 'absolute', right: 0, bottom: 0, overflowX: 'clip' } as ViewStyle,
  content: { ...MOVE, position: 'absolute', top: 0, left: 0, right: 0 },
  row: { position: 'absolute', left: 0 },
  cards: MOVE,
  cell: { position: 'absolute', top: 0, cursor: 'pointer' },
  sketch: { position: 'absolute', top: 0, backgroundColor: '#ffffff14' },
  // A mouse presses the card, and not a frame that is still on its way there.
  frame: { ...MOVE, position: 'absolute', left: 0, pointerEvents: 'none' },
});
