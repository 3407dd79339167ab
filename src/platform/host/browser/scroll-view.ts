/** The nearest scroll view that has something hidden in a direction, from an element outwards. */
export const scrollViewAround = (element: Element | null, axis: 'X' | 'Y'): HTMLElement | null => {
  if (!element) return null;
  const hidden = axis === 'X' ? element.scrollWidth - element.clientWidth : element.scrollHeight - element.clientHeight;
  const scrolls = hidden > 1 && /auto|scroll/.test(getComputedStyle(element)[`overflow${axis}`]);
  return scrolls ? (element as HTMLElement) : scrollViewAround(element.parentElement, axis);
};
