export const UserType = Object.freeze({
  Authenticated: 'AUTHENTICATED',
  Anonymous: 'ANONYMOUS',
  NotAuthenticated: 'NOT_AUTHENTICATED',
} as const);
export type UserType = (typeof UserType)[keyof typeof UserType];

/** The kinds of a viewer profile, as the subscriber service names them. */
export const ContactType = Object.freeze({
  MAIN: 'Main',
  REGULAR: 'Regular',
  KIDS: 'Kids',
  PRESCHOOL: 'PreSchool',
  PROFILE: 'Profile',
} as const);
export type ContactType = (typeof ContactType)[keyof typeof ContactType];

/** The kinds of a viewer profile, as the catalog names them. */
export const StorefrontProfileType = Object.freeze({
  REGULAR: 'regular',
  KIDS: 'kids',
  PRESCHOOL: 'preschool',
} as const);
export type StorefrontProfileType = (typeof StorefrontProfileType)[keyof typeof StorefrontProfileType];

export const GenderValues = Object.freeze({
  MALE: 'Male',
  FEMALE: 'Female',
  OTHERS: 'Others',
} as const);
export type GenderValues = (typeof GenderValues)[keyof typeof GenderValues];

export const AgeGroupIds = Object.freeze({
  KIDS: 'U',
} as const);
export type AgeGroupIds = (typeof AgeGroupIds)[keyof typeof AgeGroupIds];

/** The names of a profile's additional attributes. */
export const AdditionalDataParamName = Object.freeze({
  YEAR_OF_BIRTH: 'YOB',
  PG: 'PG',
  COHORT: 'cohort',
  GENDER_SEGMENT: 'genderSegment',
  AGE_SEGMENT: 'ageSegment',
  CONTENT_CLUSTER: 'clusterCohort',
  ONBOARDING_CLUSTER: 'onboardingCluster',
} as const);
export type AdditionalDataParamName = (typeof AdditionalDataParamName)[keyof typeof AdditionalDataParamName];

export const AdditionalDataValue = Object.freeze({
  TRUE: 'T',
  FALSE: 'F',
} as const);
export type AdditionalDataValue = (typeof AdditionalDataValue)[keyof typeof AdditionalDataValue];

export const ClusterPrefixName = Object.freeze({
  COHORT: 'Cluster_',
  ONBOARDING: 'Onboarding_',
} as const);
export type ClusterPrefixName = (typeof ClusterPrefixName)[keyof typeof ClusterPrefixName];

/** Audience segments: S0 to S2 by gender, S3 to S10 by age. */
export const SegmentName = Object.freeze({
  S0: 's0',
  S1: 's1',
  S2: 's2',
  S3: 's3',
  S4: 's4',
  S5: 's5',
  S6: 's6',
  S7: 's7',
  S8: 's8',
  S9: 's9',
  S10: 's10',
} as const);
export type SegmentName = (typeof SegmentName)[keyof typeof SegmentName];

/** What a one-time code is asked for. */
export const OTPRequestContext = Object.freeze({
  LOGIN: 'LOGIN',
  SIGNUP: 'SIGNUP',
  VERIFY_OTP: 'VERIFY_OTP',
} as const);
export type OTPRequestContext = (typeof OTPRequestContext)[keyof typeof OTPRequestContext];

export const LogoutActionSource = Object.freeze({
  SessionExpired: 'SessionExpired',
  UserInitiated: 'UserInitiated',
} as const);
export type LogoutActionSource = (typeof LogoutActionSource)[keyof typeof LogoutActionSource];

/** Why setting up the signed-in session failed; the texts are also reasons of a failed start. */
export const SetAuthenticatedSessionReturnFailures = Object.freeze({
  SessionTokenRefreshFailed: 'SessionTokenRefreshFailed',
  GetContactsFailed: 'GetContactsFailed',
  GetAccountFailed: 'GetAccountFailed',
  EntitlementsAPIFailed: 'EntitlementsFetchFailed',
  NetworkError: 'NetworkError',
} as const);
export type SetAuthenticatedSessionReturnFailures =
  (typeof SetAuthenticatedSessionReturnFailures)[keyof typeof SetAuthenticatedSessionReturnFailures];
