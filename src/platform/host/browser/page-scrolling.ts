import { device } from '../../device';
import { pageSize } from './browser-window';
import { scrollViewAround } from './scroll-view';

/** The page in front lies in the middle of the window. A film may stand above what scrolls. */
const PLACES = [0.5, 0.75];
export const inFront = (part = PLACES[0]) => {
  const { width, height } = pageSize();
  return document.elementFromPoint(width / 2, height * part);
};
const findPage = (): HTMLElement | undefined => {
  const views = PLACES.map((part) => scrollViewAround(inFront(part), 'Y'));
  return views.find((view) => view !== null) ?? undefined;
};

const onWheel = ({ target, deltaY, shiftKey, ctrlKey, defaultPrevented }: WheelEvent) => {
  if (shiftKey || ctrlKey || defaultPrevented || device.isTV || scrollViewAround(target as Element, 'Y')) return;
  findPage()?.scrollBy({ top: deltaY });
};

/** Where the finger is that was put down beside the page: the column that a phone's is on a screen held sideways. */
let finger: number | undefined;
const onTouch = ({ type, target, touches }: TouchEvent) => {
  const place = touches.length === 1 && target === document.documentElement ? touches[0].clientY : undefined;
  if (type === 'touchmove' && finger !== undefined && place !== undefined)
    findPage()?.scrollBy({ top: finger - place });
  finger = place;
};

/** Fields keep theirs, and so does whatever was reached by keys. */
const FIELDS = 'input, textarea, select';
let isChosenByKeys = false;
const noteFocus = ({ target }: FocusEvent) => {
  isChosenByKeys = (target as Element).matches(':focus-visible');
};
/** What has the focus, unless a press has only left it there. The next key would make the browser show it. */
export const chosenByKeys = () => {
  const { activeElement, body } = document;
  return isChosenByKeys && activeElement !== body ? activeElement : null;
};

const KEYS = ['PageDown', 'PageUp', 'ArrowDown', 'ArrowUp', 'Home', 'End', ' '];
const onKey = ({ key, altKey, ctrlKey, metaKey, defaultPrevented }: KeyboardEvent) => {
  if (!KEYS.includes(key) || altKey || ctrlKey || metaKey || defaultPrevented || device.isTV) return;
  const active = document.activeElement ?? document.body;
  const isFree = active === document.body || !(isChosenByKeys || key === ' ' || active.matches(FIELDS));
  const page = isFree && !scrollViewAround(active, 'Y') && findPage();
  if (!page) return;
  // The browser itself moves what has the focus.
  page.tabIndex = -1;
  page.style.outline = 'none';
  page.focus({ preventScroll: true });
};

/** From the last change of a window until its page stands. */
const LAYOUT_MS = 2000;

/**
 * A page follows its window in steps, and in between it may be too short for the place that its viewer has scrolled to.
 * It goes back there as soon as it's long enough, unless the viewer goes on.
 */
const keepPlaces = () => {
  let held: { page: HTMLElement; place: number } | undefined;
  let timer: ReturnType<typeof setTimeout>;
  const lengths = new ResizeObserver(() => {
    if (held && held.page.scrollTop < held.place) held.page.scrollTop = held.place;
  });
  const letGo = () => {
    held = undefined;
    lengths.disconnect();
  };
  const letGoLater = () => {
    clearTimeout(timer);
    // Under the application's loader the page is still on its way.
    timer = setTimeout(() => (held && !findPage() ? letGoLater() : letGo()), LAYOUT_MS);
  };
  window.addEventListener('resize', () => {
    if (!device.fillsWindow) return;
    const page = held ? undefined : findPage();
    if (page) {
      held = { page, place: page.scrollTop };
      for (const content of page.children) lengths.observe(content);
    }
    letGoLater();
  });
  for (const move of ['wheel', 'pointerdown', 'keydown']) window.addEventListener(move, letGo, { passive: true });
};

/**
 * Browsers move what lies under the mouse, or has the focus. A page also moves for a wheel over its bars and beside it,
 * for a finger beside it, and for the keys before anything was pressed on it.
 */
export const scrollPages = () => {
  window.addEventListener('wheel', onWheel, { passive: true });
  for (const name of ['touchstart', 'touchmove', 'touchend'] as const) {
    window.addEventListener(name, onTouch, { passive: true });
  }
  document.addEventListener('focusin', noteFocus);
  window.addEventListener('keydown', onKey);
  keepPlaces();
};
