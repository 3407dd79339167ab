import type { Text } from '../catalogue/types';

const languages = (text: Text) => (typeof text === 'string' ? { en: text } : text);

export const english = (text: Text) => languages(text).en;

/** A text as the content platform sends it: one entry per language. */
export const localized = (text: Text | undefined) =>
  text === undefined ? undefined : Object.entries(languages(text)).map(([lang, n]) => ({ lang, n }));

/** Several texts: per language the list of those that have it. */
export function localizedList(texts: readonly Text[] | undefined) {
  if (!texts?.length) return undefined;
  return (['en', 'ta', 'te'] as const)
    .map((lang) => ({ lang, n: texts.flatMap((text) => languages(text)[lang as 'en'] ?? []) }))
    .filter(({ n }) => n.length > 0);
}
