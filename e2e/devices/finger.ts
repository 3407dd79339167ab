import type { Belongings } from './belongings';
import type { Keyboard } from './keyboard';
import { isField, isText, type Surface, type View, type Watcher } from './surface';

interface Point {
  x: number;
  y: number;
}

const isList = ({ name }: View) => /ScrollView$/.test(name);
const isDialog = ({ name }: View) => /ModalHostView$/.test(name);
/** iOS gives no touches to what can't be seen. */
const LEAST_OPACITY = 0.01;

/** The views from the outermost one to this one. */
const pathTo = (views: readonly View[], tag: number): View[] => {
  for (const view of views) {
    const inner = view.tag === tag ? [] : pathTo(view.children, tag);
    if (inner.length || view.tag === tag) return [view, ...inner];
  }
  return [];
};

/** How far a list has to move to bring a part of it into the middle of what is seen, or as near as it goes. */
const distanceTo = (start: number, length: number, seen: number, whole: number) =>
  Math.max(0, Math.min(start + (length - seen) / 2, whole - seen));

/** From one press to the next, of people who look at what they press. */
const LOOK_MS = 1000;

/** A finger on a phone: it scrolls to what it's after, and gets what the system finds in that place. */
export class Finger implements Watcher {
  private readonly scrolled = new Map<number, Point>();
  private readonly pages = new Map<number, number>();
  private now = 0;

  constructor(
    private readonly surface: Surface,
    private readonly keyboard: Keyboard,
    private readonly system: Belongings['system'],
  ) {}

  told({ tag }: View, command: string, details: unknown[]) {
    const [x, y] = details.map(Number);
    if (command === 'scrollTo') this.scrolled.set(tag, { x, y });
    if (command.startsWith('setPage')) this.pages.set(tag, x);
  }

  /** What a press on this view touches, if that does the same. */
  find(wanted: View): View | undefined {
    this.scrollTo(wanted);
    const view = this.reach(wanted);
    return view && this.actorOf(view) === this.actorOf(wanted) ? view : undefined;
  }
  /** Tells whether it was possible. */
  press(wanted: View, sinceLastMs = LOOK_MS): boolean {
    const view = this.find(wanted);
    if (!view) return false;
    this.now += sinceLastMs;
    const touch = { target: view.tag, identifier: 0, pageX: 0, pageY: 0, timestamp: this.now };
    this.surface.fire(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.surface.fire(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    if (isField(view)) this.keyboard.giveTo(view);
    return true;
  }

  /** The view that gets the touch when somebody presses the middle of this one, where it is now. */
  reach(wanted: View): View | undefined {
    const { tops, views, placeOf } = this.surface;
    const { pageX, pageY, width, height } = placeOf(wanted);
    const point = { x: pageX + width / 2, y: pageY + height / 2 };
    for (const list of pathTo(tops, wanted.tag).filter(isList)) {
      const { x, y } = this.distanceOf(list);
      point.x -= x;
      point.y -= y;
    }
    if (point.y >= this.keyboard.top) return undefined;
    // A dialog is a window of its own, over all others.
    return this.hit(views.findLast(isDialog)?.children ?? tops, point);
  }

  /** Of what answers to a touch here: its tag. */
  private actorOf = ({ tag }: View) =>
    pathTo(this.surface.tops, tag).findLast((view) => view.props.onClick || isField(view))?.tag;

  private distanceOf = ({ tag }: View): Point => this.scrolled.get(tag) ?? { x: 0, y: 0 };

  private scrollTo(wanted: View) {
    const { tops, placeOf } = this.surface;
    const { pageX, pageY, width, height } = placeOf(wanted);
    const start = { x: pageX, y: pageY };
    const lists = pathTo(tops, wanted.tag).filter(isList);
    for (const [depth, list] of [...lists.entries()].reverse()) {
      const [frame, whole] = [placeOf(list), placeOf(list.children[0])];
      // What scrolls within a page moves with it; the page itself is seen as far as the keyboard.
      const end = depth ? Number.POSITIVE_INFINITY : this.keyboard.top;
      const distance = {
        x: distanceTo(start.x - frame.pageX, width, frame.width, whole.width),
        y: distanceTo(start.y - frame.pageY, height, Math.min(frame.height, end - frame.pageY), whole.height),
      };
      this.scrolled.set(list.tag, distance);
      start.x -= distance.x;
      start.y -= distance.y;
    }
  }

  private hit(views: readonly View[], point: Point): View | undefined {
    // iOS shows pages below the sheets that were open before them.
    const layer = ({ name, props }: View) => Number(props.zIndex ?? 0) + Number(name === 'RNSModalScreen');
    for (const view of views.toReversed().toSorted((one, other) => layer(other) - layer(one))) {
      const { pointerEvents, opacity, overflow, initialPage = 0 } = view.props;
      if (pointerEvents === 'none' || (this.system === 'ios' && Number(opacity ?? 1) < LEAST_OPACITY)) continue;
      const { pageX, pageY, width, height } = this.surface.placeOf(view);
      const isInside = point.x >= pageX && point.x < pageX + width && point.y >= pageY && point.y < pageY + height;
      if (!isInside && (overflow === 'hidden' || isList(view))) continue;
      const page = this.pages.get(view.tag) ?? Number(initialPage);
      const inner = view.name === 'RNCViewPager' ? view.children.slice(page, page + 1) : view.children;
      const { x, y } = this.distanceOf(view);
      const isWhole = pointerEvents === 'box-only' || isText(view);
      const reached = isWhole ? undefined : this.hit(inner, { x: point.x + x, y: point.y + y });
      if (reached) return reached;
      if (isInside && pointerEvents !== 'box-none') return view;
    }
  }
}
