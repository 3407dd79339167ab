const NO_COLOR = 'rgba(0, 0, 0, 0)';

/** "#ff8000" as rgba text. What isn't a hexadecimal colour counts as fully transparent. */
export const hexToRgba = (color: unknown, alpha = 1): string => {
  const digits = typeof color === 'string' ? /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})/i.exec(color) : null;
  if (!digits) return NO_COLOR;
  const [red, green, blue] = digits.slice(1).map((pair) => Number.parseInt(pair, 16));
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
};
