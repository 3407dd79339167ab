import type { StringGroup } from '../types';
import { EDITION_NAMES, type EditionKey, getEditionKey } from '../utils';

/** Where each edition can be watched. */
const REGIONS: Readonly<Record<EditionKey, string>> = {
  zirvo: 'our region',
  vy: 'Malaysia',
  brel: 'the US',
  wexa: 'NZ',
};

const renamed = (texts: StringGroup, edition: EditionKey): StringGroup =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      typeof text === 'string'
        ? text.replace(/\bWEXA\b\+?/g, EDITION_NAMES[edition]).replace(/\bNZ\b/g, REGIONS[edition])
        : renamed(text, edition),
    ]),
  );

/** The built-in texts are written for wexa. Another edition says them in its own name, and of its own region. */
export const inNameOf = <Texts extends StringGroup>(customerKey: string | undefined, texts: Texts): Texts => {
  const edition = getEditionKey(customerKey ?? 'wexa');
  return edition === 'wexa' ? texts : (renamed(texts, edition) as Texts);
};
