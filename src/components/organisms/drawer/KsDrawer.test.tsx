import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { layOut } from '../../../../test/layout';
import { renderThemed } from '../../../../test/themed';
import { useDrawerStore } from '../../shared/drawer-store';
import { KsDrawer } from './KsDrawer';

beforeEach(() => {
  history.replaceState(null, '', '/?device=tv&system=ios');
  layOut(100, 80);
  // jsdom has no layout, and what has no size can't take the focus
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 100, 50));
});
afterEach(() => {
  vi.restoreAllMocks();
  history.replaceState(null, '', '/');
});

it('opens when the focus comes, and is closed before a press counts', async () => {
  const status = () => useDrawerStore.getState().drawerStatus;
  const pressed = vi.fn((item: { name: string }) => `${item.name} ${status()}`);
  renderThemed(<KsDrawer adaptedMenus={['Search', 'Home', 'Films'].map((name) => ({ name }))} onTabPress={pressed} />);
  expect(screen.queryByText('Films')).toBeNull();
  expect(useDrawerStore.getState().collapsedDrawerWidth).toBeCloseTo(412 * 0.06);

  const films = screen.getByTestId('Films');
  await act(async () => films.focus());
  expect(status()).toBe('open');
  screen.getByText('Films');
  expect(document.activeElement).toBe(films);

  fireEvent.click(films);
  expect(pressed.mock.results.map(({ value }) => value)).toEqual(['Films closed']);
  expect(screen.queryByText('Films')).toBeNull();
});

it('keeps its items clear of the upper edge, however many there are', async () => {
  const items = Array.from({ length: 17 }, (_, index) => ({ name: `Item ${index}` }));
  renderThemed(<KsDrawer adaptedMenus={items} applyCenterAlignment DrawerHeaderItem={() => <p>Header</p>} />, {
    window: { width: 1920, height: 1080 },
  });
  const above = screen.getByText('Header').parentElement;
  await vi.waitFor(() => expect(80 + Number.parseFloat(above?.style.marginBottom ?? '')).toBeGreaterThanOrEqual(48));
});
