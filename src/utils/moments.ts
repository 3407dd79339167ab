/** Content records hold dates; records that came back from native views hold their texts. */
export type Moment = Date | string | number | null | undefined;

/** Milliseconds since the epoch; not a number for a date that is missing or can't be read. */
export const timeOf = (moment: Moment): number => (moment ? new Date(moment).getTime() : Number.NaN);
