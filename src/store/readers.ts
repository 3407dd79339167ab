import {
  AppConstants,
  ContactType,
  GenderValues,
  type PolicyState,
  type ProfileRecord,
  type ResourceRecord,
  StorefrontProfileType,
  type UserEntitlement,
} from '../types';
import { getContentCluster, getPGEnabled } from '../utils';
import { store } from './store';

/** True also while nobody has found out yet. */
export const isNetworkAvailable = (): boolean => store.getState().network.isInternetReachable ?? true;

export interface ResourceEntitlementStatus {
  isPremium: boolean;
  isEntitled: boolean;
}

/** Whether a record costs something, and whether the viewer holds what it costs. Its first package alone counts. */
export const isResourceEntitled = (
  resource: Partial<Pick<ResourceRecord, 'entitlements'>> | null | undefined,
  entitlements: readonly UserEntitlement[] | null | undefined = store.getState().user.userEntitlements,
): ResourceEntitlementStatus => {
  const packages = resource?.entitlements ?? [];
  const isPremium = packages.some((sku) => Boolean(sku) && sku !== AppConstants.FREE_SKU);
  const isEntitled = !isPremium || Boolean(entitlements?.some(({ ovpSKU }) => ovpSKU === packages[0]));
  return { isPremium, isEntitled };
};

const STOREFRONT_PROFILES: Record<string, StorefrontProfileType | undefined> = {
  [ContactType.KIDS]: StorefrontProfileType.KIDS,
  [ContactType.PRESCHOOL]: StorefrontProfileType.PRESCHOOL,
};

/** The part of the catalog policy that follows from the viewer's profile. */
export const getCatalogPolicies = (profile: ProfileRecord | null | undefined) => {
  const pf = STOREFRONT_PROFILES[profile?.contactType ?? ''] ?? StorefrontProfileType.REGULAR;
  return {
    // given without a value too, so that a kids profile's permission doesn't outlast it
    allowpg: pf === StorefrontProfileType.KIDS ? getPGEnabled(profile) : undefined,
    pf,
    chrt: getContentCluster(profile) || (store.getState().appConfig.configs?.defaultCohortValue as string | undefined),
  } satisfies PolicyState;
};

const commonText = (key: string): string => {
  const text = store.getState().localization?.strings.common?.[key];
  return typeof text === 'string' ? text : '';
};

export interface GenderOption {
  value: GenderValues;
  id: string;
  displayValue: string;
}

export const getGenderOptions = (): GenderOption[] => [
  { value: GenderValues.FEMALE, id: 'f', displayValue: commonText('female') },
  { value: GenderValues.MALE, id: 'm', displayValue: commonText('male') },
  { value: GenderValues.OTHERS, id: 'd', displayValue: commonText('diverse') },
];

export const getDisplayValueForGender = (gender?: string | null): string =>
  getGenderOptions().find(({ value }) => value === gender)?.displayValue ?? '';
