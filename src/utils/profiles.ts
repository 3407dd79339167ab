import {
  AdditionalDataParamName,
  AdditionalDataValue,
  ClusterPrefixName,
  GenderValues,
  type ProfileAttribute,
  type ProfileRecord,
  SegmentName,
  type SortOrder,
  UserType,
} from '../types';
import { isConvertibleToNumber } from './values';

/** Whether the viewer has signed in. Counts as true where nobody tells. */
export const hasAccount = (userType: UserType | undefined): boolean =>
  userType !== UserType.Anonymous && userType !== UserType.NotAuthenticated;

type Profile = Pick<ProfileRecord, 'additionalAttributes'> | null | undefined;

const attributeOf = (profile: Profile, name: AdditionalDataParamName): string | undefined =>
  profile?.additionalAttributes?.find(({ paramName }) => paramName?.toLowerCase() === name.toLowerCase())?.paramValue;

export const getBirthYear = (profile: Profile): string | undefined =>
  attributeOf(profile, AdditionalDataParamName.YEAR_OF_BIRTH);

export const getContentCluster = (profile: Profile): string | undefined =>
  attributeOf(profile, AdditionalDataParamName.CONTENT_CLUSTER);

/** Whether the profile may watch what needs parental guidance. */
export const getPGEnabled = (profile: Profile): boolean =>
  attributeOf(profile, AdditionalDataParamName.PG) === AdditionalDataValue.TRUE;

/** Each segment with the age from which it no longer holds. */
const AGE_SEGMENTS: readonly [number, SegmentName][] = [
  [18, SegmentName.S3],
  [25, SegmentName.S4],
  [35, SegmentName.S5],
  [45, SegmentName.S6],
  [55, SegmentName.S7],
  [65, SegmentName.S8],
  [75, SegmentName.S9],
];

export const calculateAgeSegment = (yearOfBirth: number): SegmentName => {
  const age = new Date().getFullYear() - yearOfBirth;
  return AGE_SEGMENTS.find(([limit]) => age < limit)?.[1] ?? SegmentName.S10;
};

const GENDER_SEGMENTS: Record<string, SegmentName | undefined> = {
  [GenderValues.OTHERS.toLowerCase()]: SegmentName.S0,
  [GenderValues.MALE.toLowerCase()]: SegmentName.S1,
  [GenderValues.FEMALE.toLowerCase()]: SegmentName.S2,
};
export const calculateGenderSegment = (gender?: string | null): SegmentName | undefined =>
  GENDER_SEGMENTS[gender?.toLowerCase() ?? ''];

/** "Cluster_7" as "Onboarding_7"; a cohort of another form stays as it is. */
export const getOnboardingCluster = (cohort?: string | null): string | undefined => {
  const prefix = ClusterPrefixName.COHORT.toLowerCase();
  const text = cohort?.toLowerCase();
  return text?.startsWith(prefix) ? ClusterPrefixName.ONBOARDING + text.slice(prefix.length) : (cohort ?? undefined);
};

export interface UpdateCohortRequest {
  additionalData: { contactParams: ProfileAttribute[] };
}

/** The profile update that notes the cohort which the service has found for the viewer. */
export const prepareUpdateCohortRequest = (
  answer: { data?: { cohort?: unknown } | null } | null | undefined,
): UpdateCohortRequest | undefined => {
  const cohort = answer?.data?.cohort;
  if (typeof cohort !== 'string' || cohort === '') return undefined;
  const contactParams = [
    { paramName: AdditionalDataParamName.CONTENT_CLUSTER, paramValue: cohort },
    { paramName: AdditionalDataParamName.ONBOARDING_CLUSTER, paramValue: getOnboardingCluster(cohort) ?? cohort },
  ];
  return { additionalData: { contactParams } };
};

/** A sorted copy, oldest first unless asked otherwise. Profiles without a date keep their place. */
export const sortProfilesByCreatedAt = <Profile extends Pick<ProfileRecord, 'contactCreateDate'>>(
  profiles: readonly Profile[] | null | undefined,
  order: SortOrder | boolean = 'asc',
): Profile[] => {
  const direction = order === true || order === 'desc' ? -1 : 1;
  return [...(profiles ?? [])].sort(({ contactCreateDate: a }, { contactCreateDate: b }) =>
    isConvertibleToNumber(a) && isConvertibleToNumber(b) ? (Number(a) - Number(b)) * direction : 0,
  );
};
