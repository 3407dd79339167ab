import type { ProfileRecord } from '../../types';

const KINDS = ['kids', 'preschool'] as const;

/** Which of the children's kinds a profile is of, if any. Services write them in various ways. */
export const getChildKind = (profile?: Pick<ProfileRecord, 'contactType'>): (typeof KINDS)[number] | undefined =>
  KINDS.find((kind) => kind === profile?.contactType?.toLowerCase());
