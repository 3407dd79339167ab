export const EDITION_KEYS = ['zirvo', 'vy', 'brel', 'wexa'] as const;

/** What differs by edition stands in tables over these keys, so that a new edition doesn't compile without its entries. */
export type EditionKey = (typeof EDITION_KEYS)[number];

/** What viewers call each edition. */
export const EDITION_NAMES: Readonly<Record<EditionKey, string>> = {
  zirvo: 'zirvo',
  vy: 'VY',
  brel: 'brel',
  wexa: 'WEXA+',
};

/** What a build shows that names no edition, until somebody chooses another. */
export const FIRST_EDITION: EditionKey = 'wexa';

const DEFAULT_EDITION: EditionKey = 'zirvo';

/** The edition of a customer key as it was stored or given: case doesn't matter, and an unknown one is the default edition. */
export function getEditionKey(customerKey?: string | null): EditionKey {
  const key = customerKey?.toLowerCase();
  return EDITION_KEYS.find((edition) => edition === key) ?? DEFAULT_EDITION;
}
