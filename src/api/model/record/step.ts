import type { AdaptedResource, RawResource, ResourceFields } from '../../../types';

/**
 * Derives one field of a content record. With a service item the field comes from that item alone, even when the key
 * is missing; otherwise it's the adapted item's field. Written out one by one, since reading keys by a variable name
 * costs several times as much and a storefront makes hundreds of records at once.
 */
export type Step<Field extends keyof ResourceFields> = (
  raw: RawResource | undefined,
  adapted: AdaptedResource | undefined,
) => ResourceFields[Field];

/** A time and the text it was read from. A text that doesn't parse gives an invalid date. */
export interface DatePair {
  date?: Date;
  raw?: string;
}

export type DateStep = (raw: RawResource | undefined, adapted: AdaptedResource | undefined) => DatePair;

export const readDate = (value: string | undefined): Date | undefined => (value ? new Date(value) : undefined);

export const readDatePair = (value: string | undefined): DatePair => ({ date: readDate(value), raw: value });

export function listOrOne(value: string | string[] | undefined): string[] {
  if (Array.isArray(value)) return value;
  return value ? [value] : [];
}
