import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../test/containers';
import { fakeService } from '../../../test/fake-service';
import { createScreen } from '../../../test/focused-screen';
import { renderThemed } from '../../../test/themed';
import { APISDKInstance, type ContainerRecord, type ResourceRecord, vantelAPI } from '../../api';
import { type NativeCatalogRail, registerNativeView } from '../../platform/native';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../../store';
import { ContentDecoratorType } from '../../types';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import { TvCollectionsContainerTemplate } from './TvCollectionsContainerTemplate';
import { TvOsCategoriesScreen } from './TvOsCategoriesScreen';

type HostProps = { data: NativeCatalogRail[]; onFocused: (event: object) => void };
let host: HostProps;
// Each render replaces `host`, so tests have to read it afresh after each step. A saved copy would
// hold old rails and an old callback.
registerNativeView('RNCatalogView', (props) => {
  host = props as unknown as HostProps;
  return null;
});

injectApiModule(vantelAPI);
APISDKInstance.initializeEndpoints({ catalogEndpoint: 'https://cp.test', dataStoreEndpoint: 'https://cp.test' });
const { Screen } = createScreen();
const draw = (element: ReactElement) =>
  renderThemed(
    <Provider store={store}>
      <Screen>{element}</Screen>
    </Provider>,
  );

// The clock and the address are set before anything is drawn, so that timers started on mount are
// fake and the page is drawn with a television's address. The tokens outlast the little time that
// the tests let pass.
beforeEach(() => {
  vi.useFakeTimers();
  history.replaceState(null, '', '/?device=tv&system=ios');
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  history.replaceState(null, '', '/');
});

/**
 * Meets each condition for a hero: a decorator to map to a style, the banner layout, and records.
 * The cases below take one of them away.
 */
const banner = {
  ...containerOf(['one', 'two'], undefined, { id: 'banner' }),
  containerLayout: 'banner',
  contentDecorators: [ContentDecoratorType.DefaultHeroBanner],
};
const rail = (id: string, ...contentDecorators: ContentDecoratorType[]): ContainerRecord => ({
  ...containerOf(['film'], undefined, { id }),
  contentDecorators,
});

it('takes the hero out of the rails, and tells once that the focus has left it', () => {
  const onHeroVisibilityChange = vi.fn();
  draw(
    <TvBrowseTemplate
      data={[banner, rail('plain'), rail('titles', ContentDecoratorType.CategoryTitleRail)]}
      heroCardStyleMapping={() => 'heroStyle2'}
      onHeroVisibilityChange={onHeroVisibilityChange}
    />,
  );
  expect(host.data.map(({ id }) => id)).toEqual(['plain', 'titles']);
  const focus = (containerId: string) =>
    act(() => {
      // The index counts the rails without the hero, so "plain" is 0 although it's second in the
      // data.
      host.onFocused({ nativeEvent: { resource: { id: 'film' }, containerIndex: 0, containerId } });
      vi.advanceTimersByTime(1);
    });
  focus('plain');
  focus('plain');
  // One call on mount says that the hero has the focus, and one says that it has left. The second
  // focus on a rail adds none.
  expect(onHeroVisibilityChange.mock.calls).toEqual([[true], [false]]);
});

// Without records the banner fails the hero's own check. Without a style the split is skipped
// altogether.
it.each([
  ['has no records', { ...banner, resources: [] }, () => 'heroStyle2'],
  ['has no style', banner, () => undefined],
])('shows no hero when the banner %s', (_case, first, heroCardStyleMapping) => {
  const onHeroVisibilityChange = vi.fn();
  draw(
    <TvBrowseTemplate
      data={[first, rail('plain')]}
      heroCardStyleMapping={heroCardStyleMapping}
      onHeroVisibilityChange={onHeroVisibilityChange}
    />,
  );
  // Checks only that the ordinary rail is there, and leaves open whether the banner is still among
  // the rails.
  expect(host.data.map(({ id }) => id)).toContain('plain');
  expect(onHeroVisibilityChange).toHaveBeenCalledExactlyOnceWith(false);
});

it('asks for the next rails of a collection while the focus nears the last one, and adds them', async () => {
  // Serves 24 rails in pages counted from 1. With a page size of 10, page 2 starts at (2 - 1) * 10
  // = 10 and holds rails 10 to 19. The header's count is the total, not the size of the page.
  const { requests } = fakeService(({ params: { pageNumber, pageSize } }) => {
    const first = (Number(pageNumber) - 1) * Number(pageSize);
    const data = Array.from({ length: 24 }, (_, index) => ({ id: `rail-${index}`, cd: [{ id: 'film' }] }));
    return { body: { header: { code: 0, count: 24 }, data: data.slice(first, first + Number(pageSize)) } };
  });
  const resource = { id: 'x', contentType: 'collection', collectionCode: 'sea' } as ResourceRecord;
  draw(<TvCollectionsContainerTemplate resource={resource} getCardStyle={() => undefined} />);
  // The asynchronous form also lets promises settle, so an answer requested by this focus can
  // reach `host` before the next step.
  const focus = (containerIndex: number) =>
    act(async () => {
      const containerId = `rail-${containerIndex}`;
      host.onFocused({ nativeEvent: { resource: { id: 'film' }, containerIndex, containerId } });
      await vi.advanceTimersByTimeAsync(1);
    });
  // Lets the first page arrive, since there are no rails to focus before it.
  await act(() => vi.advanceTimersByTimeAsync(1));
  await focus(1);
  // The second rail is still far enough from the end that nothing more is asked for.
  expect(requests).toHaveLength(1);
  // Goes down in steps, each awaited, so that the next page is there before the focus moves into
  // it. Three requests bring all 24 rails, and reaching the last one asks for no fourth.
  for (const rail of [6, 9, 16, 23]) await focus(rail);
  expect(requests.map(({ params }) => params.pageNumber)).toEqual(['1', '2', '3']);
  expect(host.data.map(({ id }) => id)).toEqual(Array.from({ length: 24 }, (_, index) => `rail-${index}`));
});

it('describes the category on which the focus rests, and opens only what leads somewhere', () => {
  const onPress = vi.fn();
  // Only the film's category gets a resource, so it's the only one that a press may report.
  const [film] = rail('films').resources;
  const data = ['drama', 'comedy', 'music'].map((id) => ({ id, title: id, caption: `All ${id}` }));
  draw(<TvOsCategoriesScreen data={[...data, { id: 'film', title: 'film', resource: film }]} onPress={onPress} />);
  const rows = screen.getAllByRole('button');
  act(() => rows[1].focus());
  // Comedy has the focus for 200 ms, short of the 300 it needs, so it's never described.
  act(() => vi.advanceTimersByTime(200));
  act(() => rows[2].focus());
  act(() => vi.advanceTimersByTime(200));
  // 400 ms have passed in all but only 200 since the last move, so the first category is still
  // described. `getByText` throws when nothing matches, which makes it the check.
  screen.getByText('All drama');
  // Completes the 300 ms on music. The caption changes at once, without waiting for the picture's
  // fade.
  act(() => vi.advanceTimersByTime(100));
  screen.getByText('All music');
  fireEvent.click(rows[0]);
  fireEvent.click(rows[3]);
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({ id: 'film' })]]);
});

it('stays whole without categories', () => {
  // An empty list has no first category to start from, so this covers the branch that shows a
  // message instead of the list.
  expect(() => draw(<TvOsCategoriesScreen data={[]} />)).not.toThrow();
  expect(screen.queryByRole('button')).toBeNull();
});
