/*
 * Runs the whole start sequence against a faked network, a stubbed session set-up and the real
 * store, and compares the order of its outward effects as one line of text. Each test changes
 * replies, session or configs before it calls start, which reads them only then. In that line a
 * path is a request, an exclamation mark a reported failure, and a word in capitals a configure
 * state. The store is shared by the tests, so what they change there is put back around each one.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { APISDKInstance } from '../../api';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import {
  incrementViewedTimes,
  reloadApp,
  resetGeoLocation,
  resetOnLogout,
  setGeoLocation,
  setRefreshToken,
  setUserType,
  store,
  updateAppConfig,
  updateInternetReachable,
} from '../../store';
import { AppConfigureState, UserType } from '../../types';
import { appController } from '../app/app-controller';
import type { UmsResult } from '../ums/types';
import { runStartSequence } from './start-sequence';
import type { SystemMessageResult } from './system-messages';

/**
 * A path that is listed as undefined gets no reply at all, while a path that isn't listed gets a
 * 404.
 */
let replies: Record<string, FakeReply | undefined>;
let session: UmsResult;
let configs: Record<string, unknown>;

beforeEach(() => {
  localStorage.clear();
  configs = { clientID: 'id', clientSecret: 'secret', oauthGrantType: 'client_credentials' };
  replies = {
    '/oauth': { body: { access_token: 'platform', expires_in: 60 } },
    '/version': { body: { version: '9.0' } },
  };
  session = { success: true };
  resetOnLogout();
  store.dispatch(setGeoLocation({ group: 'nz' }));
  APISDKInstance.initializeEndpoints({ oAuthURL: 'https://services/oauth' });
  // Answers with whatever session holds at the time of the call, so a test may replace it later.
  appController.umsController = { setAuthenticatedSession: vi.fn(async () => session) } as never;
  vi.spyOn(buildValues, 'get').mockImplementation((name) =>
    name === ConfigKeys.STORE_VERSION_URL ? 'https://store/version' : undefined,
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  vi.useRealTimers();
  // One case takes the connection away; left so, the starts after it would end in NetworkError.
  store.dispatch(updateInternetReachable({ isInternetReachable: true }));
  store.dispatch(resetGeoLocation());
});

/** Everything that the sequence does to the outside, in its order. */
async function start({
  isWanted = (): boolean => true,
  fetchSystemMessages = async (): Promise<SystemMessageResult> => ({}),
} = {}) {
  store.dispatch(reloadApp());
  const events: string[] = [];
  const { requests } = fakeService(({ path }) => {
    events.push(path);
    // The TypeError is what fetch itself throws without a connection, and the sequence tells it
    // apart from a reply with an error status.
    if (path in replies && !replies[path]) throw new TypeError('Failed to fetch');
    return replies[path] ?? { status: 404 };
  });
  const plainFetch = fetch;
  // The update check calls fetch with a bare address; wrapped in a Request it reaches the fake in
  // the same form as the other calls.
  vi.stubGlobal('fetch', (input: RequestInfo, init?: RequestInit) => plainFetch(new Request(input, init)));
  store.dispatch(updateAppConfig({ configs }));
  const stop = store.subscribe(() => {
    const { appConfigureState } = store.getState().appState;
    // The store notifies after every dispatch, so a state is noted only when it differs from the
    // last one noted.
    if (events.findLast((event) => event in AppConfigureState) !== appConfigureState) events.push(appConfigureState);
  });
  await runStartSequence({
    audience: 'vantel-service',
    getPolicy: () => ({ dt: 'phone' }),
    enableAnonymousSession: false,
    onAppInitFailure: (reason) => events.push(`! ${reason}`),
    fetchSystemMessages,
    setIsLoading: (isLoading) => events.push(isLoading ? 'loading' : 'loaded'),
    isWanted,
  }).catch(() => events.push('thrown'));
  stop();
  // The state before the configuration is noted with the first dispatch and says nothing about the
  // sequence, so it's left out.
  return { events: events.filter((event) => event !== 'NOT_CONFIGURED').join(' | '), requests };
}

/**
 * Without a token the viewer counts as authenticated but no session can be restored, which leads
 * to SessionTokenRefreshFailed.
 */
const signedIn = (refreshToken?: string) => {
  store.dispatch(setUserType(UserType.Authenticated));
  if (refreshToken) store.dispatch(setRefreshToken(refreshToken));
};

const onlyToken = () => void store.dispatch(setRefreshToken('r'));

describe('the end of a start', () => {
  it('is the configured application for a new viewer', async () => {
    const { events, requests } = await start();
    expect(events).toBe('loading | /oauth | CONFIGURED | loaded');
    expect(requests[0].body).toContain('audience=vantel-service');
    expect(store.getState()).toMatchObject({ policy: { reg: 'nz', dt: 'phone' }, tokens: { hnAuthToken: 'platform' } });
  });

  // Each row has a name, its preparation, and the events after 'loading'. Where the connection is
  // lost after the platform token has come, the line ends without 'loaded', because the sequence
  // returns at NetworkError with loading still on. A refused session is CONFIGURED at once, while
  // other failures pass through FAILED first. Only the missing client throws: the sequence reports
  // it and passes the error on.
  it.each<[string, () => void, string]>([
    [
      'without a platform token',
      () => void (replies['/oauth'] = { status: 500 }),
      '/oauth | ! HNAuthTokenFetchFailed | FAILED | loaded',
    ],
    [
      'without an answer to the request for a platform token',
      () => void (replies['/oauth'] = undefined),
      '/oauth | ! NetworkError | FAILED | loaded',
    ],
    ['without a client', () => void (configs = {}), 'FAILED | ! AppConfigFetchFailed | loaded | thrown'],
    ['with a restored session', () => signedIn('r'), '/oauth | CONFIGURED | loaded'],
    [
      'with a refused session',
      () => (signedIn('r'), void (session = { success: false, failureReason: 'SessionTokenRefreshFailed' })),
      '/oauth | CONFIGURED | ! SessionTokenRefreshFailed | loaded',
    ],
    ['with nothing but a token of an unfinished sign-in', () => onlyToken(), '/oauth | CONFIGURED | loaded'],
    [
      'with such a token, refused',
      () => (onlyToken(), void (session = { success: false, failureReason: 'SessionTokenRefreshFailed' })),
      '/oauth | CONFIGURED | ! SessionTokenRefreshFailed | loaded',
    ],
    [
      'without an account',
      () => (signedIn('r'), void (session = { success: false, failureReason: 'GetAccountFailed' })),
      '/oauth | FAILED | ! GetAccountFailed | CONFIGURED | loaded',
    ],
    [
      'with a connection lost before the storefront',
      () => (signedIn('r'), void store.dispatch(updateInternetReachable({ isInternetReachable: false }))),
      '/oauth | FAILED | ! NetworkError',
    ],
    [
      'without anything that identifies the viewer',
      () => signedIn(),
      '/oauth | FAILED | ! SessionTokenRefreshFailed | CONFIGURED | loaded',
    ],
    [
      'with a connection lost on the way',
      () => (signedIn('r'), void (session = { success: false, failureReason: 'NetworkError' })),
      '/oauth | FAILED | ! NetworkError',
    ],
  ])('%s', async (_name, arrange, expected) => {
    // Comes before start, which reads configs and replies afresh, so a row may replace them as a
    // whole.
    arrange();
    expect((await start()).events).toBe(`loading | ${expected}`);
  });

  it('keeps a notice for the next start when another page comes first', async () => {
    const systemMessage = { id: 'm', actions: [], getTitle: () => 'Notice', getDescription: () => '' } as never;
    // Counts the message as seen while fetching it, so that a lost notice would show in the count.
    const fetchSystemMessages = async () => {
      store.dispatch(incrementViewedTimes({ messageId: 'm', date: '' }));
      return { systemMessage };
    };
    const timesSeen = async () => {
      await start({ fetchSystemMessages });
      return store.getState().systemMessages.viewedTimes;
    };
    // The message is kept back only on the failure path, and that path needs an authenticated
    // user.
    signedIn('r');
    session = { success: false, failureReason: 'GetAccountFailed' };
    // The count went to 1 during the fetch and was reset when the account failed; the complete
    // start below leaves its 1 standing.
    expect(await timesSeen()).toBe(0);
    session = { success: true };
    expect(await timesSeen()).toBe(1);
  });

  it('leaves everything as it is once another start has begun', async () => {
    // The sequence stops at the first step it waits for, the platform token. It ends silently:
    // neither 'loaded' nor 'thrown' appears, since the state belongs to the newer start.
    const { events } = await start({ isWanted: () => false });
    expect(events).toBe('loading | /oauth');
  });
});

describe('an update', () => {
  const DUE = 'loading | /oauth | /version | ! AppUpdateRequired | CONFIGURED | loaded';
  // The store is asked here too, because the time of the last offer is compared only after its
  // answer.
  const NOT_DUE = 'loading | /oauth | /version | CONFIGURED | loaded';

  it('is offered at the first start and then once a day', async () => {
    // Only Date is faked, so the time limit of the update check runs on real timers. The 750
    // milliseconds matter: were they kept on one side of the comparison, the first offer would lie
    // 750 ms from itself instead of 0 and be taken for a recent one.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-01T10:00:00.750Z') });
    configs.showUpgrade = true;
    const after = async (hours: number) => {
      vi.setSystemTime(Date.now() + hours * 3_600_000);
      return (await start()).events;
    };
    // The clock stands at 0, 23, 24 and 47 hours. The start at 23 is refused and stores nothing,
    // so 24 is measured from 0 and is due again; 47 is then only 23 hours after the last offer.
    expect([await after(0), await after(23), await after(1), await after(23)]).toEqual([DUE, NOT_DUE, DUE, NOT_DUE]);
  });

  it('is offered every time when it must be made, and never when the store does not tell', async () => {
    configs = { ...configs, showUpgrade: true, forceUpgrade: true };
    // A forced update returns before the daily interval is looked at, so the second start offers
    // it again at once.
    expect([(await start()).events, (await start()).events]).toEqual([DUE, DUE]);
    // No version can be read from this reply, and a check that fails counts as no update.
    replies['/version'] = { status: 500, body: 'sorry' };
    expect((await start()).events).toBe(NOT_DUE);
    // This reply is readable, but its version isn't newer than the installed one, so even a forced
    // update isn't offered.
    replies['/version'] = { body: { version: '1.0.0' } };
    expect((await start()).events).toBe(NOT_DUE);
  });
});
