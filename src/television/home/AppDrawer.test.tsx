import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { renderThemed } from '../../../test/themed';
import { getCustomerThemes } from '../../app-theme';
import { DeviceType } from '../../types';
import { AppDrawer } from './AppDrawer';

vi.hoisted(() => history.replaceState(null, '', '/?device=tv&system=android'));

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('leaves the first keys to a page that is on its way, and takes those that come while it is late', () => {
  vi.useFakeTimers();
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, 10, 10));
  renderThemed(
    <AppDrawer
      menu={[{ id: 'More', route: 'More', name: 'More' }]}
      navigation={{ dispatch: vi.fn() }}
      focusPage={vi.fn()}
      awaitPage={vi.fn()}
      isHidden={false}
      isInFront
      isPageReady={false}
      isPageAwaited={false}
    />,
    { theme: getCustomerThemes('wexa', DeviceType.Tv) },
  );
  const press = (afterMs: number) => {
    act(() => void vi.advanceTimersByTime(afterMs));
    fireEvent.keyDown(document.body, { key: 'ArrowDown' });
    act(() => void vi.advanceTimersByTime(300));
  };
  press(200);
  expect(document.activeElement).toBe(document.body);
  press(1000);
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'More' }));
});
