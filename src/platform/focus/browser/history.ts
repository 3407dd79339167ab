import { guidesAround, rememberFocus } from './registry';
import { entryOf, findBeside, isShown, isSwitchedOff, isUsable, usableIn } from './search';

const PAGE = '[data-focus-page]';

interface Visit {
  element: HTMLElement;
  guides: Element[];
}
/** What has had the focus on each page, the latest first. */
const histories = new WeakMap<Element, Visit[]>();

export const remember = (element: HTMLElement) => {
  rememberFocus(element);
  const page = element.closest(`${PAGE}, [aria-modal="true"]`) ?? document.body;
  const earlier = histories.get(page)?.filter((visit) => visit.element !== element && visit.element.isConnected) ?? [];
  histories.set(page, [{ element, guides: guidesAround(element, page) }, ...earlier]);
};

/** The page that the viewer sees; one may lie inside another. */
const pageIn = (scope: HTMLElement): HTMLElement =>
  [...scope.querySelectorAll<HTMLElement>(PAGE)].findLast((page) => isShown(page)) ?? scope;

/** What had the focus last on a page. If that's gone, what stood around it, or what had the focus before. */
function lastPlaceOn(page: HTMLElement): HTMLElement | null {
  const [latest, ...earlier] = histories.get(page) ?? [];
  if (!latest) return null;
  if (isUsable(latest.element)) return latest.element;
  if (isSwitchedOff(latest.element)) return findBeside(latest.element, page);
  const guide = latest.guides.find((around) => usableIn(around).length > 0);
  return guide ? entryOf(guide) : (earlier.find(({ element }) => isUsable(element))?.element ?? null);
}

/** Where the focus belongs when nothing has it. */
export function findPlace(scope: HTMLElement): HTMLElement | null {
  const page = pageIn(scope);
  return lastPlaceOn(page) ?? entryOf(page) ?? entryOf(scope);
}
