import { guidesAround } from './registry';
import { emitRemoteEvent } from './remote-events';
import { entryOf, FOCUSABLE, focusScope, isUsable, leadsOn } from './search';

/** The `code` of the arrow keys that a turned wheel stands for. */
export const WHEEL = 'Wheel';

/** One notch of a wheel is more, in pixels. Touchpads tell of small parts, and count when the fingers have come so far. */
const NOTCH = 40;
const SLIDE = 120;
/** They also go on by themselves after a push. */
const TURN_MS = 60;

const TURNING_ROW = '[data-turns-to-focus]';
const TEXT_FIELD = 'input, textarea, select';

/** What can have the focus under the mouse, from the inside out. */
const stopsAt = (target: Element): HTMLElement[] => {
  const stops: HTMLElement[] = [];
  let at = target.closest<HTMLElement>(FOCUSABLE);
  while (at) {
    stops.push(at);
    at = at.parentElement?.closest<HTMLElement>(FOCUSABLE) ?? null;
  }
  return stops;
};

const focus = (element: HTMLElement | null | undefined) => {
  if (!element || element === document.activeElement) return;
  emitRemoteEvent({ eventType: 'pan' });
  // The page stays where it is: what came under the mouse next would move it on and on.
  element.focus({ preventScroll: true });
};

/** Gives the focus to what lies under the mouse. */
const pointAt = (target: Element) => {
  if (!focusScope().contains(target)) return;
  const row = target.closest(TURNING_ROW);
  if (row) {
    if (!row.contains(document.activeElement)) focus(entryOf(guidesAround(row)[0] ?? row));
    return;
  }
  const stops = stopsAt(target);
  const stop = stops.find((one) => !leadsOn(one) && isUsable(one));
  if (stop) focus(stop);
  // What leaves the focus to the page until the viewer moves takes it from now on.
  else if (stops.length > 0) emitRemoteEvent({ eventType: 'pan' });
};

const onMove = (event: MouseEvent) => {
  // Some browsers also report it when the page moves under a resting mouse.
  if (event.movementX === 0 && event.movementY === 0) event.stopPropagation();
  else pointAt(event.target as Element);
};

const onDown = (event: MouseEvent) => {
  if (event.defaultPrevented) return;
  const target = event.target as Element;
  pointAt(target);
  // The browser would take the focus from everything where there's nothing to press.
  if (!target.closest(TEXT_FIELD)) event.preventDefault();
};

const onClick = (event: MouseEvent) => {
  // Back leads to what was pressed. A key presses what has the focus.
  if (event.detail > 0 && !event.defaultPrevented) focus(stopsAt(event.target as Element).find(isUsable));
};

/** Presses an arrow key for the viewer, and answers whether anything heard it. */
const press = (key: string): boolean => {
  const target = document.activeElement ?? document.body;
  const event = (type: string) => new KeyboardEvent(type, { key, code: WHEEL, bubbles: true, cancelable: true });
  const isHeard = !target.dispatchEvent(event('keydown'));
  target.dispatchEvent(event('keyup'));
  return isHeard;
};

let turned = 0;
let turnedAt = Number.NEGATIVE_INFINITY;
let isHeard = true;
const onWheel = (event: WheelEvent) => {
  const { deltaX, deltaY, shiftKey, ctrlKey, timeStamp } = event;
  if (ctrlKey) return; // it enlarges the page
  const isSideways = shiftKey || Math.abs(deltaX) > Math.abs(deltaY);
  const way = isSideways ? deltaX || deltaY : deltaY;
  turned = turned * way < 0 ? way : turned + way;
  const isFar = Math.abs(way) >= NOTCH || Math.abs(turned) >= SLIDE;
  if (isFar && timeStamp - turnedAt >= TURN_MS) {
    const isOn = turned > 0;
    turned = 0;
    turnedAt = timeStamp;
    isHeard = press(isSideways ? (isOn ? 'ArrowRight' : 'ArrowLeft') : isOn ? 'ArrowDown' : 'ArrowUp');
  }
  // Where the focus has nowhere to go, the browser may still scroll a text.
  if (isHeard) event.preventDefault();
};

/**
 * Makes a mouse, or a remote control that points, what the keys are: what lies under it has the focus, a press is Enter,
 * and each notch of its wheel an arrow key.
 */
export const followPointer = () => {
  window.addEventListener('mousemove', onMove, true);
  window.addEventListener('mousedown', onDown, true);
  window.addEventListener('click', onClick, true);
  window.addEventListener('wheel', onWheel, { capture: true, passive: false });
};
