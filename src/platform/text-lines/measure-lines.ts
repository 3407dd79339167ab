import type { TextLayoutLine } from 'react-native';

/** What the browser can tell about one laid-out line. */
export type TextLine = Pick<TextLayoutLine, 'text' | 'x' | 'y' | 'width' | 'height'>;

/** The text of an element, and where each of its characters stands on the page. */
const charactersOf = (element: Element) => {
  const range = document.createRange();
  const nodes: { node: Text; start: number }[] = [];
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let text = '';
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    if (!node.data) continue;
    nodes.push({ node, start: text.length });
    text += node.data;
  }
  const boxOf = (from: number, to: number) => {
    const first = nodes.findLast(({ start }) => start <= from);
    const last = nodes.findLast(({ start }) => start < to);
    if (first && last) {
      range.setStart(first.node, from - first.start);
      range.setEnd(last.node, to - last.start);
    }
    return range.getBoundingClientRect();
  };
  return { text, boxOf };
};

/** The lines as the browser laid them out, as far as they show. It doesn't report them, so its line breaks are found. */
export const measureLines = (element: Element): TextLine[] => {
  const { text, boxOf } = charactersOf(element);
  const frame = element.getBoundingClientRect();
  const lines: TextLine[] = [];
  let start = 0;
  while (start < text.length) {
    const first = boxOf(start, start + 1);
    if (first.top >= frame.bottom - 1) break; // cut off by the line limit
    const middle = (first.top + first.bottom) / 2;
    // characters never go back up, so the next line's first one can be searched by halves
    let end = start + 1;
    let beyond = text.length;
    while (end < beyond) {
      const at = (end + beyond) >> 1;
      const box = boxOf(at, at + 1);
      if (box.height === 0 || box.top < middle) end = at + 1;
      else beyond = at;
    }
    const box = boxOf(start, end);
    lines.push({
      text: text.slice(start, end),
      x: box.left - frame.left,
      y: box.top - frame.top,
      width: box.width,
      height: box.height,
    });
    start = end;
  }
  return lines;
};
