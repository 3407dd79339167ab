import { expect, it } from 'vitest';
import { getIconMap } from '../../app-theme';
import { EDITION_KEYS } from '../../utils';

const sources = import.meta.glob<string>(['../../**/*.tsx', '!**/*.test.tsx'], {
  query: '?raw',
  import: 'default',
  eager: true,
});
const asked = Object.values(sources).flatMap((source) =>
  [...source.matchAll(/\b(?:i|libI)conName(?:=| = |: )["'](\w+)["']/g)].map(([, name]) => name),
);

it.each(EDITION_KEYS)('%s has every icon that screens ask for', (edition) => {
  const icons = getIconMap(edition);
  expect(asked).toContain('search');
  expect(asked.filter((name) => !icons[name])).toEqual([]);
});
