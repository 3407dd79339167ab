import type { ProfileFields } from '../../overrides';
import { setProfiles, store } from '../../store';
import {
  AdditionalDataParamName,
  AdditionalDataValue,
  ContactType,
  type ProfileAttribute,
  type ProfileRecord,
} from '../../types';
import { calculateAgeSegment, calculateGenderSegment, getContentCluster, getOnboardingCluster } from '../../utils';

interface Entered {
  fields: ProfileFields;
  contactType: string;
  isPGAllowed: boolean;
  picUrl?: string;
}

/** What the subscriber service is told of a profile. */
export function buildProfileChange(
  profile: Partial<ProfileRecord> | undefined,
  { fields, contactType, isPGAllowed, picUrl }: Entered,
) {
  const cohort = store.getState().appConfig.configs?.defaultCohortValue as string | undefined;
  const allowsPG = isPGAllowed && contactType === ContactType.KIDS;
  const parameters: [AdditionalDataParamName, string | undefined][] = [
    [AdditionalDataParamName.YEAR_OF_BIRTH, fields.birthYear],
    [AdditionalDataParamName.PG, allowsPG ? AdditionalDataValue.TRUE : AdditionalDataValue.FALSE],
    [AdditionalDataParamName.GENDER_SEGMENT, calculateGenderSegment(fields.gender)],
    [AdditionalDataParamName.CONTENT_CLUSTER, getContentCluster(profile) ?? cohort],
    [AdditionalDataParamName.ONBOARDING_CLUSTER, getOnboardingCluster(cohort)],
  ];
  return {
    contactID: profile?.contactID,
    firstName: fields.firstName.trim(),
    gender: fields.gender,
    picUrl,
    lastName: fields.lastName.trim(),
    contactType,
    ageGroup: calculateAgeSegment(Number(fields.birthYear)),
    additionalData: {
      contactParams: parameters.map(([paramName, paramValue]) => ({ paramName, paramValue }) as ProfileAttribute),
    },
  };
}

export type NewProfileData = ReturnType<typeof buildProfileChange>;

/** The record as it is once the service has taken the change over. */
export function withChange(profile: ProfileRecord, { additionalData, ...fields }: NewProfileData): ProfileRecord {
  const changed = additionalData.contactParams;
  const names = new Set(changed.map(({ paramName }) => paramName?.toLowerCase()));
  const kept = (profile.additionalAttributes ?? []).filter(({ paramName }) => !names.has(paramName?.toLowerCase()));
  return { ...profile, ...fields, contactID: profile.contactID, additionalAttributes: [...kept, ...changed] };
}

/** A new one's record until the service's own comes. It has the account's languages there, too: the catalogue needs one. */
export function buildNewProfile(contactID: string, change: NewProfileData): ProfileRecord {
  const { language, contentLanguage } = store.getState().user.profiles.find(({ main }) => main) ?? {};
  return withChange({ contactID, language, contentLanguage }, change);
}

/** What the service has confirmed shows at once: the next list of the profiles may be late, or fail. */
export function keepProfile(changed: ProfileRecord): void {
  const { profiles } = store.getState().user;
  const isChanged = ({ contactID }: ProfileRecord) => contactID === changed.contactID;
  const isNew = !profiles.some(isChanged);
  store.dispatch(setProfiles(isNew ? [...profiles, changed] : profiles.map((one) => (isChanged(one) ? changed : one))));
}

export function dropProfile(deleted: string): void {
  const { profiles } = store.getState().user;
  store.dispatch(setProfiles(profiles.filter(({ contactID }) => contactID !== deleted)));
}
