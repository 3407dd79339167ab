/*
 * Reads, creates, updates and deletes the profiles of an account. Each operation sends its request
 * and passes the reply through one helper, which throws when there is none.
 */
import type { ContactReply, ContactsReply, ProfileChange, UmsReply } from '../../../api';
import type { UmsContext, UmsResult } from '../types';

/** The screens treat a request that got no answer as an error, and everything else as the service's word. */
function answered<Reply>(data: Reply | undefined, otherwise: string): UmsResult<Reply> {
  // The transport's own error is dropped; callers get just this fixed text, as a rejected promise.
  if (!data) throw new Error(otherwise);
  // No `success` is set, and a refusal lands here too, so callers must look at the response code
  // in `data`.
  return { data };
}

/** The stored profiles are replaced on the way. */
export async function getAccountProfiles({ dispatch, endpoints }: UmsContext): Promise<UmsResult<ContactsReply>> {
  const { data } = await dispatch(endpoints.ev.profile.endpoints.getAccountProfiles.initiate());
  return answered(data, 'Failed to get profiles');
}

export async function createAccountProfile(
  { dispatch, endpoints }: UmsContext,
  profile: ProfileChange,
): Promise<UmsResult<ContactReply>> {
  const { data } = await dispatch(endpoints.ev.profile.endpoints.addContact.initiate(profile));
  return answered(data, 'Failed to create profile');
}

export async function updateAccountProfile(
  { dispatch, endpoints }: UmsContext,
  profile: ProfileChange,
): Promise<UmsResult<ContactReply>> {
  const { data } = await dispatch(endpoints.ev.profile.endpoints.updateProfile.initiate(profile));
  return answered(data, 'Failed to update profile');
}

/**
 * A resolved promise means that the service replied, not that the profile is gone.
 */
export async function deleteAccountProfile(
  { dispatch, endpoints }: UmsContext,
  contactId: string,
): Promise<UmsResult<UmsReply>> {
  const { data } = await dispatch(endpoints.ev.profile.endpoints.deleteContact.initiate({ contactId }));
  return answered(data, 'Failed to delete profile');
}
