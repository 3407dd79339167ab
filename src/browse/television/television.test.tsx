import { act, fireEvent, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { containerOf } from '../../../test/containers';
import { renderThemed } from '../../../test/themed';
import type { ContainerRecord } from '../../api';
import { type NativeCatalogRail, registerNativeView } from '../../platform/native';
import { store } from '../../store';
import { ContentDecoratorType } from '../../types';
import { TvBrowseTemplate } from './TvBrowseTemplate';
import { TvOsCategoriesScreen } from './TvOsCategoriesScreen';

type HostProps = { data: NativeCatalogRail[]; onFocused: (event: object) => void };
let host: HostProps;
registerNativeView('RNCatalogView', (props) => {
  host = props as unknown as HostProps;
  return null;
});

const draw = (element: ReactElement) => renderThemed(<Provider store={store}>{element}</Provider>);

beforeEach(() => {
  vi.useFakeTimers();
  history.replaceState(null, '', '/?device=tv&system=ios');
});
afterEach(() => {
  vi.useRealTimers();
  history.replaceState(null, '', '/');
});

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
      host.onFocused({ nativeEvent: { resource: { id: 'film' }, containerIndex: 0, containerId } });
      vi.advanceTimersByTime(1);
    });
  focus('plain');
  focus('plain');
  expect(onHeroVisibilityChange.mock.calls).toEqual([[true], [false]]);
});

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
  expect(host.data.map(({ id }) => id)).toContain('plain');
  expect(onHeroVisibilityChange).toHaveBeenCalledExactlyOnceWith(false);
});

it('describes the category on which the focus rests, and opens only what leads somewhere', () => {
  const onPress = vi.fn();
  const [film] = rail('films').resources;
  const data = ['drama', 'comedy', 'music'].map((id) => ({ id, title: id, caption: `All ${id}` }));
  draw(<TvOsCategoriesScreen data={[...data, { id: 'film', title: 'film', resource: film }]} onPress={onPress} />);
  const rows = screen.getAllByRole('button');
  act(() => rows[1].focus());
  act(() => vi.advanceTimersByTime(200));
  act(() => rows[2].focus());
  act(() => vi.advanceTimersByTime(200));
  screen.getByText('All drama');
  act(() => vi.advanceTimersByTime(100));
  screen.getByText('All music');
  fireEvent.click(rows[0]);
  fireEvent.click(rows[3]);
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({ id: 'film' })]]);
});

it('stays whole without categories', () => {
  expect(() => draw(<TvOsCategoriesScreen data={[]} />)).not.toThrow();
  expect(screen.queryByRole('button')).toBeNull();
});
