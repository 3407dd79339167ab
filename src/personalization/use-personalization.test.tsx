import { act, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../test/fake-service';
import { createScreen } from '../../test/focused-screen';
import { renderThemed } from '../../test/themed';
import { APISDKInstance, vantelAPI } from '../api';
import {
  addOrRemoveFavorite,
  injectApiModule,
  resetPersonalization,
  setHnAuthToken,
  setOvatToken,
  setSelectedProfile,
  setUserAccount,
  setUserType,
  store,
} from '../store';
import { type ResourceRecord, UserType } from '../types';
import { askEarlyForRails } from './early-rails';
import { usePersonalizationStore } from './personalization-store';
import { TvOSPersonalizedProfilePage } from './television/TvOSPersonalizedProfilePage';
import { type PersonalizationOptions, usePersonalization } from './use-personalization';

const HOUR_MS = 3_600_000;
const rails = ['continue_watching', 'favorite'];
const ofPage: PersonalizationOptions = {
  updateOnFocus: true,
  fetchPersonalizationDelay: 300,
  overridePersonalizationConfigApi: { rails },
};
const film = (id: string) => ({ tag: 'favorite', lon: [{ lang: 'en', n: 'My List' }], data: [{ info: { id } }] });
const storedIds = (profileId: string) =>
  store.getState().personalization.data[profileId]?.favorite?.resources.map(({ id }) => id);
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

const renewToken = vi.fn(async () => {});
let answer: () => FakeReply | Promise<FakeReply>;
let service: ReturnType<typeof fakeService>;
let page: ReturnType<typeof createScreen>;

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({
    personalizationEndpoint: 'https://cp.test',
    getLoggedInUserOvatToken: renewToken as never,
  });
});
beforeEach(() => {
  vi.useFakeTimers();
  store.dispatch(resetPersonalization());
  store.dispatch(setUserType(UserType.Authenticated));
  store.dispatch(setUserAccount({ accountId: 'account' }));
  store.dispatch(setSelectedProfile({ contactID: 'ana', firstName: 'Ana' }));
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'first', ovatExpiresIn: 100 * HOUR_MS }));
  answer = () => ({ body: { header: { code: 0 }, data: [film('ferry')] } });
  service = fakeService(() => answer());
  page = createScreen();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  renewToken.mockReset();
  usePersonalizationStore.setState({ mode: 'delay' });
});

/** Pages write their options anew at each drawing. */
const open = (options: PersonalizationOptions = ofPage) =>
  renderHook(() => usePersonalization(structuredClone(options)), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <page.Screen>{children}</page.Screen>
      </Provider>
    ),
  });

it('asks for the rails of a page once it has kept the focus for a moment, and again on each return', async () => {
  const { rerender } = open({
    ...ofPage,
    overridePersonalizationConfigApi: { rails, becauseYouWatchedLimit: 2, extraParams: { cohort: 'a' } },
  });
  await wait(299);
  expect(service.requests).toHaveLength(0);
  rerender();
  await wait(1);
  const [{ params, path }] = service.requests;
  expect(path).toBe('/catalog/user/content');
  expect(params).toMatchObject({
    tags: 'continue_watching,favorite',
    userId: 'account',
    profileId: 'ana',
    becauseYouWatchedLimit: '2',
    cohort: 'a',
    timestamp: String(Date.now()),
  });
  expect(storedIds('ana')).toEqual(['ferry']);

  rerender();
  await wait(60_000);
  expect(service.requests).toHaveLength(1);

  await page.blur();
  await page.focus();
  await wait(100);
  await page.blur();
  await wait(1000);
  expect(service.requests).toHaveLength(1);
  await page.focus();
  await wait(300);
  expect(service.requests).toHaveLength(2);
});

it.each<[string, Partial<PersonalizationOptions>, number]>([
  ['no rails', { overridePersonalizationConfigApi: { rails: undefined } }, 0],
  ['an empty list', { overridePersonalizationConfigApi: { rails: [] } }, 0],
  ['its own list', {}, 1],
  ['another part of the configuration', { overridePersonalizationConfigApi: { becauseYouWatchedLimit: 1 } }, 1],
])('follows a page that names %s', async (_, options, requests) => {
  open({ ...ofPage, ...options });
  await wait(300);
  expect(service.requests).toHaveLength(requests);
});

it("doesn't ask again for the token that its own request has renewed", async () => {
  store.dispatch(setOvatToken({ ovatToken: 'short', ovatExpiresIn: 1000 }));
  let renewals = 0;
  renewToken.mockImplementation(async () => {
    store.dispatch(setOvatToken({ ovatToken: `renewed-${++renewals}`, ovatExpiresIn: 1000 }));
  });
  open();
  await wait(60_000);
  expect(service.requests).toHaveLength(1);
  expect(renewals).toBe(1);
});

it('turns to the next profile once that has a token, and drops what the former one had asked for', async () => {
  let release = () => {};
  answer = () =>
    new Promise((resolve) => {
      release = () => resolve({ body: { header: { code: 0 }, data: [film('thriller')] } });
    });
  open();
  await wait(300);
  act(() => {
    store.dispatch(setSelectedProfile({ contactID: 'mia', firstName: 'Mia' }));
    store.dispatch(setOvatToken({}));
  });
  answer = () => ({ body: { header: { code: 0 }, data: [film('hedgehog')] } });
  release();
  await wait(1000);
  expect(service.requests).toHaveLength(1);
  expect(storedIds('ana') ?? []).toEqual([]);

  act(() => void store.dispatch(setOvatToken({ ovatToken: 'second', ovatExpiresIn: 100 * HOUR_MS })));
  await wait(300);
  expect(service.requests[1]).toMatchObject({ params: { profileId: 'mia' }, headers: { 'x-authorization': 'second' } });
  expect(storedIds('mia')).toEqual(['hedgehog']);
});

it.each<FakeReply>([{ body: { header: { code: 0 }, data: [film('removed')] } }, { status: 503 }])(
  'keeps the newer rails when the page before gets its answer last: %o',
  async (late) => {
    let answerFirst = () => {};
    answer = () =>
      new Promise((resolve) => {
        answerFirst = () => resolve(late);
      });
    open();
    await wait(300);
    await page.blur();
    page = createScreen();
    answer = () => ({ body: { header: { code: 0 }, data: [film('ferry')] } });
    open();
    await wait(300);
    answerFirst();
    await wait(0);
    expect(service.requests).toHaveLength(2);
    expect(storedIds('ana')).toEqual(['ferry']);
    expect(store.getState().personalization.isError).toBe(false);
  },
);

it('empties what the service has no more of, but leaves alone what another page has asked for', async () => {
  open();
  await wait(300);
  await page.blur();
  page = createScreen();
  answer = () => ({ body: { header: { code: 0 }, data: [] } });
  const { unmount } = open({ ...ofPage, overridePersonalizationConfigApi: { rails: ['because_you_watched_1'] } });
  await wait(300);
  expect(storedIds('ana')).toEqual(['ferry']);
  unmount();
  open();
  await wait(300);
  expect(storedIds('ana')).toEqual([]);
});

it.each<[string, FakeReply]>([
  ['fails', { status: 503 }],
  ['sends no list', { body: { header: { code: 0 }, data: { rails: 'none' } } }],
])('keeps what it has when the service %s, and says so', async (_, failure) => {
  open();
  await wait(300);
  answer = () => failure;
  await page.blur();
  await page.focus();
  await wait(300);
  expect(storedIds('ana')).toEqual(['ferry']);
  expect(store.getState().personalization).toMatchObject({ isError: true, isLoading: false });

  answer = () => ({ body: { header: { code: 0 }, data: [film('hedgehog')] } });
  await wait(2000);
  expect(storedIds('ana')).toEqual(['hedgehog']);
});

it('leaves fresh rails alone in timer mode, unless the page wants them anyway', async () => {
  usePersonalizationStore.setState({ mode: 'timer' });
  const { unmount } = open({ ...ofPage, updateOnFocus: false });
  await wait(300);
  const refocus = async () => {
    await page.blur();
    await page.focus();
    await wait(300);
    return service.requests.length;
  };
  expect(await refocus()).toBe(1);
  await wait(120_000);
  expect(await refocus()).toBe(2);
  unmount();
  open();
  expect(await refocus()).toBe(3);
});

it.each([
  ['takes what a start has asked for ahead', 0, rails, 1],
  ['asks anew when that is old', 60_000, rails, 2],
  ['asks anew when the page has other rails', 0, ['favorite'], 2],
])('%s', async (_, age, asked, count) => {
  askEarlyForRails(asked);
  await wait(age);
  open();
  await wait(300);
  expect(service.requests).toHaveLength(count);
  for (const { params } of service.requests) expect(params).toHaveProperty('timestamp');
  expect(storedIds('ana')).toEqual(['ferry']);
});

it('asks anew when the viewer has changed their list since the start', async () => {
  askEarlyForRails(rails);
  store.dispatch(addOrRemoveFavorite({ profileId: 'ana', resource: { id: 'lamp' } as ResourceRecord }));
  open();
  await wait(300);
  expect(service.requests).toHaveLength(2);
});

it("has a television call the viewer's list empty once the service has said so, and not by an older answer", async () => {
  open({ ...ofPage, overridePersonalizationConfigApi: { rails: ['continue_watching'] } });
  answer = () => ({ body: { header: { code: 0 }, data: [] } });
  await wait(300);
  await page.blur();
  page = createScreen();
  usePersonalizationStore.setState({ profilePageRails: rails });
  renderThemed(
    <Provider store={store}>
      <page.Screen>
        <TvOSPersonalizedProfilePage placeholderTitle="Nothing yet" fetchPersonalizationDelay={300} />
      </page.Screen>
    </Provider>,
  );
  answer = () => ({ status: 503 });
  await wait(10_000);
  expect(screen.queryByText('Nothing yet')).toBeNull();
  answer = () => ({ body: { header: { code: 0 }, data: [] } });
  await wait(10_000);
  expect(screen.getByText('Nothing yet')).toBeTruthy();
  expect(service.requests.at(-1)?.params).toHaveProperty('timestamp');
});
