import {
  resetResources,
  resetStorefrontTabs,
  setOvatToken,
  setPolicy,
  setSelectedProfile,
  setUserEntitlements,
} from '../../../store';
import { AdditionalDataParamName, type PolicyState, type ProfileRecord } from '../../../types';
import type { UmsContext, UmsResult } from '../types';
import { getLoggedInUserOvatToken } from './entitlements';

const segmentsOf = (profile?: ProfileRecord) =>
  [AdditionalDataParamName.AGE_SEGMENT, AdditionalDataParamName.GENDER_SEGMENT].map(
    (name) => profile?.additionalAttributes?.find(({ paramName }) => paramName === name)?.paramValue,
  );

/** The catalog depends on the policy and on the audience segments of the profile. */
const seesAnotherCatalog = (policy: PolicyState, next: PolicyState, former?: ProfileRecord, profile?: ProfileRecord) =>
  Object.keys(next).some((name) => next[name] !== policy[name]) ||
  String(segmentsOf(former)) !== String(segmentsOf(profile));

/**
 * Makes a profile the one that watches: its catalog policy, its entitlements and its content-access token. What is held
 * of the same profile serves on unless `isStale`.
 */
export async function evSetProfile(context: UmsContext, profile: ProfileRecord, isStale = false): Promise<UmsResult> {
  const { dispatch, getState, catalogConfig } = context;
  const { user, policy } = getState();
  const former = user.selectedProfile;
  const { contactID } = profile;
  const isAnother = former?.contactID !== contactID;
  const acl = catalogConfig.languageMapping[profile.contentLanguage ?? ''] ?? '';
  const nextPolicy = { acl, ...catalogConfig.getCatalogPolicies(profile) };

  dispatch(setSelectedProfile(profile));
  if (isAnother) {
    // Nothing of the former viewer's may be asked for, opened or played on any more.
    dispatch(setOvatToken({}));
    dispatch(setUserEntitlements(undefined));
    dispatch(resetResources());
  }
  dispatch(setPolicy(nextPolicy));
  if (seesAnotherCatalog(policy, nextPolicy, former, profile)) dispatch(resetStorefrontTabs());

  const result = await getLoggedInUserOvatToken(context, { contactID, forceRefresh: isAnother || isStale });
  if (getState().tokens.ovatToken) return { success: true };
  const { error, errorCode, errorMessage } = result;
  return { success: false, error, errorCode, errorMessage };
}
