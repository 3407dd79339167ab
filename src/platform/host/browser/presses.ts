import { focusScope, isShown } from '../../focus/browser/search';

/** Two taps of a finger that are one double press lie no further apart. */
const DOUBLE_TAP_MS = 300;
/** In pixels of the screen. A mouse that is moved further while it's held drags. */
const DRAG_DISTANCE = 24;

/** Controls come and go on a page. A press beside them, as on a film, belongs to the dialog or page as a whole. */
const PRESSABLE = 'button, a, input, textarea, [tabindex], [aria-modal="true"], [data-page]';
const PARTS_OF_A_PRESS = [
  ...['pointerdown', 'touchstart', 'touchmove', 'pointerup', 'touchend'],
  ...['mousedown', 'mouseup', 'click'],
];

/** What was pressed last, and when. */
let pressed: Element | null = null;
let pressedAt = Number.NEGATIVE_INFINITY;
/** Where the mouse went down. */
let start = { screenX: 0, screenY: 0 };
let isFinger = false;
let isLost = false;

const isGone = () => !!pressed && !(isShown(pressed) && focusScope().contains(pressed));

const follow = (event: Event) => {
  const { type, target, timeStamp, detail, pointerType, screenX, screenY } = event as PointerEvent;
  if (type === 'pointerdown') {
    isFinger = pointerType === 'touch';
    isLost = false;
  }
  // On a busy phone the second touch comes before the first one's click, but not before its own.
  if (type === 'pointerdown' || type === 'mousedown') {
    // A mouse tells which of a series its press is. Phones don't do so for fingers.
    const isSecond = detail > 1 || (isFinger && timeStamp - pressedAt < DOUBLE_TAP_MS);
    isLost ||= isSecond && isGone();
  }
  if (type === 'mousedown' && !isLost) {
    start = { screenX, screenY };
    // Until its click, which doesn't come where the control is replaced under the press.
    pressed = null;
  }
  if (type === 'click' && !detail) return; // from a key, a screen reader or a program
  if (type === 'click') {
    // Firefox reports the release to what was pressed, wherever it was.
    isLost ||= Math.hypot(screenX - start.screenX, screenY - start.screenY) > DRAG_DISTANCE;
    pressedAt = timeStamp;
    if (!isLost) pressed = (target as Element).closest(PRESSABLE);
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
