/*
 * Translates profile and device state into the fixed words that analytics expects, and marks a
 * record with the collection it came from. The profile lookup falls back to the store when no
 * profile is passed.
 */
import { device } from '../platform/device';
import { store } from '../store';
import { ContactType, type ProfileRecord, type ResourceRecord } from '../types';
import { WEXAProfileType } from './enums';

/**
 * Consulted only for profiles that aren't `main`; a contact type without an entry ends up as ''.
 */
const PROFILE_TYPES: Record<string, WEXAProfileType | undefined> = {
  [ContactType.REGULAR]: WEXAProfileType.SECONDARY,
  [ContactType.KIDS]: WEXAProfileType.KIDS,
  [ContactType.PRESCHOOL]: WEXAProfileType.PRESCHOOL,
};

/** The kind of a profile, or of the selected one. */
export const getProfileType = (
  profile: ProfileRecord | undefined = store.getState().user.selectedProfile,
): WEXAProfileType | '' =>
  profile?.main ? WEXAProfileType.PRIMARY : (PROFILE_TYPES[profile?.contactType ?? ''] ?? '');

/** A copy of the record that knows which collection it was chosen from. */
export const setResourceAnalyticsParams = (
  resource: ResourceRecord,
  collectionID?: string,
  collectionName?: string,
): ResourceRecord => ({
  ...resource,
  analyticsParams: { ...resource.analyticsParams, collectionID, collectionName },
});

export const getSegmentEndpoint = (): 'tvos' | 'ios' | 'android' => {
  // `isTV` matters for iOS alone: a television on another system still gives 'android'.
  if (device.system !== 'ios') return 'android';
  return device.isTV ? 'tvos' : 'ios';
};

export const getNpawEndpointDetail = (): 'tv' | 'iphone' | 'phone' | 'ipad' | 'tablet' => {
  // The television test comes first, so such a device gives 'tv' whatever its system or `isTablet`
  // says.
  if (device.isTV) return 'tv';
  const isIos = device.system === 'ios';
  if (device.isTablet) return isIos ? 'ipad' : 'tablet';
  return isIos ? 'iphone' : 'phone';
};
