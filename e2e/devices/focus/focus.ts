import type { Surface, View, Watcher } from '../surface';
import { NativeCards } from './cards';
import type { Film } from './film';
import {
  around,
  DIRECTIONS,
  type Direction,
  firstOf,
  holds,
  isAcross,
  type Region,
  regionOf,
  traps,
  within,
} from './regions';

/** The number of the application's own root. */
const APPLICATION = 1;
const HERE = { x: 0, y: 0 };
/** Quicker than anybody presses one key after the other. */
const KEY_MS = 60;
/**
 * The time in which something could happen: a busy machine lets the process stand still for a while, and after that
 * nothing has come to rest yet.
 */
const [TICK_MS, MOST_MS] = [25, 50];
let now = 0;
let tickedAt = performance.now();
setInterval(() => {
  const time = performance.now();
  now += Math.min(time - tickedAt, MOST_MS);
  tickedAt = time;
}, TICK_MS).unref();
const OWN_STOPS = /TextInput|^RNFocusableElement$|^KsKeyboard/;

/** What lies over everything else, and has the keys alone. */
const isWindow = ({ view }: Region) => view.name.endsWith('ModalHostView') || !!view.props.showOverlay;

export const isScroller = ({ view }: Region) => view.name.endsWith('ScrollView');

/** Whether it hides what reaches beyond it. */
const cuts = (region: Region) => isScroller(region) || region.view.props.overflow === 'hidden';
const LEAST_SIZE = 10;
const LEAST_OPACITY = 0.01;

/**
 * The focus of a television, as far as the systems agree. It moves when the picture stands, never while the application
 * draws: the system works beside the script.
 */
export abstract class Focus implements Watcher {
  private held?: Region;
  /** What had it until its page was covered, or left. */
  private covered?: Region;
  private picture?: { root: Region; byKey: Map<string, Region> };
  private readonly offsets = new Map<number, { x: number; y: number }>();
  protected readonly cards: NativeCards;
  /** When the viewer or the application has changed something. */
  private changedAt = 0;
  private readonly orders: (() => void)[] = [];
  /** Views that have asked for the focus because they prefer it. They do so once. */
  private readonly preferring = new Set<number>();
  /** Those that are there, by key. */
  private screens = new Set<string>();
  /** By all that holds something: what had the focus in it last. */
  protected readonly last = new Map<string, string>();

  constructor(
    readonly surface: Surface,
    private readonly film: Film,
  ) {
    this.cards = new NativeCards(this.fire);
    surface.watchers.push(this);
  }

  /** The script hears of things when the system is done with them. */
  readonly fire = (view: View, type: string, event?: object) =>
    void setTimeout(() => this.surface.fire(view, type, event));

  protected abstract shift(view: View): { x: number; y: number };
  protected abstract isSeen(view: View): boolean;
  /** Whether it can have the focus, if it has a place. */
  protected abstract canTake: (region: Region) => boolean;
  /** A view asks for the focus: for itself, or for what it holds. */
  protected abstract request(region: Region): void;
  protected abstract setDestinations(guide: Pick<Region, 'key' | 'view'>, keys: string[]): void;
  /** The focus goes from one to the other. */
  protected remember(_from: Region | undefined, _to: Region): void {}
  /** What had the focus is gone, or nothing has had it yet. */
  protected abstract recover(from?: Region): void;
  /** Where an arrow leads to. */
  abstract next(from: Region, direction: Direction): Region | undefined;

  private get scene() {
    if (this.picture) return this.picture;
    const { surface } = this;
    const placing = {
      surface,
      shift: (view: View) => this.shift(view),
      isSeen: (view: View) => this.isSeen(view),
      scrolled: ({ tag }: View) => this.offsets.get(tag) ?? HERE,
      cardsOf: this.cards.regionsOf,
    };
    const all = {
      tag: 0,
      name: 'window',
      props: {},
      children: surface.roots.get(this.film.root ?? APPLICATION) ?? [],
      instance: undefined,
    };
    let root = regionOf(all, placing);
    const open = within(root).findLast(isWindow);
    if (open) {
      open.holder = undefined;
      root = open;
    }
    this.picture = { root, byKey: new Map([root, ...within(root)].map((region) => [region.key, region])) };
    return this.picture;
  }
  /** All that can be seen; under an open window only what is in it. */
  get root(): Region {
    return this.scene.root;
  }
  /** The open window. */
  get window(): View | undefined {
    return isWindow(this.root) ? this.root.view : undefined;
  }
  find = (key: string) => this.scene.byKey.get(key);
  /** What has it. */
  get at(): Region | undefined {
    return this.held && this.find(this.held.key);
  }
  get stops(): Region[] {
    return within(this.root).filter(this.canTake);
  }

  protected isStop = ({ view, card }: Region): boolean =>
    !!card || (OWN_STOPS.test(view.name) && view.props.focusable !== false);

  /** Whether nothing has changed for so long. */
  rests = (milliseconds: number) => now - this.changedAt > milliseconds;
  get isAtRest(): boolean {
    return this.rests(KEY_MS);
  }
  change() {
    this.changedAt = now;
  }
  drawn() {
    this.change();
    this.picture = undefined;
  }
  laidOut(_moved?: View[]) {
    this.picture = undefined;
    for (const { tag, props } of this.surface.views) if (!props.hasTVPreferredFocus) this.preferring.delete(tag);
    for (const region of within(this.root)) {
      const { tag, props } = region.view;
      if (!props.hasTVPreferredFocus || this.preferring.has(tag)) continue;
      this.preferring.add(tag);
      this.request(region);
    }
    const { at, held } = this;
    this.held = at && this.canTake(at) ? at : undefined;
    if (!this.held) {
      if (this.surface.views.some(({ tag }) => tag === held?.view.tag)) this.covered = held;
      this.recover(held);
      if (this.covered) this.fire(this.covered.view, 'topBlur');
      this.covered = undefined;
    }
    const screens = within(this.root).filter(({ view }) => view.name === 'RNSScreen');
    for (const { key, view } of screens) if (!this.screens.has(key)) this.fire(view, 'topAppear');
    this.screens = new Set(screens.map(({ key }) => key));
    this.obey();
  }
  told(view: View, command: string, details: unknown[]) {
    this.orders.push(() => {
      const key = String(view.tag);
      // That holds for a page that's covered, too.
      if (command === 'setDestinations') this.setDestinations({ key, view }, (details[0] as number[]).map(String));
      const region = this.find(key);
      if (!region) return;
      if (command === 'scrollTo') {
        const { x, y } = this.offsets.get(view.tag) ?? HERE;
        this.scroll(region, Number(details[0]) - x, Number(details[1]) - y);
      }
      if (command === 'requestTVFocus' || command === 'focus') this.request(region);
    });
    setTimeout(this.obey, 4);
  }
  /** What was asked for after something was drawn waits until that has its place. */
  private obey = () => {
    for (const order of this.orders.splice(0)) order();
  };

  /** What scrolls that way, from the inside. It keeps the arrows that lead to something else in it. */
  protected scrollersAround = (from: Region, direction: Direction): Region[] =>
    around(from).filter((region) => {
      const { name, children } = region.view;
      if (!isScroller(region)) return isAcross(direction) ? name === 'rail' : /^RN(Catalog|Grid)View$/.test(name);
      const [{ width, height }, content] = [region.view, children[0]].map(this.surface.placeOf);
      return isAcross(direction) ? content.width > width : content.height > height;
    });

  go(direction: Direction) {
    const next = this.at && this.next(this.at, direction);
    if (next && this.canTake(next)) this.take(next);
    if (!this.at) this.recover();
  }

  /** Whether viewers see it: not faded, and not outside of what the views around it show. */
  shows(region: Region): boolean {
    const { width, height } = this.surface;
    const seen = { left: 0, top: 0, right: width, bottom: height };
    for (const holder of around(region)) {
      if (Number(holder.view.props.opacity ?? 1) < LEAST_OPACITY) return false;
      if (holder !== region && !cuts(holder)) continue;
      const { frame } = holder;
      seen.left = Math.max(seen.left, frame.left);
      seen.top = Math.max(seen.top, frame.top);
      seen.right = Math.min(seen.right, frame.right);
      seen.bottom = Math.min(seen.bottom, frame.bottom);
    }
    return seen.right - seen.left >= LEAST_SIZE && seen.bottom - seen.top >= LEAST_SIZE;
  }

  /**
   * What can be seen and pressed, and where no arrow leads to; and what the arrows lead to from what has the focus, but
   * not back from.
   */
  get lost(): { unreachable: Region[]; deadEnds: Region[] } {
    const { at } = this;
    const reached = new Set(at && [at]);
    const ways = new Map<Region, Region[]>();
    for (const from of reached) {
      const next = DIRECTIONS.flatMap((direction) => this.next(from, direction) ?? []);
      ways.set(from, next);
      for (const region of next) reached.add(region);
    }
    const returning = new Set(at && [at]);
    for (const to of returning) for (const [from, next] of ways) if (next.includes(to)) returning.add(from);

    // What keeps the focus altogether lies over everything else.
    const layer = around(at).find((region) => DIRECTIONS.every((direction) => traps(region, direction))) ?? this.root;
    // Out of what keeps it on some sides the application itself leads.
    const isLedOut = (stop: Region) =>
      around(stop).some((group) => !holds(group, at) && DIRECTIONS.some((direction) => traps(group, direction)));
    return {
      unreachable: this.stops.filter(
        (stop) => !reached.has(stop) && holds(layer, stop) && this.shows(stop) && !isScroller(stop),
      ),
      deadEnds: [...reached].filter((stop) => !returning.has(stop) && !isLedOut(stop)),
    };
  }

  protected take(region: Region) {
    const before = this.at ?? this.covered;
    if (before?.key === region.key) return;
    this.held = region;
    this.covered = undefined;
    for (const { key } of around(region.holder)) this.last.set(key, region.key);
    this.remember(before, region);
    for (const group of around(before)) this.report(group, 'topWrapperBlur', region);
    if (before) this.fire(before.view, 'topBlur');
    for (const group of around(region)) this.report(group, 'topWrapperFocus', before);
    this.fire(region.view, 'topFocus');
    if (region.card) this.cards.focus(region);
    this.picture = undefined;
    for (const scroller of around(region).filter(isScroller)) this.reveal(region, scroller);
  }
  /** Groups hear only of what comes from outside, or goes there. */
  private report(group: Region, type: string, other?: Region) {
    if (group.view.name === 'RNFocusableWrapperView' && !holds(group, other)) this.fire(group.view, type);
  }

  /** Sends the focus into a native group: to the item that had it last, or to the first one. */
  enter(group: string, isBack: boolean): boolean {
    const region = this.find(group);
    const last = this.find(this.last.get(group) ?? '');
    const target = isBack ? last : region && firstOf(within(region).filter(this.canTake));
    if (!region || !target || !this.canTake(target)) return false;
    this.take(target);
    if (isBack) this.fire(region.view, 'topLastElementFocused');
    return true;
  }

  private reveal({ frame }: Region, scroller: Region) {
    const { frame: window } = scroller;
    const by = (start: number, end: number, from: number, to: number) => Math.min(start - from, Math.max(0, end - to));
    this.scroll(
      scroller,
      by(frame.left, frame.right, window.left, window.right),
      by(frame.top, frame.bottom, window.top, window.bottom),
    );
  }
  /** Moves what it holds by so much, and answers whether that could be. */
  protected scroll({ view }: Region, x: number, y: number): boolean {
    const { width, height } = this.surface.placeOf(view);
    const content = this.surface.placeOf(view.children[0]);
    const before = this.offsets.get(view.tag) ?? HERE;
    const inside = (place: number, room: number) => Math.max(0, Math.min(place, room));
    const contentOffset = {
      x: inside(before.x + x, content.width - width),
      y: inside(before.y + y, content.height - height),
    };
    if (contentOffset.x === before.x && contentOffset.y === before.y) return false;
    this.offsets.set(view.tag, contentOffset);
    this.picture = undefined;
    const contentSize = { width: content.width, height: content.height };
    this.fire(view, 'topScroll', { contentOffset, contentSize, layoutMeasurement: { width, height } });
    return true;
  }

  press() {
    const { at } = this;
    if (!at) return;
    if (at.card) this.cards.press(at);
    else if (at.view.name === 'RNFocusableElement') this.fire(at.view, 'topPress');
    else for (const type of ['topPressIn', 'topPressOut']) this.fire(at.view, type);
  }
}
