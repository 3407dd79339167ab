import type { View } from '../surface';
import { Focus } from './focus';
import {
  around,
  type Direction,
  firstOf,
  firstResult,
  GROUP,
  holds,
  inReadingOrder,
  isAhead,
  isInWay,
  lookAt,
  offset,
  type Region,
  traps,
  within,
} from './regions';

/** What the system keeps for a view that may be a guide. */
interface Guide {
  destinations?: string[];
  previous?: string;
  /** Where it sends the focus. Without them it's a view like any other. */
  targets?: string[];
}

/** The focus of an Apple television: it goes by what is seen, and straight ahead. */
export class AppleFocus extends Focus {
  private readonly guides = new Map<string, Guide>();
  private preferred?: string;

  protected shift(view: View) {
    const steps = (view.props.transform ?? []) as { translateX?: number; translateY?: number }[];
    const sum = (name: 'translateX' | 'translateY') => steps.reduce((all, step) => all + (Number(step[name]) || 0), 0);
    return { x: sum('translateX'), y: sum('translateY') };
  }
  protected isSeen = ({ props }: View) => Number(props.opacity ?? 1) >= 0.01;

  private guideOf(key: string): Guide {
    const known = this.guides.get(key) ?? {};
    this.guides.set(key, known);
    return known;
  }
  /** The system looks at a guide's properties only now and then: after a layout, a move of the focus, new destinations. */
  private update({ key, view }: Pick<Region, 'key' | 'view'>) {
    const guide = this.guideOf(key);
    const own = view.props.autoFocus ? [...(guide.previous ? [guide.previous] : []), key] : undefined;
    guide.targets = guide.destinations ?? own;
    if (!guide.targets) guide.previous = undefined;
  }
  protected setDestinations(guide: Pick<Region, 'key' | 'view'>, keys: string[]) {
    this.guideOf(guide.key).destinations = keys.length ? keys : undefined;
    this.update(guide);
  }
  /** Where a guide sends the focus. Native groups keep their last item in mind themselves. */
  private targetsOf = ({ key, view }: Region) =>
    view.props === GROUP ? [this.last.get(key) ?? '', key] : this.guides.get(key)?.targets;
  private isGuide = (region: Region) => !!this.targetsOf(region);
  private isOpen = (region: Region) =>
    !around(region).some((group) => this.isGuide(group) && !group.view.props.isTVSelectable);

  protected canTake = (region: Region): boolean =>
    (this.isStop(region) || (!!region.view.props.isTVSelectable && !this.isGuide(region))) &&
    region.frame.right > region.frame.left &&
    region.frame.bottom > region.frame.top &&
    this.isOpen(region);

  private firstIn = (keys: readonly string[]): Region | undefined => {
    for (const region of keys.map(this.find)) {
      if (!region) continue;
      const first = this.canTake(region) ? region : firstOf(inReadingOrder(within(region).filter(this.canTake)));
      if (first) return first;
    }
    return undefined;
  };

  override laidOut(moved: View[]) {
    super.drawn();
    const tags = new Set(moved.map(({ tag }) => String(tag)));
    // Also what can't be seen yet has its place.
    for (const view of moved) this.update({ key: String(view.tag), view });
    super.laidOut(moved);
    for (const region of within(this.root)) {
      const asksAgain = tags.has(region.key) && region.view.props.hasTVPreferredFocus;
      if (asksAgain && this.preferred !== region.key) this.request(region);
    }
  }

  protected request(region: Region) {
    // React Native looks for the page around it, and a dialog stands beside that.
    if (this.window?.name.endsWith('ModalHostView')) return;
    const targets = this.targetsOf(region);
    if (!targets) this.preferred = region.key;
    const next = this.firstIn(targets ?? [region.key]);
    if (next) this.take(next);
  }

  protected remember(from: Region | undefined, to: Region) {
    for (const group of new Set([...around(from), ...around(to)])) {
      if (!from || !group.view.props.autoFocus || !this.isGuide(group)) continue;
      this.guideOf(group.key).previous = from.key;
      this.update(group);
    }
  }

  protected recover() {
    const screens = within(this.root).filter(({ view }) => view.name === 'RNSScreen');
    const before = screens.toReversed().flatMap(({ key }) => this.last.get(key) ?? []);
    const next = this.firstIn([...before, this.preferred ?? '', this.root.key]);
    if (next) this.take(next);
  }

  next(from: Region, direction: Direction) {
    const areas = [...this.scrollersAround(from, direction), this.root];
    const next = firstResult(areas, (area) => this.search(area, from, direction));
    const isTrapped = around(from).some((group) => traps(group, direction) && !holds(group, next));
    return isTrapped ? undefined : next;
  }
  /** A guide hides what lies behind it from the focus. */
  private isCovered(region: Region): boolean {
    const all = within(this.root);
    const { left, top, right, bottom } = region.frame;
    return all.slice(all.indexOf(region) + 1).some(({ frame, ...guide }) => {
      const isOver = frame.left <= left && frame.top <= top && frame.right >= right && frame.bottom >= bottom;
      return isOver && this.isGuide({ frame, ...guide }) && !around(guide.holder).includes(region);
    });
  }

  private entriesOf(region: Region): readonly string[] {
    const { at } = this;
    const remembers = !!region.view.props.autoFocus && !this.guideOf(region.key).destinations;
    // What holds the focus can be entered only after that has left it, and remembers it from then on.
    if (at && remembers && holds(region, at)) return [at.key];
    return this.targetsOf(region) ?? [region.key];
  }

  private search(area: Region, from: Region, direction: Direction): Region | undefined {
    const span = lookAt(from.frame, direction);
    const ahead = within(area).filter((region) => {
      const isTarget = this.isGuide(region) ? !holds(region, from) && this.isOpen(region) : this.canTake(region);
      const other = lookAt(region.frame, direction);
      return isTarget && isAhead(span, other) && isInWay(span, other) && !this.isCovered(region);
    });
    const distance = (region: Region) => Math.max(0, lookAt(region.frame, direction).start - span.end);
    const aside = (region: Region) => offset(span, lookAt(region.frame, direction));
    // A guide stands for all that it holds. Of things equally near it's the one most in line.
    const guides = new Set(ahead.filter(this.isGuide));
    const [nearest] = ahead
      .filter(({ holder }) => !around(holder).some((group) => guides.has(group)))
      .toSorted((one, other) => distance(one) - distance(other) || aside(one) - aside(other));
    return nearest && this.firstIn(this.entriesOf(nearest));
  }
}
