/** Two presses that are one double press lie no further apart: in time, and in pixels of the screen. */
const DOUBLE_PRESS_MS = 300;
const DOUBLE_PRESS_DISTANCE = 40;
/** In pixels of the screen. A mouse that is moved further while it's held drags. */
const DRAG_DISTANCE = 24;

const CONTROL = 'button, a, input, textarea, [tabindex="0"], .row-button';
const AREA = 'body, [data-page], [aria-modal], [role="dialog"]';
const PARTS_OF_A_PRESS = [
  ...['pointerdown', 'touchstart', 'touchmove', 'pointerup', 'touchend'],
  ...['mousedown', 'mouseup', 'click'],
];

interface Place {
  screenX: number;
  screenY: number;
}
const distance = (one: Place, other: Place) => Math.hypot(one.screenX - other.screenX, one.screenY - other.screenY);

/** What was pressed last, when and where: a control of a page or dialog, by its role, or the page or dialog itself. */
let pressed: { area: Element | null; control?: string | null } | null = null;
let pressedAt = Number.NEGATIVE_INFINITY;
let place: Place = { screenX: 0, screenY: 0 };
/** Where the mouse went down. */
let start = place;
let isLost = false;

const read = (target: Element) => ({
  area: target.closest(AREA),
  control: target.closest(CONTROL)?.getAttribute('role'),
});

/**
 * Another control of its kind in its place is meant, too: the next row moves up where one was removed. What follows the
 * last row isn't, nor the card below the button that has scrolled a rail to its end.
 */
const isGone = (target: Element) => {
  const { area, control } = read(target);
  return !!pressed && (area !== pressed.area || (pressed.control !== undefined && control !== pressed.control));
};

const follow = (event: Event) => {
  const { type, timeStamp, detail, screenX, screenY } = event as MouseEvent;
  const target = event.target as Element;
  const here = { screenX, screenY };
  if (type === 'pointerdown') isLost = false;
  // On a busy phone the second touch comes before the first one's click, but not before its own.
  if (type === 'pointerdown' || type === 'mousedown') {
    // A mouse tells which of a series its press is. Phones don't do so for fingers, nor browsers for unsteady hands.
    const isNear = timeStamp - pressedAt < DOUBLE_PRESS_MS && distance(here, place) < DOUBLE_PRESS_DISTANCE;
    isLost ||= (detail > 1 || isNear) && isGone(target);
  }
  if (type === 'mousedown' && !isLost) {
    start = here;
    // Until its click, which doesn't come where the control is replaced under the press.
    pressed = null;
  }
  if (type === 'click' && !detail) return; // from a key, a screen reader or a program
  if (type === 'click') {
    // Firefox reports the release to what was pressed, wherever it was.
    isLost ||= distance(here, start) > DRAG_DISTANCE;
    pressedAt = timeStamp;
    place = here;
    if (!isLost) pressed = read(target);
  }
  if (!isLost) return;
  event.stopPropagation();
  // It would choose text, bring up a keyboard or follow a link.
  if (type === 'mousedown' || type === 'click') event.preventDefault();
};

/**
 * Many people press everything twice. Where the first press has led to another page, or opened or closed a dialog, the
 * second was never meant for what has come into its place. And only a press that ends where it began is one.
 */
export const followPresses = () => {
  for (const name of PARTS_OF_A_PRESS) window.addEventListener(name, follow, true);
};
