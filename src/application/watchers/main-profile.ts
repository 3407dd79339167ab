import type { ProfileRecord } from '../../types';

/** The owner's profile stands for the whole account. */
export const getMainContactId = (profiles: readonly ProfileRecord[] | undefined): string | undefined =>
  profiles?.find(({ main }) => main)?.contactID || undefined;
