import type { Direction } from './geometry';

/** Marks a focus guide in the page. */
export const GUIDE_ATTRIBUTE = 'data-focus-guide';

export interface GuideOptions {
  autoFocus: boolean;
  traps: ReadonlySet<Direction>;
  destinations: readonly HTMLElement[];
  /** false closes the guide: nothing inside takes focus. */
  focusable: boolean;
}
export interface FocusableOptions {
  preferred: boolean;
  disabled: boolean;
  /** Answers whether it took the press. */
  longPress?: () => boolean;
}

const guides = new WeakMap<Element, GuideOptions>();
const focusables = new WeakMap<Element, FocusableOptions>();
const memory = new WeakMap<Element, HTMLElement>();

const OPEN: GuideOptions = { autoFocus: false, traps: new Set(), destinations: [], focusable: true };
export const guideOptions = (guide: Element): GuideOptions => guides.get(guide) ?? OPEN;
export const setGuideOptions = (guide: Element, options: GuideOptions) => guides.set(guide, options);

export const focusableOptions = (element: Element) => focusables.get(element);
export const setFocusableOptions = (element: Element, options: FocusableOptions) => focusables.set(element, options);

export const isGuide = (element: Element) => element.hasAttribute(GUIDE_ATTRIBUTE);

/** The guides around an element, from the inside out, up to an area that holds them. */
export const guidesAround = (element: Element, area?: Element): Element[] => {
  const around: Element[] = [];
  let at = element.parentElement?.closest(`[${GUIDE_ATTRIBUTE}]`);
  while (at && (!area || (area !== at && area.contains(at)))) {
    around.push(at);
    at = at.parentElement?.closest(`[${GUIDE_ATTRIBUTE}]`);
  }
  return around;
};

/** Every guide remembers the element inside that had focus last. */
export const rememberFocus = (element: HTMLElement) => {
  for (const guide of guidesAround(element)) memory.set(guide, element);
};
export const rememberedIn = (guide: Element) => memory.get(guide);
export const forgetFocusIn = (guide: Element) => memory.delete(guide);
