/*
 * Runs the hook under the real store, with windows opened at chosen sizes. The first two tests
 * fake the clock to step through the settling delay to the millisecond; the last uses real time,
 * since it waits for an edition to load.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { openWindow } from '../../test/themed';
import { store } from '../store';
import { useDeviceTheme } from './use-device-theme';
import { themeSet as handset } from './wexa-handset';
import { themeSet as tablet } from './wexa-tablet';
import { themeSet as zirvo } from './zirvo';

beforeEach(() => openWindow(412, 917));
afterEach(() => void vi.useRealTimers());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const resize = (width: number, height: number) => act(() => openWindow(width, height));
const wait = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));

it('follows the window to another device class once a resize has settled', () => {
  vi.useFakeTimers();
  const onChange = vi.fn();
  const { result } = renderHook(() => useDeviceTheme('wexa', 'en', onChange), { wrapper });
  // Mounting also schedules a measurement. It has to run first, because small changes are judged
  // against the size that was last applied.
  wait(150);
  const first = result.current.theme;
  expect(first.colors).toBe(handset.tokens.colors);

  resize(700, 917);
  wait(100);
  // This restarts the delay, so the 700-point window is never applied and the callback runs once,
  // 150 ms after this resize.
  resize(834, 1194);
  wait(149);
  expect(onChange).not.toHaveBeenCalled();
  wait(1);
  expect(onChange.mock.calls).toEqual([['Tablet']]);
  expect(result.current.theme.colors).toBe(tablet.tokens.colors);

  resize(412, 917);
  wait(150);
  // Identity matters here: coming back to a device class yields the cached theme object, not an
  // equal copy.
  expect(result.current.theme).toBe(first);
});

it('leaves out changes below ten points', () => {
  vi.useFakeTimers();
  resize(595, 900);
  const { result } = renderHook(() => useDeviceTheme('wexa', 'en'), { wrapper });
  wait(150);
  // Both sides grow by 9, below the threshold of 10, so no timer starts.
  resize(604, 909);
  wait(1000);
  expect(result.current.deviceType).toBe('Handset');
  // Measured against the applied width of 595, not the ignored 604, the change is 10 and counts.
  resize(605, 909);
  wait(150);
  expect(result.current.deviceType).toBe('Tablet');
});

it('shares its themes, and shows another edition as soon as it has arrived', async () => {
  const { result } = renderHook(() => useDeviceTheme('ZIRVO', 'ta'), { wrapper });
  expect(result.current.theme.colors).toBe(handset.tokens.colors);
  await waitFor(() => expect(result.current.theme.colors).toMatchObject(zirvo.tokens.colors));
  expect(result.current.theme.typography?.body.medium.fontFamily).toBe(zirvo.typography.ta.body.medium.fontFamily);
  const other = renderHook(() => useDeviceTheme('zirvo', 'ta'), { wrapper });
  expect(other.result.current.theme).toBe(result.current.theme);
});
