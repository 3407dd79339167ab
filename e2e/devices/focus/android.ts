import { Focus, isScroller } from './focus';
import {
  around,
  type Direction,
  firstOf,
  holds,
  inReadingOrder,
  isAhead,
  isInWay,
  lookAt,
  type Region,
  type Span,
  traps,
} from './regions';

const HERE = { x: 0, y: 0 };

/** Small when it's near: the way there counts more than how far it lies aside. */
const farness = (span: Span, other: Span) =>
  13 * Math.max(0, other.start - span.end) ** 2 + ((span.from + span.to - other.from - other.to) / 2) ** 2;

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
  protected setDestinations = ({ key }: Region, keys: string[]) => void this.destinations.set(key, keys);

  private isGuide = ({ key, view }: Region) => !!view.props.autoFocus || !!this.destinations.get(key)?.length;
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

  /** What the focus can go to: a group that doesn't have it stands for all that it holds. */
  private focusables(region: Region, isOpen = false): Region[] {
    if (this.isClosed(region)) return [];
    if (!isOpen && this.isGuide(region) && !holds(region, this.at)) return [region];
    const inside = inReadingOrder(region.regions).flatMap((inner) => this.focusables(inner));
    if (inside.length && this.scrolls(region)) return inside;
    return this.canTake(region) ? [region, ...inside] : inside;
  }

  private firstIn = (group: Region) => firstOf(this.focusables(group, true).filter((region) => region !== group));

  protected request = (region: Region): boolean => {
    const destinations = this.destinations.get(region.key) ?? [];
    if (destinations.length) {
      const destination = destinations.map(this.find).find(Boolean);
      if (!destination) return false;
      if (this.request(destination)) return true;
    }
    if (region.view.props.autoFocus) {
      const target = this.find(this.last.get(region.key) ?? '') ?? this.firstIn(region);
      return !!target && this.request(target);
    }
    const isOutermost = this.canTake(region) && !this.scrolls(region);
    if (!isOutermost && region.regions.some(this.request)) return true;
    if (!this.canTake(region)) return false;
    this.take(region);
    return true;
  };

  /** The next group that is left takes it, or else the first that can. */
  protected recover(from?: Region) {
    const isGone = from && !this.surface.views.some(({ tag }) => tag === from.view.tag);
    const groups = isGone ? around(from.holder).map(({ key }) => this.find(key)) : [];
    const group = groups.find((region) => region && this.isGuide(region));
    const first = group && this.firstIn(group);
    if (!first || !this.request(first)) this.request(this.root);
  }

  private search(area: Region, direction: Direction): Region | undefined {
    const { at } = this;
    if (!at) return undefined;
    const span = lookAt(at.frame, direction);
    let best: { region: Region; span: Span } | undefined;
    for (const region of this.focusables(area)) {
      const other = lookAt(region.frame, direction);
      if (region === area || region.key === at.key || !isAhead(span, other)) continue;
      const isBetter =
        !best ||
        beats(span, other, best.span, direction) ||
        (!beats(span, best.span, other, direction) && farness(span, other) < farness(span, best.span));
      if (isBetter) best = { region, span: other };
    }
    return best?.region;
  }

  go(direction: Direction) {
    const { at } = this;
    if (!at) {
      this.request(this.root);
      return;
    }
    const isAcross = direction === 'left' || direction === 'right';
    const sign = direction === 'left' || direction === 'up' ? -1 : 1;
    // What scrolls that way has the key first: for what it holds, or to go on by half a page.
    for (const scroller of around(at).filter(this.scrolls)) {
      if (isAcross !== /Horizontal/.test(scroller.view.name)) continue;
      const { left, top, right, bottom } = scroller.frame;
      const half = (sign * (isAcross ? right - left : bottom - top)) / 2;
      const next = this.search(scroller, direction);
      const window = lookAt(scroller.frame, direction);
      if (next && lookAt(next.frame, direction).start < window.end + Math.abs(half)) {
        this.request(next);
        return;
      }
      if (this.scroll(scroller, isAcross ? half : 0, isAcross ? 0 : half)) return;
    }
    const trap = around(at).find((region) => traps(region, direction)) ?? this.root;
    const next = this.search(trap, direction);
    if (next) this.request(next);
  }
}
