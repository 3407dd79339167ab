const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
// how far a window has to move so that the range lies inside it
const shift = (start: number, end: number, windowStart: number, windowEnd: number) => {
  if (start < windowStart) return start - windowStart;
  return end > windowEnd ? Math.min(end - windowEnd, start - windowStart) : 0;
};

/** Of a television's height. Nothing with the focus comes nearer to its edge, where some sets cut the picture off. */
const SAFE_MARGIN = 48 / 1080;

/**
 * Scrolls an element into the window of its scroll views. The browser's own way would also move boxes that only clip
 * their content, and nothing ever moves those back.
 */
export const reveal = (element: Element) => {
  const margin = innerHeight * SAFE_MARGIN;
  const rect = element.getBoundingClientRect();
  let movedX = 0;
  let movedY = 0;
  for (let at = element.parentElement; at; at = at.parentElement) {
    const canX = at.scrollWidth > at.clientWidth;
    const canY = at.scrollHeight > at.clientHeight;
    if (!canX && !canY) continue;
    const { overflowX, overflowY } = getComputedStyle(at);
    const port = at.getBoundingClientRect();
    const sides = [Math.max(port.left, margin), Math.min(port.right, innerWidth - margin)] as const;
    const ends = [Math.max(port.top, margin), Math.min(port.bottom, innerHeight - margin)] as const;
    const left = canX && scrolls(overflowX) ? shift(rect.left - movedX, rect.right - movedX, ...sides) : 0;
    const top = canY && scrolls(overflowY) ? shift(rect.top - movedY, rect.bottom - movedY, ...ends) : 0;
    if (left || top) at.scrollBy({ left, top, behavior: 'smooth' });
    movedX += left;
    movedY += top;
  }
};
