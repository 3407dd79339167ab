import { isField } from '../surface';
import { Focus, isScroller } from './focus';
import {
  around,
  type Direction,
  firstOf,
  firstResult,
  holds,
  inReadingOrder,
  isAcross,
  isAhead,
  isInWay,
  lookAt,
  offset,
  type Region,
  type Span,
  traps,
} from './regions';

const HERE = { x: 0, y: 0 };

/** Small when it's near: the way there counts more than how far it lies aside. */
const farness = (span: Span, other: Span) => 13 * Math.max(0, other.start - span.end) ** 2 + offset(span, other) ** 2;

/** Whether what lies straight ahead wins against what lies aside. */
function beats(span: Span, one: Span, other: Span, direction: Direction): boolean {
  if (!isInWay(span, one) || isInWay(span, other)) return false;
  if (span.end > other.start || direction === 'left' || direction === 'right') return true;
  return Math.max(0, one.start - span.end) < Math.max(1, other.end - span.end);
}

/** Android's focus: it goes by layout alone, and sees nothing of what was moved by `transform` or has faded out. */
export class AndroidFocus extends Focus {
  private readonly destinations = new Map<string, string[]>();

  protected shift = () => HERE;
  protected isSeen = () => true;
  protected setDestinations = ({ key }: Pick<Region, 'key'>, keys: string[]) => void this.destinations.set(key, keys);

  /** The same word of a text field is about the keyboard. */
  private remembers = ({ view }: Region) => !!view.props.autoFocus && !isField(view);
  private isGuide = (region: Region) => this.remembers(region) || !!this.destinations.get(region.key)?.length;
  // A flag that was given once and is taken back counts as false.
  private isClosed = ({ view }: Region) => 'tvFocusable' in view.props && !view.props.tvFocusable;

  /** A text can be scrolled: it has the focus where nothing in it can. */
  private scrolls = (region: Region) => isScroller(region) && region.view.props.scrollEnabled !== false;

  protected canTake = (region: Region): boolean => {
    const { props } = region.view;
    const isDisabled = (props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;
    const { left, top, right, bottom } = region.frame;
    const isStop = this.isStop(region) || !!(props.focusable ?? props.hasTVPreferredFocus) || this.scrolls(region);
    return isStop && !isDisabled && right > left && bottom > top && !around(region).some(this.isClosed);
  };

  /** What the focus can go to from a place: a group around others stands for all that it holds. */
  private focusables(region: Region, from?: Region, isOpen = false): Region[] {
    if (this.isClosed(region)) return [];
    if (!isOpen && this.isGuide(region) && !holds(region, from)) return [region];
    const inside = inReadingOrder(region.regions).flatMap((inner) => this.focusables(inner, from));
    if (inside.length && this.scrolls(region)) return inside;
    return this.canTake(region) ? [region, ...inside] : inside;
  }
  private firstIn = (group: Region) =>
    firstOf(this.focusables(group, undefined, true).filter((region) => region !== group));

  /** What gets the focus when this is asked to take it. */
  private resolve = (region: Region): Region | undefined => {
    const destinations = this.destinations.get(region.key) ?? [];
    if (destinations.length) {
      const destination = destinations.map(this.find).find(Boolean);
      const target = destination && this.resolve(destination);
      if (target || !destination) return target;
    }
    if (this.remembers(region)) {
      const last = this.find(this.last.get(region.key) ?? '');
      // It's asked as long as it's there, whether or not it can take the focus.
      if (last) return this.resolve(last) ?? last;
      const first = this.firstIn(region);
      return first && this.resolve(first);
    }
    const own = this.canTake(region) ? region : undefined;
    return own && !this.scrolls(region) ? own : (firstResult(region.regions, this.resolve) ?? own);
  };

  protected request(region: Region) {
    const target = this.resolve(region);
    if (target && this.canTake(target)) this.take(target);
  }

  /** The next group that is left takes it, or else the first that can. */
  protected recover(from?: Region) {
    const isGone = from && !this.surface.views.some(({ tag }) => tag === from.view.tag);
    const groups = isGone ? around(from.holder).flatMap(({ key }) => this.find(key) ?? []) : [];
    const group = groups.find(this.isGuide);
    this.request((group && this.firstIn(group)) ?? this.root);
  }

  private search(area: Region, from: Region, direction: Direction): Region | undefined {
    const span = lookAt(from.frame, direction);
    let best: { region: Region; span: Span } | undefined;
    for (const region of this.focusables(area, from)) {
      const other = lookAt(region.frame, direction);
      if (region === area || region === from || !isAhead(span, other)) continue;
      const isBetter =
        !best ||
        beats(span, other, best.span, direction) ||
        (!beats(span, best.span, other, direction) && farness(span, other) < farness(span, best.span));
      if (isBetter) best = { region, span: other };
    }
    return best && this.resolve(best.region);
  }

  next(from: Region, direction: Direction) {
    const trap = around(from).find((region) => traps(region, direction)) ?? this.root;
    const areas = [...this.scrollersAround(from, direction), trap];
    return firstResult(areas, (area) => this.search(area, from, direction));
  }

  override go(direction: Direction) {
    const { at } = this;
    const scroller = at && this.scrollersAround(at, direction).find(this.scrolls);
    const next = at && this.next(at, direction);
    // A page goes on by its half before the focus leaves it.
    if (scroller && !(next && holds(scroller, next))) {
      const { left, top, right, bottom } = scroller.frame;
      const half = (direction === 'left' || direction === 'up' ? -1 : 1) / 2;
      const [x, y] = isAcross(direction) ? [half * (right - left), 0] : [0, half * (bottom - top)];
      if (this.scroll(scroller, x, y)) return;
    }
    super.go(direction);
  }
}
