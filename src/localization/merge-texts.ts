export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const mergedValue = (own: unknown, value: unknown) => {
  if (isRecord(own)) return mergeTexts(own, value);
  if (isRecord(value)) return own === undefined ? mergeTexts({}, value) : own;
  return value;
};

/**
 * A copy of the table with the overlay's texts in place of its own. Groups only merge with groups: any other value at
 * a group's key would take all its texts away from the screens.
 */
export const mergeTexts = <Table extends object>(table: Table, overlay: unknown): Table => {
  if (!isRecord(overlay)) return table;
  const texts = table as Record<string, unknown>;
  const merged = Object.entries(overlay).map(([key, value]) => [
    key,
    mergedValue(Object.hasOwn(texts, key) ? texts[key] : undefined, value),
  ]);
  return { ...table, ...Object.fromEntries(merged) };
};
