import { FOCUS_FRAME_WIDTH } from '../own-focus-look';

const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

/** Of a television's height. Nothing with the focus comes nearer to its edge, where some sets cut the picture off. */
const SAFE_MARGIN = 48 / 1080;

// how far a window has to move so that the range, with the frame of the focus, lies inside it
const shift = (start: number, end: number, windowStart: number, windowEnd: number, screen: number) => {
  const margin = innerHeight * SAFE_MARGIN;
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
        ? shift(rect.left - movedX, rect.right - movedX, port.left, port.right, innerWidth)
        : 0;
    const top =
      canY && scrolls(overflowY)
        ? shift(rect.top - movedY, rect.bottom - movedY, port.top, port.bottom, innerHeight)
        : 0;
    if (left || top) at.scrollBy({ left, top, behavior: 'smooth' });
    movedX += left;
    movedY += top;
  }
};
