/*
 * Pins down how withDifferences merges, replaces and omits, and that it leaves its base alone.
 */
import { describe, expect, it } from 'vitest';
import { withDifferences } from './differences';

describe('withDifferences', () => {
  const base = {
    primary: { padding: ['xs', 'sm'], title: { size: 'md', color: 'text1' } },
    text: { padding: ['xs'] },
  };

  it('merges records, replaces lists and leaves out what is undefined', () => {
    const result = withDifferences(base, {
      primary: { padding: ['lg'], title: { color: undefined, lines: 2 } },
      text: undefined,
      round: { padding: [] },
    });
    // The strict comparison also fails on a field that is present but undefined, so text and color
    // must really be gone.
    expect(result).toStrictEqual({
      primary: { padding: ['lg'], title: { size: 'md', lines: 2 } },
      round: { padding: [] },
    });
  });

  it('leaves the other table as it was', () => {
    // The text of the whole table also shows a change deep inside a nested record.
    const before = JSON.stringify(base);
    withDifferences(base, { primary: { title: { size: undefined } }, text: undefined });
    expect(JSON.stringify(base)).toBe(before);
  });
});
