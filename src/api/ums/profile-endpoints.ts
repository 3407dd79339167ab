import { followSession, setProfiles } from '../../store';
import type { ProfileRecord } from '../../types';
import type { EndpointTable } from '../client/types';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import { type EvergentAuth, getEvergentRequestPayload } from './request-message';
import type { ContactsReply, ServiceContact, SessionReply, UmsParam, UmsReply } from './types';

const profileEndpoints = {
  CREATE_USER: { url: '/createUser', method: 'post' },
  GET_CONTACT: { url: '/getContact', method: 'post' },
  GET_ACCOUNT_PROFILE: { url: '/getAccountProfile', method: 'post' },
  ADD_PROFILE: { url: '/addContact', method: 'post' },
  UPDATE_PROFILE: { url: '/updateProfile', method: 'post' },
  DELETE_CONTACT: { url: '/deleteContact', method: 'post' },
  ANONYMIZE_ACCOUNT: { url: '/anonymizeAccount', method: 'post' },
  SET_CONTACT_TERMS_V1: { url: '/setContactTermsConditionsV1', method: 'post' },
} as const satisfies EndpointTable;

export interface CreateUserRequest {
  email: string;
  customerPassword: string;
  country?: string;
  customerUsername?: string;
  isGenerateJWT: boolean;
  [extraParam: string]: unknown;
}

/** A new or changed profile. The fields of `additionalData` travel beside the others and win over them. */
export interface ProfileChange {
  additionalData?: Record<string, unknown>;
  [field: string]: unknown;
}

export type ContactReply = UmsReply & { contactID?: string };

const toProfile = ({ paramMsg, ...contact }: ServiceContact): ProfileRecord => ({
  additionalAttributes: paramMsg,
  ...contact,
});

/** Registers the account and its profiles, which the service calls contacts. */
export function setUpProfileEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  const changeMessage = (_: unknown, { additionalData, ...fields }: ProfileChange) =>
    getEvergentRequestPayload(channelPartnerID, credentials, { ...fields, ...additionalData });
  const getContact = evergentOperation<ContactsReply, void>(
    service,
    profileEndpoints.GET_CONTACT,
    'GetContactRequestMessage',
    'GetContactResponseMessage',
  );
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      /** Also replaces the stored profiles, before the caller gets the reply. */
      getAccountProfiles: build.mutation<ContactsReply, void>({
        queryFn: async (_, { dispatch }, _extraOptions, send) => {
          const isSameSession = followSession();
          const { data, error } = await send(getContact.query());
          if (error) return { error };
          const reply = getContact.transformResponse(data as Record<string, ContactsReply>);
          // A refusal says nothing about the profiles, and a late reply may speak of a viewer who has gone.
          if (reply?.responseCode === '1' && isSameSession()) {
            // A profile that can't be named in a request is none.
            const contacts = (reply.contactMessage ?? []).filter(({ contactID }) => contactID);
            dispatch(setProfiles(contacts.map(toProfile)));
          }
          return { data: reply };
        },
      }),
      getAccountProfile: build.mutation<UmsReply & Record<string, unknown>, void>(
        evergentOperation(
          service,
          profileEndpoints.GET_ACCOUNT_PROFILE,
          'GetAccountProfileRequestMessage',
          'GetAccountProfileResponseMessage',
        ),
      ),
      createUser: build.mutation<SessionReply, CreateUserRequest>(
        evergentOperation(
          service,
          profileEndpoints.CREATE_USER,
          'CreateUserRequestMessage',
          'CreateUserResponseMessage',
        ),
      ),
      addContact: build.mutation<ContactReply, ProfileChange>(
        evergentOperation(
          service,
          profileEndpoints.ADD_PROFILE,
          'AddContactRequestMessage',
          'AddContactResponseMessage',
          changeMessage,
        ),
      ),
      updateProfile: build.mutation<ContactReply, ProfileChange>(
        evergentOperation(
          service,
          profileEndpoints.UPDATE_PROFILE,
          'UpdateProfileRequestMessage',
          'UpdateProfileResponseMessage',
          changeMessage,
        ),
      ),
      deleteContact: build.mutation<UmsReply, { contactId: string }>(
        evergentOperation(
          service,
          profileEndpoints.DELETE_CONTACT,
          'DeleteContactRequestMessage',
          'DeleteContactResponseMessage',
        ),
      ),
      anonymizeAccount: build.mutation<UmsReply, { userToken?: string }>(
        evergentOperation(
          service,
          profileEndpoints.ANONYMIZE_ACCOUNT,
          'AnonymizeAccountRequestMessage',
          'AnonymyzeAccountResponseMessage',
        ),
      ),
      setContactTermsConditionsV1: build.mutation<UmsReply, { params: UmsParam[] }>(
        evergentOperation(
          service,
          profileEndpoints.SET_CONTACT_TERMS_V1,
          'SetContactTermsConditionsRequestMessage',
          'SetContactTermsConditionsResponseMessage',
        ),
      ),
    }),
  });
}
