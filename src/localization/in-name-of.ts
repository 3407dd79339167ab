import type { StringGroup } from '../types';
import { EDITION_NAMES, getEditionKey } from '../utils';

const renamed = (texts: StringGroup, name: string): StringGroup =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      typeof text === 'string' ? text.replace(/\bWEXA\b\+?/g, name) : renamed(text, name),
    ]),
  );

/** The built-in texts are written for wexa. Another edition says them in its own name. */
export const inNameOf = <Texts extends StringGroup>(customerKey: string | undefined, texts: Texts): Texts => {
  const edition = getEditionKey(customerKey ?? 'wexa');
  return edition === 'wexa' ? texts : (renamed(texts, EDITION_NAMES[edition]) as Texts);
};
