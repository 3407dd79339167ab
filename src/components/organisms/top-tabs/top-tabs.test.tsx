import { fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { layOut } from '../../../../test/layout';
import { renderThemed } from '../../../../test/themed';
import { getEqualTabWidth, KsTopTabs } from './KsTopTabs';
import { KsTopTabsWithContainer, type KsTopTabsWithContainerProps } from './KsTopTabsWithContainer';
import { offsetThatShows } from './tab-in-view';

afterEach(() => vi.restoreAllMocks());
const names = ['Home', 'Films', 'Sport'];
const tabs = names.map((name) => ({ id: name, name }));
const routes = () => names.map((title) => ({ key: title, title }));
const selected = () =>
  screen.getAllByRole('tab').find((tab) => tab.getAttribute('aria-selected') === 'true')?.textContent;

it.each([
  ['in view already', { tab: { x: 100, width: 50 } }, 40],
  ['partly beyond the end', { tab: { x: 320, width: 60 } }, 96],
  ['before the start', { tab: { x: 30, width: 50 } }, 14],
  ['the first one', { tab: { x: 0, width: 50 } }, 0],
  ['the last one', { tab: { x: 550, width: 50 } }, 300],
  ['a row without overflow', { tab: { x: 250, width: 60 }, content: 200, offset: 0 }, 26],
])('moves a scrolling row only as far as its tab needs: %s', (_, position, offset) => {
  expect(offsetThatShows({ offset: 40, viewport: 300, content: 600, margin: 16, ...position })).toBe(offset);
});

it('shares the row evenly once it knows its width, and reports every press', async () => {
  expect(getEqualTabWidth(360, 32, 8, 3)).toBe(104);
  layOut(360);
  const onSelectTab = vi.fn();
  const styleConfig = { tabItemStyle: 'tabItemStyle1' };
  renderThemed(<KsTopTabs tabs={tabs} selectedTabIndex={1} onSelectTab={onSelectTab} styleConfig={styleConfig} />);
  expect(screen.queryByText('Home')).toBeNull();
  fireEvent.click(await screen.findByText('Films'));
  expect(onSelectTab).toHaveBeenCalledWith({ id: 'Films', name: 'Films' }, 1);
  expect(selected()).toBe('Films');
});

it('keeps the chosen page when an equal list of routes comes, and begins anew with another one', async () => {
  layOut(360);
  const onInitialIndexSet = vi.fn();
  const onSelectTab = vi.fn();
  const pages = (props: Partial<KsTopTabsWithContainerProps>) => (
    <KsTopTabsWithContainer
      routes={routes()}
      renderScene={({ route }) => <p>{`Page ${route.title}`}</p>}
      onInitialIndexSet={onInitialIndexSet}
      onSelectTab={onSelectTab}
      {...props}
    />
  );
  const { rerender } = renderThemed(pages({ initialIndex: 5 }));
  expect(onInitialIndexSet.mock.calls).toEqual([[5], [0]]);

  fireEvent.click(await screen.findByText('Sport'));
  await screen.findByText('Page Sport');
  rerender(pages({ initialIndex: 5 }));
  expect(selected()).toBe('Sport');
  fireEvent.click(screen.getByText('Sport'));
  expect(onSelectTab).toHaveBeenCalledTimes(1);

  rerender(pages({ initialIndex: 5, routes: routes().slice(0, 2) }));
  await screen.findByText('Page Home');
  expect(onInitialIndexSet).toHaveBeenCalledTimes(3);
});
