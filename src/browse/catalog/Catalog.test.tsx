/*
 * Draws whole catalogs through BrowseCatalog with the application's store, a faked service and
 * fake timers, and checks what is shown, where presses go and when containers are asked for again;
 * the last test runs useVisibleBanners by itself. The browse configuration and the two press
 * handlers are shared, so they are cleared after each test. The store isn't: its records stay from
 * one test to the next.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { createScreen } from '../../../test/focused-screen';
import { layOut } from '../../../test/layout';
import { renderThemed } from '../../../test/themed';
import { APISDKInstance, adaptContainer, type ContainerRecord, type RawContainer, vantelAPI } from '../../api';
import { useFocusEffect } from '../../navigation';
import {
  injectApiModule,
  loadPersonalizationRecord,
  setHnAuthToken,
  setOvatToken,
  setSelectedProfile,
  store,
} from '../../store';
import { BrowseCatalog, type BrowseCatalogProps } from '../BrowseCatalog';
import { type BrowseSDKConfig, browseConfig } from '../browse-config';
import { useVisibleBanners } from './use-visible-banners';

const HOUR_MS = 3_600_000;
const look = () => ({ cardTemplate: 'defaultPosterTitleCardTemplate', noOfCardsVisible: 2.4 });
const record = (id: string) => ({ id, cty: 'movie', lon: [{ lang: 'en', n: id }] });
/**
 * The given fields are spread last, so a test can override the single film: cd: [] makes a
 * container without records.
 */
const container = (id: string, fields: object = {}): ContainerRecord =>
  adaptContainer(
    { id, lon: [{ lang: 'en', n: `Title of ${id}` }], cd: [record(`film of ${id}`)], ...fields } as RawContainer,
    look,
    0,
    true,
  );
const LIST = { i: [{ count: 1, cu: 'https://cp.test/list' }] };

const toController = vi.fn();
const toPage = vi.fn();
let page: ReturnType<typeof createScreen>;
let service: ReturnType<typeof fakeService>;

beforeAll(() => {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({ dataStoreEndpoint: 'https://cp.test' });
});
beforeEach(() => {
  vi.useFakeTimers();
  layOut(412);
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * HOUR_MS }));
  store.dispatch(setSelectedProfile({ contactID: 'ana', firstName: 'Ana' }));
  // Holds the browse controller alone, which the cast hides from the type checker: code that reads
  // another entry finds undefined.
  browseConfig.current = { browseController: { onResourcePress: toController } } as unknown as BrowseSDKConfig;
  service = fakeService(() => ({ body: { header: { code: 0 }, data: [record('fresh film')] } }));
  page = createScreen();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.clearAllMocks();
  browseConfig.current = undefined;
});

const catalog = (properties: BrowseCatalogProps) => (
  <Provider store={store}>
    <page.Screen>
      <BrowseCatalog useFocusEffect={useFocusEffect} {...properties} />
    </page.Screen>
  </Provider>
);
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
/**
 * Looks at the page's handler first: once toPage has been called, it hides what the controller got
 * until it is reset.
 */
const pressed = () => (toPage.mock.lastCall ?? toController.mock.lastCall)?.[0];

it('fills the containers that come empty from the own records of the viewer, and leaves out the others', () => {
  const resources = { recommended: { resources: container('mine').resources } };
  store.dispatch(loadPersonalizationRecord({ profileId: 'ana', resources }));
  // Container b names the kind whose records lie in the store, so it is drawn with them and with
  // Ana's name in place of ~profile~. Container c has neither records nor a kind, and CatalogRow
  // draws nothing for it.
  const forViewer = { cd: [], src_ty: 'recommended', lon: [{ lang: 'en', n: 'For ~profile~' }] };
  renderThemed(
    catalog({ data: [container('a'), container('b', forViewer), container('c', { cd: [] }), container('d')] }),
  );
  for (const title of ['Title of a', 'For Ana', 'Title of d']) screen.getByText(title);
  screen.getByText('film of mine');
  expect(screen.queryByText('Title of c')).toBeNull();
});

it('hands presses in rails to the page, and those in grids to the browse controller', async () => {
  const rail = container('rail');
  // CatalogRow goes by the last decoration, so the rail named before it doesn't keep this from
  // becoming a grid.
  const grid = container('grid', { con_dcr: ['featured_rail', 'grid'] });
  const { rerender } = renderThemed(
    catalog({ data: [rail, grid], onCustomResourcePress: toPage, context: 'collections' }),
  );
  fireEvent.click(screen.getByText('film of rail'));
  expect(toPage).toHaveBeenCalledTimes(1);
  expect(pressed()).toMatchObject({
    resource: { id: 'film of rail' },
    container: { id: 'rail' },
    context: 'collections',
  });
  expect(toController).not.toHaveBeenCalled();

  // Without this, pressed would still return the press that the page took.
  toPage.mockReset();
  rerender(catalog({ data: [rail, grid] }));
  fireEvent.click(screen.getByText('film of rail'));
  expect(pressed()).toMatchObject({ resource: { id: 'film of rail' }, container: { id: 'rail' } });
  await wait(100);
  fireEvent.click(screen.getByText('film of grid'));
  // A press in a grid tells the resource alone, without its container.
  expect(Object.keys(pressed())).toEqual(['resource']);

  // The catalog isn't drawn again after this, so the configuration has to be read at the time of
  // the press.
  browseConfig.current = undefined;
  toController.mockReset();
  fireEvent.click(screen.getByText('film of rail'));
  expect(toController).not.toHaveBeenCalled();
});

it("doesn't take the last banner of a row for the way to its full list", () => {
  const banners = container('spotlight', { lo: 'banner', i: [{ count: 9, cu: 'https://cp.test/list' }] });
  // CatalogRow sets hasSeeAll to false for banners. The test shows that only if the adapted
  // container starts with true.
  expect(banners.hasSeeAll).toBe(true);
  renderThemed(catalog({ data: [banners] }));
  fireEvent.click(screen.getByText('Title of spotlight'));
  expect(toController).not.toHaveBeenCalled();
});

it('keeps the containers of the named kinds current, also while the page is drawn again and again', async () => {
  const live = { src_ty: 'event_replay', ...LIST };
  const draw = () =>
    catalog({
      data: [container('live', live), container('other', LIST)],
      refreshContainersConfig: { event_replay: { refreshIntervalMs: 60_000, refreshOnFocus: true } },
    });
  const { rerender, unmount } = renderThemed(draw());
  // The redraw comes 40 s into an interval of 60 s, and the request is due 20 s later. Had the
  // redraw started the interval anew, it would come at 100 s and none would be counted below.
  await wait(40_000);
  rerender(draw());
  await wait(20_000);
  expect(service.requests).toHaveLength(1);
  rerender(draw());
  screen.getByText('fresh film');
  screen.getByText('film of other');

  // Once its container is gone the refreshing ends: 300 s would hold five more intervals, and as
  // many pass after unmounting, yet the count stays at 1.
  rerender(catalog({ data: [container('other', LIST)] }));
  await wait(300_000);
  unmount();
  await wait(300_000);
  expect(service.requests).toHaveLength(1);
});

it('lets only those banners move that are on the screen, whatever a later page brings', () => {
  const banner = (id: string) => container(id, { lo: 'banner' });
  // Ids longer than one letter become banners: hero in the first row and far in the seventh, with
  // five rails between them.
  const rows = ['hero', 'a', 'b', 'c', 'd', 'e', 'far'].map((id) => (id.length > 1 ? banner(id) : container(id)));
  const { result, rerender } = renderHook(useVisibleBanners, { initialProps: rows });
  const report = (...visible: ContainerRecord[]) =>
    act(() => result.current.onViewableItemsChanged({ viewableItems: visible.map((item) => ({ item }) as never) }));
  const moving = () => [...result.current.visibleBanners];
  // Nothing has been reported yet: the banner in the first row counts as visible, the one in the
  // seventh doesn't.
  expect(moving()).toEqual(['hero']);
  report(rows[3], rows[4]);
  // Rows c and d are on the screen, so hero has stopped; a longer list mustn't start it again.
  rerender([...rows, container('next')]);
  expect(moving()).toEqual([]);
  report(rows[5], rows[6]);
  expect(moving()).toEqual(['far']);
});
