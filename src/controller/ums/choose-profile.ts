import type { ProfileRecord } from '../../types';

/** Who is watching while nobody has said so: the profile chosen last, else the owner's, else the first. */
export const chooseProfile = (profiles: ProfileRecord[], selectedProfileId?: string): ProfileRecord | undefined =>
  profiles.find(({ contactID }) => contactID === selectedProfileId) ?? profiles.find(({ main }) => main) ?? profiles[0];
