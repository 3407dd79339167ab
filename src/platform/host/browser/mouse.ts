/** Programs press as a mouse does also where there are only fingers. */
const HAS_MOUSE = '(any-pointer: fine), not all and (pointer: coarse)';
const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse' && matchMedia(HAS_MOUSE).matches;

let under: Element | null = null;
/** What an ordinary mouse rests on, since it's followed. Nothing once a finger has touched the page. */
export const underMouse = (): Element | null => under;

export const followMouse = (onPut: (element: Element | null) => void) => {
  const put = (element: Element | null) => {
    under = element;
    onPut(element);
  };
  const follow = (event: PointerEvent) => put(isMouse(event) ? (event.target as Element) : null);
  window.addEventListener('pointerover', follow, true);
  // What has come under a resting mouse may have changed since.
  window.addEventListener('pointermove', follow, true);
  document.documentElement.addEventListener('pointerleave', () => put(null));
};

/** In pixels of the screen. A hand on a resting mouse trembles. */
const LEAST_MOVE = 5;
const REST_MS = 500;
let start = { screenX: 0, screenY: 0 };
let heardAt = 0;

/** Whether somebody has moved an ordinary mouse, be it slowly. */
export const isMouseMoved = (event: PointerEvent): boolean => {
  if (!isMouse(event)) return false;
  const { screenX, screenY, timeStamp } = event;
  const rested = timeStamp - heardAt > REST_MS;
  heardAt = timeStamp;
  const isFar = Math.hypot(screenX - start.screenX, screenY - start.screenY) >= LEAST_MOVE;
  if (rested || isFar) start = { screenX, screenY };
  return isFar && !rested;
};
