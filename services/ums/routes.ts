import type { Services } from '../context';
import type { Handler, Routes, ServiceRequest } from '../http/router';
import { bearer } from '../tokens';
import {
  isRecord,
  type Message,
  type OpenOperation,
  Refused,
  type SignedIn,
  type SignedInOperation,
  sessionExpired,
} from './operation';
import * as profiles from './profiles';
import * as signIn from './signIn';
import * as subscriptions from './subscriptions';

const open: Record<string, OpenOperation> = {
  searchAccountV2: signIn.searchAccountV2,
  getOAuthAccessTokenv2: signIn.getOAuthAccessTokenv2,
  refreshToken: signIn.refreshToken,
  createUser: signIn.createUser,
  createOTP: signIn.createOTP,
  confirmOTP: signIn.confirmOTP,
  generateDeviceActivationCode: signIn.generateDeviceActivationCode,
  anonymizeAccount: profiles.anonymizeAccount,
  removeDeviceForAccount: subscriptions.removeDeviceForAccount,
};

const signedIn: Record<string, SignedInOperation> = {
  logOutUser: signIn.logOutUser,
  getContact: profiles.getContact,
  getAccountProfile: profiles.getAccountProfile,
  addContact: profiles.addContact,
  updateProfile: profiles.updateProfile,
  deleteContact: profiles.deleteContact,
  setContactTermsConditionsV1: profiles.setContactTermsConditionsV1,
  getEntitlements: subscriptions.getEntitlements,
  getActiveSubscriptions: subscriptions.getActiveSubscriptions,
  getProducts: subscriptions.getProducts,
  validateParentalControlPIN: subscriptions.validateParentalControlPIN,
  getAccountDevices: subscriptions.getDevices,
  getLoggedInDevices: subscriptions.getDevices,
};

// Member names of request and reply that don't follow from the operation's name.
const requestKeys: Record<string, string> = {
  removeDeviceForAccount: 'RemoveDeviceReqMessage',
  setContactTermsConditionsV1: 'SetContactTermsConditionsRequestMessage',
};
const replyKeys: Record<string, string> = {
  removeDeviceForAccount: 'RemoveDeviceResponseMessage',
  setContactTermsConditionsV1: 'SetContactTermsConditionsResponseMessage',
  getLoggedInDevices: 'GetLoggedInDevicesRespMessage',
  anonymizeAccount: 'AnonymyzeAccountResponseMessage',
};

const hasCredentials = ({ channelPartnerID, apiKey, apiUser, apiPassword }: Message) =>
  Boolean(channelPartnerID && (apiKey || (apiUser && apiPassword)));

/** The subscriber-management service. Editions ask under paths of their own and share one service here. */
export function umsRoutes(services: Services): Routes {
  const whoAsks = ({ headers }: ServiceRequest): SignedIn => {
    const session = services.state.accessTokens.holder(bearer(headers.authorization));
    const account = services.state.accounts.byId(session?.accountId);
    if (!session || !account) throw sessionExpired();
    return { account, session };
  };

  const run = (name: string, message: unknown, request: ServiceRequest): Message => {
    if (!isRecord(message) || !hasCredentials(message))
      throw new Refused('eV1001', 'The service credentials are missing');
    if (open[name]) return open[name](message, services, () => whoAsks(request));
    return signedIn[name](message, services, whoAsks(request));
  };

  const answer =
    (name: string): Handler =>
    (request) => {
      const stem = name[0].toUpperCase() + name.slice(1);
      const replyKey = replyKeys[name] ?? `${stem}ResponseMessage`;
      try {
        const reply = run(name, request.body[requestKeys[name] ?? `${stem}RequestMessage`], request);
        return { body: { [replyKey]: { responseCode: '1', ...reply } } };
      } catch (error) {
        if (!(error instanceof Refused)) throw error;
        request.notes.refused = error.code;
        const failureMessage = [{ errorCode: error.code, errorMessage: error.message }];
        return { body: { [replyKey]: { responseCode: '0', failureMessage, ...error.beside } } };
      }
    };

  return Object.fromEntries(
    [...Object.keys(open), ...Object.keys(signedIn)].flatMap((name) => [
      [`POST /${name}`, answer(name)],
      [`POST /:edition/${name}`, answer(name)],
    ]),
  );
}
