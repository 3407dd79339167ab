import { type Direction, distanceAhead, holdsCentre, isAhead, overlap, type Rect } from './geometry';
import { focusableOptions, GUIDE_ATTRIBUTE, guideOptions, guidesAround, isGuide, rememberedIn } from './registry';

export const FOCUSABLE =
  '[tabindex="0"], button:not(:disabled), input:not(:disabled), textarea:not(:disabled), select:not(:disabled), a[href]';
const HIDDEN = '[aria-hidden="true"], [inert]';

const rectOf = (element: Element): Rect => element.getBoundingClientRect();
const hasArea = (r: Rect) => r.right > r.left && r.bottom > r.top;

/** Whether it's drawn on the current screen. */
export const isShown = (element: Element): boolean =>
  element.isConnected &&
  !element.closest(HIDDEN) &&
  hasArea(rectOf(element)) &&
  (element.checkVisibility?.({ visibilityProperty: true }) ?? true);

/** A control that waits is switched off, but keeps the focus until the viewer goes on. */
const isSwitchedOn = (element: Element): boolean =>
  element.matches(FOCUSABLE) &&
  (element as HTMLElement).tabIndex >= 0 &&
  (!focusableOptions(element)?.disabled || element === document.activeElement);

/** Whether the viewer could focus it now. */
export const isUsable = (element: Element): boolean =>
  isSwitchedOn(element) && isShown(element) && guidesAround(element).every((guide) => guideOptions(guide).focusable);

/** What only leads the focus on is a line that nobody sees. */
export const leadsOn = (element: HTMLElement): boolean => element.offsetHeight === 1;

/** Whether the viewer sees it, but can't use it any more. */
export const isSwitchedOff = (element: Element): boolean => !isSwitchedOn(element) && isShown(element);

export const usableIn = (area: Element): HTMLElement[] =>
  [...area.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isUsable);

/** Focus stays inside the topmost dialog. */
export const focusScope = (): HTMLElement => {
  const dialogs = [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')];
  return dialogs.findLast((dialog) => hasArea(rectOf(dialog)) && !dialog.closest(HIDDEN)) ?? document.body;
};

/** Whether a scroll view that doesn't hold the present focus has the element scrolled out of its window. */
const isScrolledAway = (element: Element, from: Element | null): boolean => {
  const rect = rectOf(element);
  for (
    let at = element.parentElement;
    at && at !== document.body && !(from && at.contains(from));
    at = at.parentElement
  ) {
    if (!overlap(rect, rectOf(at)) && getComputedStyle(at).overflow !== 'visible') return true;
  }
  return false;
};

const SCROLLS = /auto|scroll/;

/** The scroll views that hold an element, from the inside out, up to an area. */
const scrollViewsAround = (element: Element, area: Element): Element[] => {
  const views: Element[] = [];
  for (let at = element.parentElement; at && at !== area; at = at.parentElement) {
    const isWide = at.scrollWidth > at.clientWidth;
    const isTall = at.scrollHeight > at.clientHeight;
    if (!isWide && !isTall) continue;
    const { overflowX, overflowY } = getComputedStyle(at);
    if ((isWide && SCROLLS.test(overflowX)) || (isTall && SCROLLS.test(overflowY))) views.push(at);
  }
  return views;
};

const firstIn = (elements: HTMLElement[]) =>
  elements.find((element) => focusableOptions(element)?.preferred) ??
  elements.find((element) => !isScrolledAway(element, null)) ??
  elements[0] ??
  null;

/** The element that takes focus when focus enters a guide (or any other part of the page). */
export const entryOf = (area: Element): HTMLElement | null => {
  for (const destination of guideOptions(area).destinations) {
    if (isUsable(destination)) return destination;
    if (destination !== area && isGuide(destination)) {
      const inner = entryOf(destination);
      if (inner) return inner;
    }
  }
  const remembered = rememberedIn(area);
  if (remembered && area.contains(remembered) && isUsable(remembered)) return remembered;
  const first = firstIn(usableIn(area));
  const inner = first && guidesAround(first, area).findLast(redirects);
  return inner ? entryOf(inner) : first;
};

export const redirects = (guide: Element) => {
  const { autoFocus, destinations } = guideOptions(guide);
  return autoFocus || destinations.length > 0;
};

interface Candidate {
  element: Element;
  distance: number;
}

/** The nearest target as seen from an element that has focus, or from a guide around it. */
const nearestFrom = (origin: Element, direction: Direction, area: Element): HTMLElement | null => {
  const start = rectOf(origin);
  const candidates = new Map<Element, Candidate>();
  const consider = (element: Element) => {
    if (candidates.has(element)) return;
    const rect = rectOf(element);
    if (!isAhead(direction, start, rect)) return;
    const distance = distanceAhead(direction, start, rect);
    if (Number.isFinite(distance)) candidates.set(element, { element, distance });
  };

  for (const element of usableIn(area)) {
    if (element.contains(origin) || origin.contains(element)) continue;
    // A guide is aimed at as a whole. Only one that lies over the present focus opens up into its parts.
    const guides = guidesAround(element, area).filter((guide) => redirects(guide) && !guide.contains(origin));
    consider(guides.findLast((guide) => !holdsCentre(rectOf(guide), start)) ?? element);
  }
  for (const guide of area.querySelectorAll(`[${GUIDE_ATTRIBUTE}]`)) {
    const isOther = !guide.contains(origin) && !origin.contains(guide);
    if (isOther && guideOptions(guide).destinations.length > 0 && hasArea(rectOf(guide))) consider(guide);
  }

  const nearest = [...candidates.values()].sort((a, b) => a.distance - b.distance);
  for (const { element } of nearest) {
    if (isScrolledAway(element, origin)) continue;
    const target = isGuide(element) && !isUsable(element) ? entryOf(element) : (element as HTMLElement);
    if (target && !origin.contains(target)) return target;
  }
  return null;
};

/**
 * Where focus goes from an element, or null when nothing lies there. A scroll view is left only at its end: what it has
 * scrolled out of its window comes before what lies around it. What isn't in line with the element may still be in line
 * with the guide that holds it: the page beside a tall menu, for example.
 */
export const findNext = (from: HTMLElement, direction: Direction, scope = focusScope()): HTMLElement | null => {
  const trap = guidesAround(from).find((guide) => guideOptions(guide).traps.has(direction));
  const area = trap && scope.contains(trap) ? trap : scope;
  for (const within of [...scrollViewsAround(from, area), area]) {
    for (const origin of [from, ...guidesAround(from, within)]) {
      const next = nearestFrom(origin, direction, within);
      if (next) return next;
    }
  }
  return null;
};

/** The nearest stop to one that has been switched off while it had the focus, among those that belong with it. */
export const findBeside = (element: HTMLElement, scope = focusScope()): HTMLElement | null => {
  const from = rectOf(element);
  const distanceTo = (other: Element) => {
    const to = rectOf(other);
    return Math.hypot(from.left + from.right - to.left - to.right, from.top + from.bottom - to.top - to.bottom);
  };
  for (const area of [...guidesAround(element, scope), scope]) {
    const [nearest] = usableIn(area).sort((a, b) => distanceTo(a) - distanceTo(b));
    if (nearest) return nearest;
  }
  return null;
};
