const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
// how far a window has to move so that the range lies inside it
const shift = (start: number, end: number, windowStart: number, windowEnd: number) => {
  if (start < windowStart) return start - windowStart;
  return end > windowEnd ? Math.min(end - windowEnd, start - windowStart) : 0;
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
    const left = canX && scrolls(overflowX) ? shift(rect.left - movedX, rect.right - movedX, port.left, port.right) : 0;
    const top = canY && scrolls(overflowY) ? shift(rect.top - movedY, rect.bottom - movedY, port.top, port.bottom) : 0;
    if (left || top) at.scrollBy({ left, top, behavior: 'smooth' });
    movedX += left;
    movedY += top;
  }
};
