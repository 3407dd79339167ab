/*
 * Drives a real controller, store and API against a fake service that answers by path, and checks
 * both what the operations return and what they leave in the store. Each test overrides only the
 * replies it cares about, and a further call of serve changes the service's behaviour midway.
 * Several replies are functions that act on the store while a request is under way, which is how
 * overtaken, abandoned and signed-out sessions are played through. The store outlives the single
 * test, so it is reset before each one.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Answer, fakeService } from '../../../test/fake-service';
import { KsAnalyticsInstance } from '../../analytics';
import { APISDK, evergentApi } from '../../api';
import {
  forgetSession,
  giveUpSignIn,
  injectApiModule,
  resetOnLogout,
  resetPolicy,
  setOvatToken,
  setPolicy,
  setRefreshToken,
  setSelectedProfile,
  setUserType,
  store,
  updateStorefrontTabs,
} from '../../store';
import { OTPRequestContext, type ProfileRecord, UserType } from '../../types';
import type { UmsApplication } from './types';
import { UmsController } from './ums-controller';

const HOUR_MS = 3_600_000;
/**
 * The language name is mapped to 'ta' in the policy, while the child has no language and gets an
 * empty acl.
 */
const owner = { contactID: '1', main: true, contentLanguage: 'Tamil' };
const child: ProfileRecord = { contactID: '2', contactType: 'Kids' };
/**
 * The refresh token differs from the 'first' that tests store beforehand, which shows whether a
 * renewal took place.
 */
const sessionTokens = { accessToken: 'access', refreshToken: 'next', expiresIn: 600 };
const refused = { responseCode: '0', failureMessage: [{ errorCode: 'eV1', errorMessage: 'No' }] };
/**
 * The token carries the contact's id, so an expectation can tell for whom it was fetched.
 */
const entitlementsOf = (contactID: string) => ({
  responseCode: '1',
  ovatToken: `viewer-${contactID}`,
  ovatTokenExpiry: '3600',
  AccountServiceMessage: [{ ovpSKU: 'sport', validityEndDate: '2027-06-01T00:00:00.000Z' }],
});

/** Replies by path; a function sees the request message, and one that throws is a lost connection. */
type Replies = Record<string, object | ((message: Record<string, string>) => object | Promise<object>)>;

/**
 * The child comes first in the contact list, so choosing by position alone would give '2' instead
 * of the main contact '1'.
 */
const wellBehaved: Replies = {
  '/refreshToken': sessionTokens,
  '/getAccountProfile': { responseCode: '1', accountId: 'a' },
  '/getContact': { responseCode: '1', contactMessage: [child, owner] },
  '/getEntitlements': ({ contactID }) => entitlementsOf(contactID),
};

/**
 * Recognised by identity, not by content: another empty object is an ordinary reply with nothing
 * in it.
 */
const serviceDown = {};
const serve = (replies: Replies = {}) => {
  const answer: Answer = async ({ path, body }) => {
    // A request body has a single key that names the message, with the message itself as its
    // value.
    const [[requestKey, message]] = Object.entries(body as Record<string, Record<string, string>>);
    // A test's own reply wins over the well-behaved one, and a path that neither knows is simply
    // accepted.
    const reply = { ...wellBehaved, ...replies }[path] ?? { responseCode: '1' };
    if (reply === serviceDown) return { status: 503 };
    // The reply's key follows from the request's: GetOAuthAccessTokenv2RequestMessage becomes
    // GetOAuthAccessTokenv2ResponseMessage. The shorter Req is replaced as well.
    const replyKey = requestKey.replace(/Req(uest)?/, 'Response');
    return { body: { [replyKey]: typeof reply === 'function' ? await reply(message) : reply } };
  };
  return fakeService(answer);
};
const lostConnection = () => Promise.reject(new Error('reset'));

let application: UmsApplication;
let ums: UmsController;
const setPlayerAuthType = vi.fn();

beforeAll(() => injectApiModule(evergentApi));

beforeEach(() => {
  resetOnLogout();
  store.dispatch(resetPolicy());
  // This mock is shared by the whole file and has to be cleared, whereas those of the application
  // are made anew below.
  setPlayerAuthType.mockClear();
  application = {
    configurePlayer: vi.fn(async () => {}),
    getCatalogFacade: vi.fn(async () => {}),
    setAnonmyousSession: vi.fn(async () => {}),
    navigateToStorefront: vi.fn(async () => {}),
  };
  const api = new APISDK();
  api.initializeEndpoints({ umsEndpoint: 'https://ums.test', umsApiKey: 'key' });
  const catalogConfig = {
    languageMapping: { Tamil: 'ta' },
    getCatalogPolicies: ({ contactType }: ProfileRecord) => ({ pf: contactType === 'Kids' ? 'kids' : 'regular' }),
  };
  ums = new UmsController(
    'evergent',
    store.dispatch,
    api,
    store.getState,
    catalogConfig,
    setPlayerAuthType,
    application,
  );
});

afterEach(() => {
  // Takes the analytics spies off again, so that no test counts the calls of another.
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

describe('setting up the signed-in session', () => {
  beforeEach(() => void store.dispatch(setRefreshToken('first')));

  it('renews the tokens and chooses who is watching', async () => {
    serve();
    expect(await ums.setAuthenticatedSession({ refreshToken: 'first' })).toEqual({ success: true });
    const { refresh, tokens, user, policy } = store.getState();
    expect([refresh.refreshToken, tokens.accessToken, tokens.ovatToken]).toEqual(['next', 'access', 'viewer-1']);
    expect(user.selectedProfile?.contactID).toBe('1');
    expect(user.userEntitlements?.[0].validityEndDate).toEqual(new Date('2027-06-01'));
    // The owner's Tamil becomes 'ta', and a contact type other than Kids gives 'regular'.
    expect(policy).toEqual({ acl: 'ta', pf: 'regular' });
    expect(setPlayerAuthType).toHaveBeenCalledWith('LOGGED_IN');
  });

  // Profile '2' is among the contacts, so the early answer is used and one request is enough.
  // Profile 'gone' is not, so the main contact '1' is chosen and asked for in a second request.
  it.each([
    ['2', ['2']],
    ['gone', ['gone', '1']],
  ])('asks beside the account what the last visit’s profile may watch: %s', async (contactID, expected) => {
    store.dispatch(setSelectedProfile({ contactID }));
    const asked: string[] = [];
    serve({
      '/getEntitlements': (message) => {
        asked.push(message.contactID);
        return entitlementsOf(message.contactID);
      },
      '/getAccountProfile': async () => {
        // Holds the account's reply back until the entitlements have been asked for. If the two
        // requests ran one after the other, this wait would run out and the set-up would fail.
        await vi.waitFor(() => expect(asked).toEqual([contactID]));
        return { responseCode: '1', accountId: 'a' };
      },
    });
    expect(await ums.setAuthenticatedSession({ refreshToken: 'first' })).toEqual({ success: true });
    expect(asked).toEqual(expected);
    expect(store.getState().tokens.ovatToken).toBe(`viewer-${expected.at(-1)}`);
  });

  // The entitlements asked for ahead of time were refused here. Were that answer kept for the
  // profile, the second start would fail too, although the service has recovered.
  it('asks anew what a profile may watch when the start that had asked has failed', async () => {
    store.dispatch(setSelectedProfile(owner));
    serve({ '/getAccountProfile': refused, '/getEntitlements': refused });
    expect(await ums.setAuthenticatedSession({ refreshToken: 'first' })).toMatchObject({ success: false });
    serve();
    expect(await ums.setAuthenticatedSession()).toEqual({ success: true });
    expect(store.getState().tokens.ovatToken).toBe('viewer-1');
  });

  // The reason names the step that was refused, but a lost connection gives NetworkError at
  // whichever step it happens.
  it.each<[string, Replies, string]>([
    ['the refresh token is refused', { '/refreshToken': refused }, 'SessionTokenRefreshFailed'],
    ['the connection is lost', { '/refreshToken': lostConnection }, 'NetworkError'],
    ['the service is down', { '/refreshToken': serviceDown }, 'GetAccountFailed'],
    ['the account is refused', { '/getAccountProfile': refused }, 'GetAccountFailed'],
    ['the profiles are refused', { '/getContact': refused }, 'GetContactsFailed'],
    ['the entitlements are refused', { '/getEntitlements': refused }, 'EntitlementsFetchFailed'],
    ['the account gets lost', { '/getAccountProfile': lostConnection }, 'NetworkError'],
    ['the profiles get lost', { '/getContact': lostConnection }, 'NetworkError'],
    ['the entitlements get lost', { '/getEntitlements': lostConnection }, 'NetworkError'],
  ])('says why it failed when %s, and keeps the refresh token', async (_, replies, failureReason) => {
    serve(replies);
    expect(await ums.setAuthenticatedSession({ refreshToken: 'first' })).toEqual({ success: false, failureReason });
    // Only its presence is checked, because the value varies: when the renewal itself fails it is
    // still 'first', and in the later rows the renewal has already replaced it with 'next'.
    expect(store.getState().refresh.refreshToken).toBeTruthy();
  });
});

describe('the content-access token', () => {
  // The name 'held' tells a token taken from the store from a fetched one, which would be
  // 'viewer-1'.
  const hold = (lifetimeMs: number) => store.dispatch(setOvatToken({ ovatToken: 'held', ovatExpiresIn: lifetimeMs }));

  beforeEach(() => void store.dispatch(setSelectedProfile(owner)));

  // Fifteen minutes left, 900,000 ms, already count as ending soon, while a full hour does not.
  it.each([
    ['is used while it lasts', HOUR_MS, {}, 'held'],
    ['is fetched when it ends soon', HOUR_MS / 4, {}, 'viewer-1'],
    ['is fetched when that is wanted', HOUR_MS, { forceRefresh: true }, 'viewer-1'],
  ])('%s', async (_, lifetimeMs, options, ovatToken) => {
    serve();
    hold(lifetimeMs);
    expect(await ums.getLoggedInUserOvatToken(options)).toMatchObject({ ovatToken });
    expect(store.getState().tokens.ovatToken).toBe(ovatToken);
  });

  it('of a profile that no longer watches is dropped', async () => {
    serve({
      '/getEntitlements': ({ contactID }) => {
        // The viewer changes while the request for '1' is under way, so the answer arrives for
        // somebody who no longer watches. Storing it would give the child the owner's token and
        // entitlements.
        store.dispatch(setSelectedProfile(child));
        return entitlementsOf(contactID);
      },
    });
    await ums.getLoggedInUserOvatToken();
    expect(store.getState().tokens.ovatToken).toBeUndefined();
    expect(store.getState().user.userEntitlements).toBeUndefined();
  });

  it('reaches the player through a delegate that does not configure it again', async () => {
    const service = serve();
    await ums.getLoggedInUserOvatToken();
    // Fetching a token has configured the player once, and the delegate is the first argument of
    // that call.
    const [[delegate]] = vi.mocked(application.configurePlayer).mock.calls;
    const asked = [delegate.fetchUserAuthorizationToken(), delegate.fetchUserAuthorizationToken()];
    expect(await Promise.all(asked)).toEqual(['viewer-1', 'viewer-1']);
    // Three demands but only two requests: the delegate's two simultaneous calls do not each send
    // their own.
    expect(service.requests).toHaveLength(2);
    expect(application.configurePlayer).toHaveBeenCalledTimes(1);

    serve({ '/getEntitlements': refused });
    // Empties the held token, so the delegate has nothing to fall back on. It rejects then,
    // whereas the operation itself answers with the error code.
    store.dispatch(setOvatToken({}));
    await expect(delegate.fetchUserAuthorizationToken()).rejects.toThrow('OVAT token unavailable');
  });

  // The controller reports the failure, not the operation: it finds the errorCode in the result
  // and puts the operation's name in brackets before the message.
  it('is reported when the service refuses it', async () => {
    const reportEvent = vi.spyOn(KsAnalyticsInstance, 'reportEvent');
    serve({ '/getEntitlements': refused });
    expect(await ums.getLoggedInUserOvatToken()).toEqual({ errorCode: 'eV1', errorMessage: 'No' });
    expect(reportEvent).toHaveBeenCalledWith('ERROR', {
      errorType: 'UMS_ERROR',
      errorSeverity: 'WARNING',
      errorCode: 'eV1',
      errorMessage: '[getLoggedInUserOvatToken] No',
    });
  });
});

describe('choosing a profile', () => {
  // Stands for a loaded storefront. The controller loads the catalog only when the storefront id
  // is empty, so this id shows whether a profile change has cleared it.
  const tabs = () => store.dispatch(updateStorefrontTabs({ storefrontId: 'home', tabs: [] }));

  it('changes the catalog with the viewer', async () => {
    serve();
    store.dispatch(setSelectedProfile(owner));
    store.dispatch(setOvatToken({ ovatToken: 'viewer-1', ovatExpiresIn: HOUR_MS }));
    tabs();
    // Left unawaited to see the state in between: the old token is gone and the child's policy
    // holds before the new token arrives.
    const choosing = ums.setProfile(child);
    expect(store.getState().tokens.ovatToken).toBeUndefined();
    expect(store.getState().policy).toEqual({ acl: '', pf: 'kids' });
    expect(await choosing).toEqual({ success: true });
    expect(store.getState().tokens.ovatToken).toBe('viewer-2');
    expect(application.getCatalogFacade).toHaveBeenCalledTimes(1);
  });

  it('keeps storefront and token for the same viewer', async () => {
    const service = serve();
    store.dispatch(setSelectedProfile(child));
    // The acl and pf are just what the child's profile yields, so choosing the child again changes
    // neither. The additional dt must not make the policy look changed.
    store.dispatch(setPolicy({ acl: '', pf: 'kids', dt: 'tvos' }));
    store.dispatch(setOvatToken({ ovatToken: 'viewer-2', ovatExpiresIn: HOUR_MS }));
    tabs();
    // Same contactID with a new first name: the viewer counts as the same, and the token with an
    // hour left needs no request.
    expect(await ums.setProfile({ ...child, firstName: 'Mia' })).toEqual({ success: true });
    expect(service.requests).toHaveLength(0);
    expect(application.getCatalogFacade).not.toHaveBeenCalled();
    expect(store.getState().storefrontTabs.storefrontId).toBe('home');
  });
});

describe('signing in', () => {
  // A confirmed code brings the tokens as a list of names and texts, so expiresIn arrives as '600'
  // and not as the number 600.
  const params = Object.entries(sessionTokens).map(([paramName, value]) => ({ paramName, paramValue: String(value) }));
  const confirmed = { responseCode: '1', contactID: '1', token: 'once', params };

  it('by password stands when it answers', async () => {
    const service = serve({ '/getOAuthAccessTokenv2': sessionTokens });
    expect(await ums.loginWithEmail('a@b.test', 'secret')).toMatchObject({ accessToken: 'access', expiresIn: 600 });
    // Checked right after the call resolves: by then the profile is chosen too, not just the
    // tokens stored.
    expect(store.getState().user).toMatchObject({ userType: UserType.Authenticated, selectedProfileId: '1' });
    expect(service.requests[0].body).toMatchObject({
      GetOAuthAccessTokenv2RequestMessage: {
        email: 'a@b.test',
        contactPassword: 'secret',
        deviceMessage: { serialNo: expect.any(String) },
      },
    });
  });

  // The sign-ins are wrapped in functions because the table is built before beforeEach has created
  // the controller.
  it.each<[string, () => Promise<unknown>]>([
    ['a password', () => ums.loginWithEmail('a@b.test', 'secret')],
    ['a code', () => ums.confirmOTP('123456', 'a@b.test', OTPRequestContext.LOGIN)],
    ['a new account', () => ums.confirmOTP('123456', 'a@b.test', OTPRequestContext.SIGNUP)],
    ["a television's code", () => ums.requestActivationCode()],
  ])('by %s holds from its first moment on, and nothing of an earlier viewer', async (_, signIn) => {
    store.dispatch(setSelectedProfile({ contactID: 'earlier' }));
    const held: unknown[] = [];
    serve({
      '/getOAuthAccessTokenv2': sessionTokens,
      '/confirmOTP': confirmed,
      '/generateDeviceActivationCode': sessionTokens,
      '/getAccountProfile': () => {
        // The account request is the first look from outside at the new session: the tokens must
        // be stored by now and the earlier profile gone, although no new one is chosen yet.
        const { refresh, tokens, user } = store.getState();
        held.push(refresh.refreshToken, tokens.accessToken, user.userType, user.selectedProfileId);
        // Refusing the account breaks off the set-up but not the sign-in, so the later
        // setAuthenticatedSession can finish it without another password or code.
        return refused;
      },
    });
    await signIn();
    expect(held).toEqual(['next', 'access', UserType.Authenticated, undefined]);
    serve();
    expect(await ums.setAuthenticatedSession()).toEqual({ success: true });
    expect(store.getState().user).toMatchObject({ userAccount: { accountId: 'a' }, selectedProfileId: '1' });
  });

  // Both cases resolve with a result; the caller gets no exception, even when the connection is
  // lost.
  it.each<[string, Replies, object]>([
    ['refused', { '/getOAuthAccessTokenv2': refused }, { error: 'No', errorCode: 'eV1' }],
    ['without a connection', { '/getOAuthAccessTokenv2': lostConnection }, { error: { status: 'FETCH_ERROR' } }],
  ])('%s signs nobody in', async (_, replies, result) => {
    serve(replies);
    expect(await ums.loginWithEmail('a@b.test', 'secret')).toMatchObject(result);
    expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
  });

  // The reply holds tokens in all three rows, but a code confirmed merely for verification must
  // not start a session. The last two columns count the login and signup events: one for its own
  // kind, none for verification.
  it.each([
    [OTPRequestContext.LOGIN, UserType.Authenticated, 'access', 1, 0],
    [OTPRequestContext.SIGNUP, UserType.Authenticated, 'access', 0, 1],
    [OTPRequestContext.VERIFY_OTP, UserType.NotAuthenticated, undefined, 0, 0],
  ])('by a code confirmed for %s leaves the viewer %s', async (context, userType, accessToken, logins, signups) => {
    const login = vi.spyOn(KsAnalyticsInstance.userSession, 'login');
    const signup = vi.spyOn(KsAnalyticsInstance.userSession, 'signup');
    serve({ '/confirmOTP': confirmed });
    expect(await ums.confirmOTP('123456', 'a@b.test', context)).toMatchObject({ success: true, token: 'once' });
    expect([store.getState().user.userType, store.getState().tokens.accessToken]).toEqual([userType, accessToken]);
    expect([login.mock.calls.length, signup.mock.calls.length]).toEqual([logins, signups]);
  });

  // Each reply first does something to the session and then answers normally. The second row does
  // so after the tokens are stored, so they have to be gone again. In the third row Ben's complete
  // login happens inside the wait, and his token must survive the late answer.
  it.each<[string, Replies, string?]>([
    ['was given up', { '/confirmOTP': () => (giveUpSignIn(), confirmed) }],
    ['was given up a moment later', { '/getContact': () => (forgetSession(), {}) }],
    [
      'somebody else has overtaken',
      { '/confirmOTP': async () => (await ums.loginWithEmail('ben@b.test', 'secret'), confirmed) },
      'ben',
    ],
  ])('that %s signs nobody in', async (_, replies, accessToken) => {
    // The row's replies are spread last so that they can replace the confirmed one. Only the login
    // in the third row uses Ben's access token.
    serve({ '/confirmOTP': confirmed, '/getOAuthAccessTokenv2': { ...sessionTokens, accessToken: 'ben' }, ...replies });
    expect(await ums.confirmOTP('123456', 'a@b.test', OTPRequestContext.LOGIN)).toEqual({ success: false });
    expect(store.getState().tokens.accessToken).toBe(accessToken);
  });

  it('at the device limit answers with the devices', async () => {
    // The refusal has to pass these through: serialNo, cpCustomerID and token are what logout
    // hands on when it removes a device.
    const limit = { accountDeviceDetails: [{ serialNo: 's' }], cpCustomerID: 'c', token: 'once' };
    serve({ '/confirmOTP': { ...refused, ...limit } });
    const result = await ums.confirmOTP('123456', 'a@b.test', OTPRequestContext.LOGIN);
    expect(result).toMatchObject({ success: false, errorCode: 'eV1', ...limit });
  });

  // A refusal keeps the service's message and code, while a lost request gets a fixed text instead
  // of the connection's error.
  it.each<[string, Replies, object]>([
    ['sent', { '/createOTP': { responseCode: '1', currentOTPCount: 1 } }, { success: true, currentOTPCount: 1 }],
    ['refused', { '/createOTP': refused }, { success: false, error: 'No', errorCode: 'eV1' }],
    ['lost', { '/createOTP': lostConnection }, { success: false, error: 'FAILED_TO_CREATE_OTP' }],
  ])('tells when a code was %s', async (_, replies, result) => {
    serve(replies);
    expect(await ums.createOTP('a@b.test')).toMatchObject(result);
  });

  it('of a television ends with the session that somebody has granted it', async () => {
    serve({ '/generateDeviceActivationCode': { responseCode: '1', activationCode: '42' } });
    expect(await ums.requestActivationCode()).toEqual({ success: true, activationCode: '42' });
    // From here on the same request is answered with tokens, as if the code had been entered
    // elsewhere in the meantime.
    serve({ '/generateDeviceActivationCode': sessionTokens });
    await ums.requestActivationCode();
    expect(store.getState().user.userType).toBe(UserType.Authenticated);
  });
});

// The account's reply arrives after the sign-out. Written to the store regardless, it would bring
// back the account and profiles of somebody who has just left.
it('signing out while the session is being set up leaves nobody signed in', async () => {
  serve({
    '/getOAuthAccessTokenv2': sessionTokens,
    '/getAccountProfile': () => {
      // Without a call to the service and without the storefront there is nothing to wait for, so
      // the store is empty before this reply goes out.
      void ums.logout(false, false, undefined, false);
      return { responseCode: '1', accountId: 'a' };
    },
  });
  await ums.loginWithEmail('a@b.test', 'secret');
  const { userType, userAccount, profiles } = store.getState().user;
  expect([userType, userAccount, profiles]).toEqual([UserType.NotAuthenticated, undefined, []]);
});

describe('signing out', () => {
  beforeEach(() => {
    // Signed in through the store alone, so the fake service sees no requests but those of the
    // sign-out.
    store.dispatch(setUserType(UserType.Authenticated));
    store.dispatch(setRefreshToken('first'));
  });

  // The service's answer makes no difference to the store. Even a rejected request is turned into
  // a result, so the steps after it still run.
  it.each<[string, Replies]>([
    ['accepted', {}],
    ['refused', { '/logOutUser': refused }],
    ['without a connection', { '/logOutUser': lostConnection }],
  ])('%s forgets the viewer', async (_, replies) => {
    const service = serve(replies);
    await ums.logout();
    expect(service.to('/logOutUser')).toHaveLength(1);
    expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
    expect(store.getState().refresh.refreshToken).toBeUndefined();
    expect(application.navigateToStorefront).toHaveBeenCalled();
  });

  it('waits five seconds at most for the service', async () => {
    // Has to come before the sign-out starts, or its time limit would run on the real clock.
    vi.useFakeTimers();
    serve({ '/logOutUser': () => new Promise<object>(() => undefined) });
    const end = ums.logout(false);
    // Exactly the controller's limit of 5000 ms; with a longer one the next await would not
    // return, as the reply never comes.
    await vi.advanceTimersByTimeAsync(5000);
    await end;
    expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
    vi.useRealTimers();
  });

  it('removes the device instead when asked', async () => {
    const service = serve();
    await ums.logout(false, true, { serialNo: 's' });
    // Removing the device takes the place of /logOutUser. It needs both the flag and a device;
    // with the flag alone the ordinary sign-out is sent.
    expect(service.requests.map(({ path }) => path)).toEqual(['/removeDeviceForAccount']);
    expect(application.navigateToStorefront).not.toHaveBeenCalled();
  });

  it('is done at once when the service need not know', () => {
    const service = serve();
    // Not awaited, since the promise covers the way back to the storefront as well; the session
    // itself ends within the call.
    void ums.logout(false, false, undefined, false);
    expect(store.getState().refresh.refreshToken).toBeUndefined();
    expect(service.requests).toHaveLength(0);
  });
});

it('profile operations fail only when no answer came', async () => {
  serve({ '/addContact': refused, '/updateProfile': lostConnection });
  // The refusal comes back as data without an exception, so callers have to look at the response
  // code themselves.
  expect(await ums.createAccountProfile({ firstName: 'Mia' })).toEqual({ data: refused });
  await expect(ums.updateAccountProfile({ contactID: '2' })).rejects.toThrow('Failed to update profile');
});
