import { useMemo } from 'react';
import { store, useAppSelector } from '../store';
import type { StringGroup, StringTable } from '../types';
import type { english } from './tables/english';

type Paths<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string ? Key : `${Key}.${Paths<Group[Key]>}`;
}[keyof Group & string];

/** Where a text stands: section, key, and the keys between. The last ones are texts that are found by a code. */
export type TextPath =
  | Paths<typeof english>
  | 'player.dolby'
  | `${'playbackError.' | 'player.language.' | 'otpErrors.wexa.' | 'profile.eV'}${string}`;

/** What stands in for "{0}" and "{1}", or for the likes of "{name}". */
export type TextValues = readonly (string | number)[] | Readonly<Record<string, string | number>>;

/** A key may hold points itself, so the whole rest of the path is tried first. */
const find = (group: StringGroup, path: string): string => {
  if (Object.hasOwn(group, path)) return typeof group[path] === 'string' ? group[path] : '';
  const end = path.indexOf('.');
  const next = end > 0 && Object.hasOwn(group, path.slice(0, end)) ? group[path.slice(0, end)] : undefined;
  return typeof next === 'object' && next ? find(next, path.slice(end + 1)) : '';
};

const fill = (text: string, values: TextValues) =>
  text.replace(/%?\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String((values as Record<string, string | number>)[name]) : placeholder,
  );

const createTextReader =
  (strings: StringTable = {}) =>
  (path: TextPath, values?: TextValues): string => {
    const text = find(strings, path);
    return values ? fill(text, values) : text;
  };

/**
 * The function that gives the texts of the current language: `text('details.season', [2])`. A text that the language
 * lacks is empty.
 */
export const useText = () => {
  const strings = useAppSelector(({ localization }) => localization?.strings);
  return useMemo(() => createTextReader(strings), [strings]);
};

/** The same outside components, in the language of this moment. */
export const getText = (path: TextPath, values?: TextValues): string =>
  createTextReader(store.getState().localization?.strings)(path, values);
