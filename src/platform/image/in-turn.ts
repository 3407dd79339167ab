import { comesFirst, comesLater } from '../line';

/** The neighbours of a banner show no more than an edge. */
const EDGE = 20;

/** What has no size isn't laid out yet, and may well be in sight. */
const isInSight = (element: Element) => {
  const { left, right, top, bottom, width } = element.getBoundingClientRect();
  return width === 0 || (left < innerWidth - EDGE && right > EDGE && top < innerHeight - EDGE && bottom > EDGE);
};

let observer: IntersectionObserver | undefined;
const expected = new Map<Element, () => void>();

const whenSeen = (element: Element, act: () => void) => {
  observer ??= new IntersectionObserver(
    (entries) => {
      for (const { isIntersecting, target } of entries) if (isIntersecting) expected.get(target)?.();
    },
    { rootMargin: `-${EDGE}px` },
  );
  expected.set(element, act);
  observer.observe(element);
  return () => {
    observer?.unobserve(element);
    expected.delete(element);
  };
};

/**
 * Loads what an element shows: at once where it's in sight or comes into sight, else as soon as nothing there is awaited.
 * The answer ends the waiting.
 */
export function loadInTurn(element: Element, load: () => Promise<unknown>): () => void {
  if (isInSight(element)) {
    void comesFirst(load());
    return () => {};
  }
  let loading: Promise<unknown> | undefined;
  const loadOnce = () => {
    loading ??= load();
    return loading;
  };
  const stopWaiting = comesLater(loadOnce);
  const stopLooking = whenSeen(element, () => {
    stopWaiting();
    stopLooking();
    void comesFirst(loadOnce());
  });
  return () => {
    stopWaiting();
    stopLooking();
  };
}
