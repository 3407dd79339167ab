import type { Surface, View } from '../surface';

export const DIRECTIONS = ['left', 'right', 'up', 'down'] as const;
export type Direction = (typeof DIRECTIONS)[number];

export interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A view in the picture, or a card of a native list, with all that it holds. */
export interface Region {
  /** Stays the same while the view changes. */
  key: string;
  view: View;
  frame: Frame;
  holder?: Region;
  regions: Region[];
  /** Which of its list's cards this is. */
  card?: { rail: number; index: number };
}

const insides = new WeakMap<Region, Region[]>();
/** All that a region holds, each behind what holds it. */
export function within(region: Region): Region[] {
  const known = insides.get(region);
  if (known) return known;
  const inside: Region[] = [];
  const add = (inner: Region) => {
    inside.push(inner);
    inner.regions.forEach(add);
  };
  region.regions.forEach(add);
  insides.set(region, inside);
  return inside;
}
/** The region itself and what holds it, from the inside. */
export const around = (region?: Region): Region[] => (region ? [region, ...around(region.holder)] : []);
export const holds = (region: Region, other?: Region) => around(other).includes(region);

/** A group that remembers its last item, as React Native writes it. */
export const GROUP: View['props'] = { autoFocus: true, isTVSelectable: true };

/** Of some in their order the one that a group begins with. */
export const firstOf = (regions: readonly Region[]): Region | undefined =>
  regions.find(({ view }) => view.props.isDefaultFocusableElement) ?? regions[0];

/** The first answer that there is. */
export function firstResult<Item, Result>(items: readonly Item[], ask: (item: Item) => Result | undefined) {
  for (const item of items) {
    const result = ask(item);
    if (result !== undefined) return result;
  }
  return undefined;
}

/** Line by line, each from the left. */
export function inReadingOrder(regions: readonly Region[]): Region[] {
  const lines: Region[][] = [];
  let end = Number.NEGATIVE_INFINITY;
  for (const region of regions.toSorted((one, other) => one.frame.top - other.frame.top)) {
    if (region.frame.top >= end) lines.push([]);
    lines.at(-1)?.push(region);
    end = Math.max(end, region.frame.bottom);
  }
  return lines.flatMap((line) => line.toSorted((one, other) => one.frame.left - other.frame.left));
}

/** A frame as somebody sees it who looks that way: what is ahead begins later. */
export interface Span {
  start: number;
  end: number;
  from: number;
  to: number;
}
export const lookAt = ({ left, top, right, bottom }: Frame, direction: Direction): Span =>
  ({
    right: { start: left, end: right, from: top, to: bottom },
    left: { start: -right, end: -left, from: top, to: bottom },
    down: { start: top, end: bottom, from: left, to: right },
    up: { start: -bottom, end: -top, from: left, to: right },
  })[direction];
export const isAhead = (span: Span, other: Span) =>
  (span.start < other.start || span.end <= other.start) && span.end < other.end;
/** How far something lies aside. */
export const offset = (span: Span, other: Span) => Math.abs(span.from + span.to - other.from - other.to) / 2;
export const isInWay = (span: Span, other: Span) => other.to > span.from && other.from < span.to;

export const isAcross = (direction: Direction) => direction === 'left' || direction === 'right';

/** Whether it keeps the focus from going that way. */
export const traps = ({ view }: Region, direction: Direction) =>
  !!view.props[`trapFocus${direction[0].toUpperCase()}${direction.slice(1)}`];

/** Of several screens only the last one is there, with those that show through it. */
function shownIn({ name, children }: View): View[] {
  if (name !== 'RNSScreenStack') {
    return children.filter(({ props }) => props.display !== 'none' && props.activityState !== 0);
  }
  const top = children.findLastIndex(({ props }) => !/transparent/i.test(String(props.stackPresentation)));
  return children.slice(Math.max(0, top));
}

const isKeys = ({ name }: View) => name === 'KsKeyboardView';

export interface Placing {
  surface: Surface;
  /** How far something stands from the place that its layout gives it. */
  shift: (view: View) => { x: number; y: number };
  isSeen: (view: View) => boolean;
  /** How far a view has scrolled what it holds. */
  scrolled: (view: View) => { x: number; y: number };
  /** The cards of a native list. */
  cardsOf: (list: Region) => Region[];
}

export function regionOf(drawn: View, placing: Placing, holder?: Region, x = 0, y = 0): Region {
  const view = drawn.name === 'RNFocusableWrapperView' ? { ...drawn, props: GROUP } : drawn;
  const { width, height, pageX, pageY } = placing.surface.placeOf(view);
  const shift = placing.shift(view);
  const [left, top] = [pageX + x + shift.x, pageY + y + shift.y];
  // The search's keys stand above what it finds.
  const frame = isKeys(view)
    ? { left, top: top - 1, right: left + width, bottom: top }
    : { left, top, right: left + width, bottom: top + height };
  const region: Region = { key: String(view.tag), view, frame, holder, regions: [] };
  const scrolled = placing.scrolled(view);
  const inside = [x + shift.x - scrolled.x, y + shift.y - scrolled.y];
  region.regions = [
    ...placing.cardsOf(region),
    ...shownIn(view)
      .filter(placing.isSeen)
      .map((child) => regionOf(child, placing, region, ...inside)),
  ];
  return region;
}
