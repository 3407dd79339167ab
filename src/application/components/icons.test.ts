import { expect, it } from 'vitest';
import { getIconMap } from '../../app-theme';

const sources = import.meta.glob<string>(
  ['../**/*.tsx', '../../components/**/*.tsx', '!../gallery/**', '!**/*.test.tsx'],
  {
    query: '?raw',
    import: 'default',
    eager: true,
  },
);
const asked = Object.values(sources).flatMap((source) =>
  [...source.matchAll(/\b(?:i|libI)conName(?:=| = |: )["'](\w+)["']/g)].map(([, name]) => name),
);

it.each(['wexa', 'zirvo', 'vy', 'brel'])('%s has every icon that screens ask for', (edition) => {
  const icons = getIconMap(edition);
  expect(asked).toContain('search');
  expect(asked.filter((name) => !icons[name])).toEqual([]);
});
