export const isArrayNotEmpty = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

/** True for everything that isn't a list with elements. */
export const isArrayEmpty = (value: unknown): boolean => !isArrayNotEmpty(value);

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '');

/** True for a text (or number) that reads as a number. */
export const isConvertibleToNumber = (value: unknown): boolean => {
  const text = textOf(value);
  return text !== '' && !Number.isNaN(Number(text));
};

/** Cleans the top level only; null, false and 0 stay. */
export const removeUndefinedAndEmpty = <T extends object>(record: T): Partial<T> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined && value !== '')) as Partial<T>;

export const formEncodedString = (record: Record<string, string | number | boolean | null | undefined>): string =>
  Object.entries(record)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** One line: line breaks and runs of white space become single spaces. */
export const normalizeText = (text?: string | null): string => (text ?? '').replace(/\s+/g, ' ').trim();

/** Lines without blanks at their ends, which would move a centred line. */
export const trimLines = (text: string): string => text.replace(/ *\n */g, '\n');

export const capitalizeText = (text: string): string =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

export const convertSecondsToMilliseconds = (seconds: number): number => seconds * 1000;

/** The texts that hold anything but blanks. */
export const nonBlank = (texts: readonly (string | null | undefined)[]): string[] =>
  texts.filter((text): text is string => Boolean(text?.trim()));

/** The items of a grid, row by row. */
export const toRows = <Item>(items: readonly Item[], columns: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  );
