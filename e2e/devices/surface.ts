import Yoga, { type Node as Box } from 'yoga-layout';

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

/** A view as the renderer asks for it. A change makes a new one with the same tag. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** The renderer's own, to whom the view's events go. */
  instance: unknown;
}

const TEXT = new Set(['RCTText', 'Paragraph']);
export const isText = ({ name }: View) => TEXT.has(name);
export const isField = ({ name }: View) => /TextInput/.test(name);
export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text ?? '') : view.children.map(textOf).join('');

/** What a system does with views beside showing them: a television moves the focus, a phone brings up its keyboard. */
export interface Watcher {
  /** Views have come, gone or changed. They have no places yet. */
  drawn?(): void;
  /** All views have their places; these have new ones. */
  laidOut?(moved: View[]): void;
  /** The application asks something of a view, `focus` for one. */
  told?(view: View, command: string, details: unknown[]): void;
}

/** Every view, each behind the one that holds it. */
export function allViews(views: readonly View[], all: View[] = []): View[] {
  for (const view of views) {
    all.push(view);
    allViews(view.children, all);
  }
  return all;
}

const IS_LENGTH = /^(auto|-?[\d.]+%?)$/;
const LENGTHS = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'];
const SHARES = ['flex', 'flexBasis', 'flexGrow', 'flexShrink', 'aspectRatio'];
const WORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
};
const EDGES = ['left', 'top', 'right', 'bottom', 'start', 'end', 'horizontal', 'vertical', 'all'];
const GUTTERS = ['columnGap', 'rowGap', 'gap'];

const capital = (word: string) => word[0].toUpperCase() + word.slice(1);
type Setters = Record<string, (...values: unknown[]) => void>;
/** What a property sets of a box, and at which of its sides. */
const SETTERS = new Map<string, [setter: string, side?: number]>();
for (const name of [...LENGTHS, ...SHARES]) SETTERS.set(name, [`set${capital(name)}`]);
for (const [edge, name] of EDGES.entries()) {
  SETTERS.set(name, ['setPosition', edge]);
  for (const space of ['margin', 'padding'])
    SETTERS.set(space + (name === 'all' ? '' : capital(name)), [`set${capital(space)}`, edge]);
}
for (const [gutter, name] of GUTTERS.entries()) SETTERS.set(name, ['setGap', gutter]);
const constant = (group: string, word: unknown) =>
  (Yoga as unknown as Record<string, number>)[`${group}_${String(word).toUpperCase().replace('-', '_')}`];

/** Letters are half as wide as they're high, which is near enough. An empty text has a line, too. */
const measureText = (view: View) => (available: number, _mode: number, room: number, roomMode: number) => {
  const { fontSize = 14, lineHeight = Number(fontSize) * 1.25, numberOfLines } = view.props;
  const whole = textOf(view).length * Number(fontSize) * 0.5;
  const width = available > 0 ? Math.min(whole, available) : whole;
  const most = Number(numberOfLines) || Number.POSITIVE_INFINITY;
  const lines = isField(view) ? 1 : Math.min(Math.max(Math.ceil(whole / Math.max(width, 1)), 1), most);
  const height = Number(lineHeight) * lines;
  return { width, height: roomMode === Yoga.MEASURE_MODE_UNDEFINED ? height : Math.min(height, room) };
};

/** React Native keeps to how boxes were laid out in earlier days. */
const LAYOUT = Yoga.Config.create();
LAYOUT.setErrata(Yoga.ERRATA_ALL);

/** The box of a view, with those of all that it holds. */
const boxOf = (view: View, boxes: Map<View, Box>): Box => {
  const box = Yoga.Node.create(LAYOUT);
  boxes.set(view, box);
  const { props } = view;
  const setters = box as unknown as Setters;
  for (const [name, value] of Object.entries(props)) {
    const [setter, ...side] = SETTERS.get(name) ?? [];
    // Drawings have properties of the same names that are no lengths.
    if (setter && IS_LENGTH.test(String(value))) setters[setter](...side, value);
  }
  for (const [name, group] of Object.entries(WORDS))
    if (props[name]) setters[`set${capital(name)}`](constant(group, props[name]));
  if (props.position === 'absolute') box.setPositionType(Yoga.POSITION_TYPE_ABSOLUTE);
  if (/ScrollView$/.test(view.name)) box.setOverflow(Yoga.OVERFLOW_SCROLL);
  if (isText(view) || isField(view)) box.setMeasureFunc(measureText(view));
  else for (const [index, child] of view.children.entries()) box.insertChild(boxOf(child, boxes), index);
  return box;
};

const NOWHERE: Place = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };

/** What the renderer draws on: it keeps the views, gives them their places, and tells the renderer what happens to them. */
export class Surface {
  /** By the number of the root. */
  readonly roots = new Map<number, View[]>();
  private readonly places = new Map<number, Place>();
  private handle?: (instance: unknown, type: string, event: object) => void;
  private isDue = false;
  readonly watchers: Watcher[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
    /** Runs what the system calls in the script. */
    private readonly call: (work: () => void) => void,
  ) {}

  get views(): View[] {
    return allViews(this.tops);
  }

  /** The outermost views. */
  get tops(): View[] {
    return [...this.roots.values()].flat();
  }

  /** The newest page, which covers all others. */
  get page(): View[] {
    return allViews(
      this.views.filter(({ name, props }) => /^RNS(Modal)?Screen$/.test(name) && props.screenId).slice(-1),
    );
  }

  fire(view: View, type: string, event: object = {}) {
    this.call(() => this.handle?.(view.instance, type, { target: view.tag, ...event }));
  }

  placeOf = (view?: View | null): Place => (view && this.places.get(view.tag)) ?? NOWHERE;

  private layOut = () => {
    this.isDue = false;
    const moved: [View, Place][] = [];
    for (const views of this.roots.values()) {
      const boxes = new Map<View, Box>();
      const ground = Yoga.Node.create(LAYOUT);
      for (const [index, view] of views.entries()) ground.insertChild(boxOf(view, boxes), index);
      ground.calculateLayout(this.width, this.height, Yoga.DIRECTION_LTR);
      const place = (view: View, pageX: number, pageY: number) => {
        const {
          left: x,
          top: y,
          width,
          height,
        } = boxes.get(view)?.getComputedLayout() ?? { left: 0, top: 0, ...NOWHERE };
        const next = { x, y, width, height, pageX: pageX + x, pageY: pageY + y };
        const before = this.places.get(view.tag);
        this.places.set(view.tag, next);
        if (before?.x !== x || before.y !== y || before.width !== width || before.height !== height)
          moved.push([view, next]);
        if (!isText(view)) for (const child of view.children) place(child, next.pageX, next.pageY);
      };
      for (const view of views) place(view, 0, 0);
      ground.freeRecursive();
    }
    for (const watcher of this.watchers) watcher.laidOut?.(moved.map(([view]) => view));
    for (const [view, { x, y, width, height }] of moved) {
      if (view.props.onLayout) this.fire(view, 'topLayout', { layout: { x, y, width, height } });
      if (view.name === 'RNCSafeAreaProvider') {
        const insets = { top: 24, bottom: 0, left: 0, right: 0 };
        this.fire(view, 'topInsetsChange', { insets, frame: { x: 0, y: 0, width: this.width, height: this.height } });
      }
    }
  };

  /** What the renderer calls, under its names. */
  readonly manager = {
    createNode: (tag: number, name: string, _root: number, props: object, instance: unknown): View => ({
      tag,
      name,
      props: { ...props },
      instance,
      children: [],
    }),
    cloneNode: (view: View): View => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children: [...children] }),
    cloneNodeWithNewProps: (view: View, props: object): View => ({ ...view, props: { ...view.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (view: View, ...changes: [View[], object] | [object]): View => {
      const [children, props] = changes.length === 2 ? changes : [[], changes[0]];
      return { ...view, props: { ...view.props, ...props }, children: [...children] };
    },
    createChildSet: (): View[] => [],
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (root: number, views: View[]) => {
      this.roots.set(root, views);
      for (const watcher of this.watchers) watcher.drawn?.();
      if (!this.isDue) setTimeout(this.layOut, 4);
      this.isDue = true;
    },
    measure: (view: View, answer: (...place: number[]) => void) => {
      const { x, y, width, height, pageX, pageY } = this.placeOf(view);
      answer(x, y, width, height, pageX, pageY);
    },
    measureInWindow: (view: View, answer: (...place: number[]) => void) => {
      const { width, height, pageX, pageY } = this.placeOf(view);
      answer(pageX, pageY, width, height);
    },
    measureLayout: (view: View, other: View, _fail: unknown, answer: (...place: number[]) => void) => {
      const [own, base] = [this.placeOf(view), this.placeOf(other)];
      answer(own.pageX - base.pageX, own.pageY - base.pageY, own.width, own.height);
    },
    getBoundingClientRect: (view: View) => {
      const { pageX, pageY, width, height } = this.placeOf(view);
      return [pageX, pageY, width, height];
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.find((view) => view.tag === tag) ?? null,
    setNativeProps: (view: View, props: object) => void Object.assign(view.props, props),
    registerEventHandler: (handle: typeof this.handle) => {
      this.handle = handle;
    },
    configureNextLayoutAnimation() {},
    dispatchCommand: (view: View, command: string, details: unknown[]) => {
      for (const watcher of this.watchers) watcher.told?.(view, command, details);
    },
    sendAccessibilityEvent() {},
    setIsJSResponder() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };
}
