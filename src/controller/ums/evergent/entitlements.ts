import type { UserAuthDelegate } from '../../../player';
import { followSession, setOvatToken, setUserEntitlements } from '../../../store';
import type { RootState } from '../../../types';
import type { OvatTokenOptions, OvatTokenResult, UmsContext } from '../types';

/** A content-access token with less left is fetched anew. */
const RENEWAL_MARGIN_MS = 15 * 60_000;

/** Fetches under way, by profile. */
const fetches = new Map<string, Promise<OvatTokenResult>>();

const heldToken = ({ tokens }: RootState): OvatTokenResult => ({
  ovatToken: tokens.ovatToken,
  ovatExpiresIn: tokens.ovatExpiresIn,
});

const withParsedEndDate = <Entitlement extends { validityEndDate?: string }>(entitlement: Entitlement) => ({
  ...entitlement,
  validityEndDate: entitlement.validityEndDate ? new Date(entitlement.validityEndDate) : undefined,
});

const askForEntitlements = ({ dispatch, endpoints }: UmsContext, contactID: string) => {
  const { getEntitlements } = endpoints.ev.entitlements.endpoints;
  return dispatch(getEntitlements.initiate({ contactID, returnProductAttributes: true, returnUpgradableFlag: true }));
};

interface EarlyRequest {
  contactID: string;
  reply: ReturnType<typeof askForEntitlements>;
  isSameSession: () => boolean;
}
let earlyRequest: EarlyRequest | undefined;

/** Asks for a profile that will most likely be the one that watches. Whoever fetches its entitlements next takes the reply. */
export function askEarly(context: UmsContext, contactID: string): void {
  earlyRequest = { contactID, reply: askForEntitlements(context, contactID), isSameSession: followSession() };
}

/** A reply that nobody took says later what held then. */
export function forgetEarlyRequest(): void {
  earlyRequest = undefined;
}

function getReply(context: UmsContext, contactID: string) {
  const early = earlyRequest;
  earlyRequest = undefined;
  return early?.contactID === contactID && early.isSameSession() ? early.reply : askForEntitlements(context, contactID);
}

/** Asks what a profile may watch, and stores it with the content-access token that comes along. */
async function fetchEntitlements(context: UmsContext, contactID: string): Promise<OvatTokenResult> {
  const { dispatch, getState } = context;
  const isSameSession = followSession();
  const { data, error } = await getReply(context, contactID);
  const lifetimeMs = Number.parseInt(String(data?.ovatTokenExpiry), 10) * 1000;
  if (!data?.ovatToken || !(lifetimeMs > 0)) {
    const { errorCode, errorMessage } = data?.failureMessage?.[0] ?? {};
    return { errorCode, errorMessage, error };
  }
  // Another profile may have been chosen meanwhile, and must not get this one's rights.
  if (!isSameSession() || getState().user.selectedProfile?.contactID !== contactID) return heldToken(getState());
  const token = { ovatToken: data.ovatToken, ovatExpiresIn: lifetimeMs };
  dispatch(setUserEntitlements((data.AccountServiceMessage ?? []).map(withParsedEndDate)));
  dispatch(setOvatToken(token));
  return token;
}

/** All who ask for the same profile share one fetch. */
function fetchOnce(contactID: string, fetch: () => Promise<OvatTokenResult>): Promise<OvatTokenResult> {
  const running = fetches.get(contactID);
  if (running) return running;
  const started = fetch().finally(() => fetches.delete(contactID));
  fetches.set(contactID, started);
  return started;
}

const userAuthDelegate = (context: UmsContext): UserAuthDelegate => ({
  async fetchUserAuthorizationToken() {
    const contactID = context.getState().user.selectedProfile?.contactID;
    // The player is waiting for this token, so it must not be configured again on the way.
    const fresh = contactID && (await fetchOnce(contactID, () => fetchEntitlements(context, contactID)));
    const token = (fresh && fresh.ovatToken) || context.getState().tokens.ovatToken;
    if (!token) throw new Error('[EvergentEntitlements] OVAT token unavailable after refresh');
    return token;
  },
});

export async function getLoggedInUserOvatToken(
  context: UmsContext,
  { contactID, forceRefresh }: OvatTokenOptions = {},
): Promise<OvatTokenResult> {
  const { tokens, user } = context.getState();
  const isFresh = tokens.ovatToken && (tokens.ovatExpiryTime ?? 0) - Date.now() > RENEWAL_MARGIN_MS;
  const profileId = contactID ?? user.selectedProfile?.contactID;
  if ((isFresh && !forceRefresh) || !profileId) return heldToken(context.getState());
  return fetchOnce(profileId, async () => {
    const result = await fetchEntitlements(context, profileId);
    if (result.ovatToken) context.application.configurePlayer(userAuthDelegate(context)).catch(() => {});
    return result;
  });
}
