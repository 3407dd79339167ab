import { device } from '../../device';
import { FOCUS_FRAME_WIDTH } from '../own-focus-look';

const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

/** Of a television's height. Nothing with the focus comes nearer to its edge, where some sets cut the picture off. */
const SAFE_MARGIN = 48 / 1080;
/** Of a phone's and a tablet's height. Bars lie over the ends of some pages. */
const BAR_MARGIN = 0.12;

// how far a window has to move so that the range, with the frame of the focus, lies inside it
const shift = (start: number, end: number, windowStart: number, windowEnd: number, screen: number, margin: number) => {
  const before = start - FOCUS_FRAME_WIDTH - Math.max(windowStart, margin);
  const after = end + FOCUS_FRAME_WIDTH - Math.min(windowEnd, screen - margin);
  return before < 0 ? before : Math.min(Math.max(after, 0), before);
};

/**
 * Scrolls an element into the window of its scroll views. The browser's own way would also move boxes that only clip
 * their content, and nothing ever moves those back.
 */
export const reveal = (element: Element) => {
  const rect = element.getBoundingClientRect();
  const marginX = device.isTV ? innerHeight * SAFE_MARGIN : 0;
  const marginY = innerHeight * (device.isTV ? SAFE_MARGIN : BAR_MARGIN);
  let movedX = 0;
  let movedY = 0;
  for (let at = element.parentElement; at; at = at.parentElement) {
    const canX = at.scrollWidth > at.clientWidth;
    const canY = at.scrollHeight > at.clientHeight;
    if (!canX && !canY) continue;
    const { overflowX, overflowY } = getComputedStyle(at);
    const port = at.getBoundingClientRect();
    const left =
      canX && scrolls(overflowX)
        ? shift(rect.left - movedX, rect.right - movedX, port.left, port.right, innerWidth, marginX)
        : 0;
    const top =
      canY && scrolls(overflowY)
        ? shift(rect.top - movedY, rect.bottom - movedY, port.top, port.bottom, innerHeight, marginY)
        : 0;
    if (left || top) at.scrollBy({ left, top, behavior: 'smooth' });
    movedX += left;
    movedY += top;
  }
};

/** Has whatever a key focuses come into view as a whole. Browsers are content with its edge. */
export const followFocus = () => {
  document.addEventListener('focusin', ({ target }) => {
    const element = target as Element;
    // A television's focus does so itself, and a text field has the focus from fingers too.
    if (!device.isTV && !element.matches('input') && element.matches(':focus-visible')) reveal(element);
  });
};
