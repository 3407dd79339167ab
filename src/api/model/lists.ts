// The services send some lists as something else when they are empty, and now and then one with a hole in it.

/** A list as it came; anything else counts as an empty one. */
export const asList = <Item>(value: Item[] | undefined): Item[] => (Array.isArray(value) ? value : []);

/** A list as it came; anything else counts as absent. */
export const listOnly = <Item>(value: Item[] | undefined): Item[] | undefined =>
  Array.isArray(value) ? value : undefined;

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list. What isn't one costs nothing but itself. */
export const recordsOf = <Item extends object>(value: Item[] | undefined): Item[] => {
  const items = asList(value);
  return items.every(isRecord) ? items : items.filter(isRecord);
};

/** Says something, too. */
export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** The texts of a list, which is absent when it's none. */
export const textsOnly = (value: string[] | undefined): string[] | undefined =>
  listOnly(value)?.filter((item) => typeof item === 'string');

/** Ends the reading of a reply that has no list where it must have one. */
export function requireList<Item>(value: Item[]): Item[] {
  if (!Array.isArray(value)) throw new TypeError('The reply has no list');
  return value;
}
