import { device } from '../../device';
import { pageSize } from './browser-window';
import { scrollViewAround } from './scroll-view';

/** The page in front lies in the middle of the window. A film may stand above what scrolls. */
const PLACES = [0.5, 0.75];
const findPage = (): HTMLElement | undefined => {
  const { width, height } = pageSize();
  const views = PLACES.map((part) => scrollViewAround(document.elementFromPoint(width / 2, height * part), 'Y'));
  return views.find((view) => view !== null) ?? undefined;
};

const onWheel = ({ target, deltaY, shiftKey, ctrlKey, defaultPrevented }: WheelEvent) => {
  if (shiftKey || ctrlKey || defaultPrevented || device.isTV || scrollViewAround(target as Element, 'Y')) return;
  findPage()?.scrollBy({ top: deltaY });
};

/** Fields keep theirs, and so does whatever was reached by keys. */
const FIELDS = 'input, textarea, select';
let isChosenByKeys = false;
const noteFocus = ({ target }: FocusEvent) => {
  isChosenByKeys = (target as Element).matches(':focus-visible');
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

/**
 * Browsers move what lies under the mouse, or has the focus. A page also moves for a wheel over its bars and beside it,
 * and for the keys before anything was pressed on it.
 */
export const scrollPages = () => {
  window.addEventListener('wheel', onWheel, { passive: true });
  document.addEventListener('focusin', noteFocus);
  window.addEventListener('keydown', onKey);
};
