import { useState } from 'react';

/**
 * Whether two request arguments ask for the same. A missing value equals an absent one, and functions always match:
 * callers often make them anew while they mean the same.
 */
export function hasSameContents(a: unknown, b: unknown): boolean {
  if (Object.is(a, b) || (typeof a === 'function' && typeof b === 'function')) return true;
  if (!a || !b || typeof a !== 'object' || typeof b !== 'object') return false;
  const [first, second] = [a as Record<string, unknown>, b as Record<string, unknown>];
  return Object.keys({ ...first, ...second }).every((key) => hasSameContents(first[key], second[key]));
}

/** Keeps giving the first record for as long as later ones have the same contents. */
export function useSameContents<Value extends object>(value: Value): Value {
  const [kept, keep] = useState<Value>(value);
  if (hasSameContents(kept, value)) return kept;
  keep(value);
  return value;
}
