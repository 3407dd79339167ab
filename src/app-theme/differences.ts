type Fields = { readonly [key: string]: unknown };

/** What may differ from a `T`: any part of it, and `undefined` for what the other set doesn't have. */
export type Differences<T> = T extends string | number | boolean | readonly unknown[]
  ? T
  : { readonly [K in keyof T]?: Differences<T[K]> | undefined };

type IsOmitted<T> = [T] extends [never] ? false : [T] extends [undefined] ? true : false;
type Kept<Base, Changes> = {
  [K in keyof Base | keyof Changes]: K extends keyof Changes ? (IsOmitted<Changes[K]> extends true ? never : K) : K;
}[keyof Base | keyof Changes];

type Changed<Base, Changes> = {
  readonly [K in Kept<Base, Changes>]: K extends keyof Changes
    ? K extends keyof Base
      ? [Base[K], Changes[K]] extends [Fields, Fields]
        ? Changed<Base[K], Changes[K]>
        : Changes[K]
      : Changes[K]
    : K extends keyof Base
      ? Base[K]
      : never;
};

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * A table that resembles another, written as the other plus its differences. Records are merged field by field, every
 * other value (lists too) replaces the old one, and `undefined` leaves the field out.
 */
export function withDifferences<const Base extends object, const Changes extends object>(
  base: Base,
  changes: Changes,
): Changed<Base, Changes> {
  const result = { ...base } as Record<string, unknown>;
  for (const [name, change] of Object.entries(changes)) {
    const old = result[name];
    if (change === undefined) delete result[name];
    else result[name] = isRecord(old) && isRecord(change) ? withDifferences(old, change) : change;
  }
  return result as Changed<Base, Changes>;
}
