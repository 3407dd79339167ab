import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type Answer, fakeService } from '../../../test/fake-service';
import { secureStorage } from '../../platform/secure-storage';
import {
  beginSession,
  injectApiModule,
  keepSession,
  setAccessToken,
  setProfiles,
  setRefreshToken,
  setUserType,
  store,
  updateInternetReachable,
} from '../../store';
import { UserType } from '../../types';
import { evergentApi, renewSession } from './evergent-api';
import { setUpEvergentApis } from './set-up';

const NEW_SESSION = { accessToken: 'new', refreshToken: 'next', expiresIn: 600 };
const ev = setUpEvergentApis({ umsEndpoint: 'https://ums.test', channelPartnerID: 'cp', umsApiKey: ' key ' });
const refusal = (errorCode: string | number) => ({
  responseCode: '0',
  failureMessage: [{ errorCode, errorMessage: `Refused ${errorCode}` }],
});
const products = (message: object) => ({ body: { GetProductsResponseMessage: message } });
const renewal = (message?: object) => ({ body: { RefreshTokenResponseMessage: message } });
const expired = products(refusal('eV2124'));
const accepted = products({ responseCode: '1' });
const getProducts = () => store.dispatch(ev.products.endpoints.getProducts.initiate({} as never));
const session = () => {
  const { tokens, refresh, user } = store.getState();
  return [tokens.accessToken, refresh.refreshToken, user.userType];
};

beforeAll(() => injectApiModule(evergentApi));

beforeEach(() => {
  store.dispatch(setAccessToken({ accessToken: 'old', accessTokenExpiresIn: 600 }));
  store.dispatch(setRefreshToken('first'));
  store.dispatch(setUserType(UserType.Authenticated));
  store.dispatch(updateInternetReachable({ isInternetReachable: true }));
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** A service that accepts only the new access token, and answers a renewal as told. */
const expiringService = (renew: Answer = () => renewal(NEW_SESSION)) =>
  fakeService((request) => {
    if (request.path === '/refreshToken') return renew(request);
    return request.headers.authorization === 'Bearer new' ? accepted : expired;
  });

/** A request has found the session expired. Its renewal lasts until it's told to end. */
const startRenewal = async () => {
  let finish = () => {};
  const service = expiringService(async () => {
    await new Promise<void>((resolve) => (finish = resolve));
    return renewal(NEW_SESSION);
  });
  const first = getProducts();
  await vi.waitFor(() => expect(service.to('/refreshToken')).toHaveLength(1));
  return { service, first, finishRenewal: () => finish() };
};

describe('an expired session', () => {
  it('is renewed once, and the request sent once more', async () => {
    const service = expiringService();
    expect(await getProducts()).toEqual({ data: { responseCode: '1' } });
    expect(service.requests.map(({ path, headers }) => [path, headers.authorization])).toEqual([
      ['/getProducts', 'Bearer old'],
      ['/refreshToken', undefined],
      ['/getProducts', 'Bearer new'],
    ]);
    expect(service.requests[1].body).toEqual({
      RefreshTokenRequestMessage: { refreshToken: 'first', channelPartnerID: 'cp', apiKey: 'key' },
    });
    expect(session()).toEqual(['new', 'next', UserType.Authenticated]);
  });

  it('is renewed once for all who find it expired together', async () => {
    const service = expiringService();
    const replies = await Promise.all([getProducts(), getProducts(), getProducts()]);
    expect(replies).toEqual(Array(3).fill({ data: { responseCode: '1' } }));
    expect(service.to('/refreshToken')).toHaveLength(1);
  });

  it('is renewed once when a start is tried again meanwhile', async () => {
    const { service, first, finishRenewal } = await startRenewal();
    const again = renewSession(store);
    finishRenewal();
    expect(await again).toBe('renewed');
    await first;
    expect(service.to('/refreshToken')).toHaveLength(1);
  });

  it.each([
    ['another status', { status: 401, body: expired.body }],
    ['another code', products(refusal('ev2124'))],
    ['a number', products(refusal(111111111))],
  ])('is not taken from %s', async (_, reply) => {
    const service = fakeService(() => reply);
    await getProducts();
    expect(service.requests).toHaveLength(1);
    expect(session()).toEqual(['old', 'first', UserType.Authenticated]);
  });

  it.each<[string, Answer, string, number]>([
    ['the service refuses the refresh token', () => renewal(refusal('eV2139')), UserType.NotAuthenticated, 1],
    ['the renewal lacks a token', () => renewal({ ...NEW_SESSION, expiresIn: 0 }), UserType.NotAuthenticated, 1],
    ['the connection is lost', () => Promise.reject(new Error('reset')), UserType.Authenticated, 2],
    ['it refuses by status', () => ({ ...renewal(refusal('eV2139')), status: 401 }), UserType.NotAuthenticated, 1],
    ['a gateway refuses', () => ({ status: 403, body: { message: 'Forbidden' } }), UserType.Authenticated, 1],
    ['the service is down', () => ({ status: 503 }), UserType.Authenticated, 1],
    ['something else answers in its place', () => ({ body: {} }), UserType.Authenticated, 1],
  ])('gives the first reply to the caller when %s', async (_, renew, userType, renewals) => {
    vi.useFakeTimers();
    const service = expiringService(renew);
    const products = getProducts();
    await vi.advanceTimersByTimeAsync(2000);
    expect(await products).toEqual({ data: refusal('eV2124') });
    expect(service.to('/refreshToken')).toHaveLength(renewals);
    expect(service.to('/getProducts')).toHaveLength(1);
    expect(session()).toEqual(['old', 'first', userType]);
  });

  it('survives a renewal whose answer gets lost, while the service still takes the former token', async () => {
    vi.useFakeTimers();
    let isLost = true;
    const service = expiringService(() => {
      if (!isLost) return renewal(NEW_SESSION);
      isLost = false;
      return Promise.reject(new Error('reset'));
    });
    const products = getProducts();
    await vi.advanceTimersByTimeAsync(2000);
    expect(await products).toEqual({ data: { responseCode: '1' } });
    expect(service.to('/refreshToken')).toHaveLength(2);
    expect(session()).toEqual(['new', 'next', UserType.Authenticated]);
  });

  it('goes on with the tokens of another page that was quicker, though its own are refused', async () => {
    const service = expiringService(() => {
      keepSession({ ...NEW_SESSION, refreshToken: 'theirs' });
      return renewal(refusal('eV2139'));
    });
    expect(await getProducts()).toEqual({ data: { responseCode: '1' } });
    expect(service.to('/refreshToken')).toHaveLength(1);
    expect(session()).toEqual(['new', 'theirs', UserType.Authenticated]);
  });

  it('is renewed with the token that another page has stored before this one could hear of it', async () => {
    const kept = secureStorage('appKeychain');
    await kept.setItem('refresh', JSON.stringify({ version: 1, state: { refreshToken: 'theirs' } }));
    const service = expiringService();
    expect(await getProducts()).toEqual({ data: { responseCode: '1' } });
    await kept.removeItem('refresh');
    expect(service.to('/refreshToken').map(({ body }) => body)).toMatchObject([
      { RefreshTokenRequestMessage: { refreshToken: 'theirs' } },
    ]);
  });

  it('does not sign out whoever has signed in since', async () => {
    const service = fakeService(({ path }) => {
      if (path === '/getProducts') beginSession({ accessToken: 'other', refreshToken: 'theirs', expiresIn: 600 });
      return expired;
    });
    await getProducts();
    expect(service.requests).toHaveLength(1);
    expect(session()).toEqual(['other', 'theirs', UserType.Authenticated]);
  });

  it('is over when the repeated request still finds it expired', async () => {
    const service = fakeService(({ path }) => (path === '/refreshToken' ? renewal(NEW_SESSION) : expired));
    await getProducts();
    expect(service.requests).toHaveLength(3);
    expect(store.getState().user.userType).toBe(UserType.NotAuthenticated);
  });

  it('does not come back when the viewer signs out during the renewal', async () => {
    expiringService(() => {
      store.dispatch(setUserType(UserType.NotAuthenticated));
      store.dispatch(setRefreshToken(undefined));
      store.dispatch(setAccessToken({}));
      return renewal(NEW_SESSION);
    });
    await getProducts();
    expect(session()).toEqual([undefined, undefined, UserType.NotAuthenticated]);
  });

  it('lets no request wait for it longer than its viewer stays', async () => {
    const { service, first, finishRenewal } = await startRenewal();
    const signOut = store.dispatch(ev.auth.endpoints.logout.initiate());
    beginSession({ accessToken: 'ben', refreshToken: 'ben', expiresIn: 600 });
    finishRenewal();
    await Promise.all([first, signOut]);
    expect(service.to('/logOutUser')).toHaveLength(0);
    expect(session()).toEqual(['ben', 'ben', UserType.Authenticated]);
  });

  it('holds back later requests until it is renewed', async () => {
    const { service, first, finishRenewal } = await startRenewal();
    const second = getProducts();
    finishRenewal();
    await Promise.all([first, second]);
    expect(service.to('/getProducts').map(({ headers }) => headers.authorization)).toEqual([
      'Bearer old',
      'Bearer new',
      'Bearer new',
    ]);
  });
});

it('a renewal that never ends gives the other requests way', async () => {
  vi.useFakeTimers();
  const service = fakeService(({ path }) => {
    if (path === '/refreshToken') return new Promise(() => {});
    return path === '/getProducts' ? expired : {};
  });
  const first = getProducts();
  await vi.waitFor(() => expect(service.to('/refreshToken')).toHaveLength(1));
  const later = store.dispatch(ev.auth.endpoints.logout.initiate());
  await vi.advanceTimersByTimeAsync(30_000);
  expect(service.to('/logOutUser')).toHaveLength(0);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(await first).toEqual({ data: refusal('eV2124') });
  await later;
  expect(service.to('/logOutUser')).toHaveLength(1);
});

describe('the access token', () => {
  it.each([
    ['createOTP', UserType.Anonymous, undefined],
    ['createOTP', UserType.Authenticated, 'Bearer old'],
    ['logoutUser', UserType.NotAuthenticated, 'Bearer old'],
    ['refreshToken', UserType.Authenticated, undefined],
  ] as const)('of %s for a viewer who is %s is %s', async (name, userType, authorization) => {
    const { requests } = fakeService(() => ({}));
    store.dispatch(setUserType(userType));
    const start = ev.auth.endpoints[name].initiate as typeof ev.auth.endpoints.logout.initiate;
    await store.dispatch(start());
    expect(requests[0].headers.authorization).toBe(authorization);
  });
});

describe('request messages', () => {
  const bodyOf = async (start: () => unknown) => {
    const { requests } = fakeService(() => ({}));
    await start();
    return requests[0].body;
  };

  it('carry our identification, never the caller’s', async () => {
    const { confirmOTP } = ev.auth.endpoints;
    const fields = { otp: '1', apiKey: 'theirs', channelPartnerID: 'theirs', extraParams: { otp: '2', plan: 'a' } };
    expect(await bodyOf(() => store.dispatch(confirmOTP.initiate(fields as never)))).toEqual({
      ConfirmOTPRequestMessage: { otp: '1', plan: 'a', channelPartnerID: 'cp', apiKey: 'key' },
    });
  });

  it('let the additional data of a profile win', async () => {
    const change = { contactID: '1', additionalData: { contactID: '2', PG: 'T' } };
    expect(await bodyOf(() => store.dispatch(ev.profile.endpoints.updateProfile.initiate(change)))).toEqual({
      UpdateProfileRequestMessage: { contactID: '2', PG: 'T', channelPartnerID: 'cp', apiKey: 'key' },
    });
  });

  it('use user and password when there is no key, and the newest address', async () => {
    const { requests } = fakeService(() => ({}));
    const { auth } = setUpEvergentApis({ umsEndpoint: 'https://new.test', umsApiKey: ' ', umsApiUser: ' me ' });
    await store.dispatch(auth.endpoints.logout.initiate());
    expect(requests[0]).toMatchObject({
      url: 'https://new.test/logOutUser',
      body: { LogOutUserRequestMessage: { channelPartnerID: '', apiUser: 'me', apiPassword: '' } },
    });
    setUpEvergentApis({ umsEndpoint: 'https://ums.test', channelPartnerID: 'cp', umsApiKey: 'key' });
  });
});

it('a one-time code that is refused by status reads like any other refusal', async () => {
  const message = refusal('eV1');
  fakeService(() => ({ status: 400, body: { CreateOTPResponseMessage: message } }));
  const start = () => store.dispatch(ev.auth.endpoints.createOTP.initiate({ email: 'a@b.test' }));
  expect(await start()).toEqual({ error: message });
  fakeService(() => Promise.reject(new Error('reset')));
  expect(await start()).toEqual({ error: {} });
});

describe('the profiles', () => {
  const contact = { contactID: '2', firstName: 'Mia', paramMsg: [{ paramName: 'PG', paramValue: 'T' }] };
  const stored = [{ contactID: '1' }];
  const load = () => store.dispatch(ev.profile.endpoints.getAccountProfiles.initiate());

  beforeEach(() => void store.dispatch(setProfiles(stored)));

  it('are stored with their parameters as attributes, and reach the caller as they came', async () => {
    const message = { responseCode: '1', contactMessage: [contact] };
    fakeService(() => ({ body: { GetContactResponseMessage: message } }));
    expect(await load()).toEqual({ data: message });
    expect(store.getState().user.profiles).toEqual([
      { additionalAttributes: contact.paramMsg, contactID: '2', firstName: 'Mia' },
    ]);
  });

  it.each([undefined, {}])('are none when the accepted reply holds %o in place of a list', async (contactMessage) => {
    fakeService(() => ({ body: { GetContactResponseMessage: { responseCode: '1', contactMessage } } }));
    expect(await load()).toHaveProperty('data.responseCode', '1');
    expect(store.getState().user.profiles).toEqual([]);
  });

  it.each<[string, Answer]>([
    ['a refusal', () => ({ body: { GetContactResponseMessage: refusal('eV9') } })],
    ['a reply without the message', () => ({})],
    ['a lost connection', () => Promise.reject(new Error('reset'))],
  ])('survive %s', async (_, answer) => {
    fakeService(answer);
    await load();
    expect(store.getState().user.profiles).toEqual(stored);
  });

  it.each([
    ['has signed out meanwhile', () => void store.dispatch(setUserType(UserType.NotAuthenticated)), stored],
    [
      'has made way for another',
      () => beginSession({ accessToken: 'other', refreshToken: 'theirs', expiresIn: 600 }),
      [],
    ],
  ])('of a viewer who %s are dropped', async (_, leave, expected) => {
    fakeService(() => {
      leave();
      return { body: { GetContactResponseMessage: { responseCode: '1', contactMessage: [contact] } } };
    });
    await load();
    expect(store.getState().user.profiles).toEqual(expected);
  });
});
