/** Texts that the string-table service lays over those built into the application, by language. */
export const stringTables: Record<string, object> = {
  en: { common: { noContentAvailable: 'No Content Available' } },
  ta: {},
  te: {},
};
