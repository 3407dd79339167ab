import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Answer, fakeService } from '../../../test/fake-service';
import {
  injectApiModule,
  resetTokensState,
  setHnAuthToken,
  setOvatToken,
  setSelectedProfile,
  setUserType,
  store,
  updateAppConfig,
} from '../../store';
import { UserType } from '../../types';
import { commonApi } from '../client/common-api';
import { apiContext } from '../client/context';
import { setUpSearchHistoriesApi } from '../client/search-history-endpoints';
import { vantelAPI } from '../client/vantel-api';
import { refreshVantelTokens } from './refresh-tokens';
import { setUpCommonApi } from './token-endpoints';

const MINUTE_MS = 60_000;
const launchConfig = { oauthGrantType: 'client_credentials', clientID: 'me', clientSecret: 's&t' };
const newToken = { access_token: 'new', expires_in: 3600 };
const history = { header: { code: 0 }, data: [] };
const answer: Answer = ({ path }) => ({ body: path === '/oauth' ? newToken : history });

beforeAll(() => {
  injectApiModule(commonApi);
  injectApiModule(vantelAPI);
  setUpCommonApi('https://cp.test/oauth', 'https://cp.test/guest');
});

beforeEach(() => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  store.dispatch(resetTokensState());
  store.dispatch(setUserType(UserType.NotAuthenticated));
  store.dispatch(updateAppConfig({ configs: launchConfig }));
  apiContext.config = {};
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const holdFreshContentToken = () =>
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 60 * MINUTE_MS }));

describe('renewal of the platform token', () => {
  it('serves ten simultaneous requests with one token request', async () => {
    const service = fakeService(answer);
    store.dispatch(setHnAuthToken({ hnAuthToken: 'old', expiresIn: 0 }));
    holdFreshContentToken();
    const { getSearchHistories } = setUpSearchHistoriesApi('https://cp.test', 'tv').endpoints;
    const results = await Promise.all(
      Array.from({ length: 10 }, () => store.dispatch(getSearchHistories.initiate({}))),
    );
    expect(results.every(({ data }) => data?.header.code === 0)).toBe(true);
    expect(service.to('/oauth')).toHaveLength(1);
    expect(service.to('/oauth')[0].body).toBe(
      'grant_type=client_credentials&client_id=me&client_secret=s%26t&audience=vantel-service',
    );
    const sent = service.to('/user/search/list').map(({ headers }) => headers.authorization);
    expect(sent).toEqual(Array(10).fill('Bearer new'));
  });

  it.each([
    ['at the margin', 5 * MINUTE_MS, 1],
    ['a millisecond before it', 5 * MINUTE_MS + 1, 0],
  ])('renews %s', async (_, expiresIn, tokenRequests) => {
    const service = fakeService(answer);
    holdFreshContentToken();
    store.dispatch(setHnAuthToken({ hnAuthToken: 'held', expiresIn }));
    await refreshVantelTokens(store);
    expect(service.requests).toHaveLength(tokenRequests);
  });

  it.each<[string, Answer]>([
    ['a lost connection', () => Promise.reject(new Error('offline'))],
    ['a refusal', () => ({ status: 401, body: {} })],
    ['a reply without a lifetime', () => ({ body: { access_token: 'new' } })],
  ])('keeps what is held after %s and tries again with the next request', async (_, failing) => {
    const service = fakeService(failing);
    holdFreshContentToken();
    await refreshVantelTokens(store);
    expect(store.getState().tokens.hnAuthToken).toBeUndefined();
    await refreshVantelTokens(store);
    expect(service.requests).toHaveLength(2);
  });

  it('no longer holds up requests when it never ends', async () => {
    fakeService(() => new Promise(() => {}));
    holdFreshContentToken();
    const done = vi.fn();
    void refreshVantelTokens(store).then(done);
    await vi.advanceTimersByTimeAsync(10_000);
    expect(done).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(done).toHaveBeenCalled();
    const service = fakeService(answer);
    await refreshVantelTokens(store);
    expect(service.to('/oauth')).toHaveLength(1);
  });
});

describe('tokens that the service refuses before their time', () => {
  const { getSearchHistories } = setUpSearchHistoriesApi('https://cp.test', 'tv').endpoints;
  const ask = () => store.dispatch(getSearchHistories.initiate({}));
  const serve = (accepted: string) =>
    fakeService(({ path, headers }) => {
      if (path === '/oauth') return { body: newToken };
      return headers.authorization === accepted ? { body: history } : { status: 401, body: {} };
    });
  beforeEach(() => {
    store.dispatch(setHnAuthToken({ hnAuthToken: 'revoked', expiresIn: 60 * MINUTE_MS }));
    holdFreshContentToken();
  });

  it('are replaced once for all requests that wait, and each of these is repeated', async () => {
    const service = serve('Bearer new');
    const replies = await Promise.all([ask(), ask(), ask()]);
    expect(replies.map(({ data }) => data?.header.code)).toEqual([0, 0, 0]);
    expect(service.to('/oauth')).toHaveLength(1);
    expect(service.to('/user/search/list')).toHaveLength(6);
  });

  it('are replaced no second time when the service refuses the new ones, too', async () => {
    const service = serve('nothing');
    expect((await ask()).error).toMatchObject({ status: 401 });
    expect(service.requests.map(({ path }) => path)).toEqual(['/user/search/list', '/oauth', '/user/search/list']);
  });

  it("don't lead to a repetition for another viewer", async () => {
    const service = serve('Bearer new');
    apiContext.config = {
      setAnonmyousSession: async () => void store.dispatch(setSelectedProfile({ contactID: '2' })),
    };
    expect((await ask()).error).toMatchObject({ status: 401 });
    expect(service.to('/user/search/list')).toHaveLength(1);
    store.dispatch(setSelectedProfile(undefined));
  });
});

describe('renewal of the content-access token', () => {
  beforeEach(() => {
    fakeService(answer);
    apiContext.config = { getLoggedInUserOvatToken: vi.fn(async () => ({})), setAnonmyousSession: vi.fn() };
  });

  it.each([
    [UserType.Authenticated, undefined, [[{ forceRefresh: false }]], []],
    [UserType.Authenticated, true, [[{ forceRefresh: true }]], []],
    [UserType.Anonymous, undefined, [], [[]]],
    [UserType.NotAuthenticated, true, [], [[]]],
  ])('asks the right supplier for a viewer who is %s (forced: %s)', async (userType, force, signedIn, anonymous) => {
    store.dispatch(setUserType(userType));
    await refreshVantelTokens(store, force);
    expect(vi.mocked(apiContext.config!.getLoggedInUserOvatToken!).mock.calls).toEqual(signedIn);
    expect(vi.mocked(apiContext.config!.setAnonmyousSession!).mock.calls).toEqual(anonymous);
  });

  // with a fresh platform token the supplier's request comes to the second token at once, when forced a moment later
  it.each([false, true])('is under way for the requests of its own supplier (forced: %s)', async (force) => {
    store.dispatch(setHnAuthToken({ hnAuthToken: 'held', expiresIn: 60 * MINUTE_MS }));
    let renewals = 0;
    const caused: Promise<void>[] = [];
    apiContext.config = {
      setAnonmyousSession: async () => {
        renewals += 1;
        if (renewals < 5) caused.push(refreshVantelTokens(store, force));
        throw new Error('refused');
      },
    };
    await refreshVantelTokens(store);
    await Promise.all(caused);
    expect(renewals).toBe(1);
  });
});
