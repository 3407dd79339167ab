import { act, render, screen } from '@testing-library/react';
import { Dimensions, Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AppConfiguration } from '../../app-init';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { hideSplash, reloadApp, store } from '../../store';
import type { AppConfigureFailureReason } from '../../types';
import { useDimensionsStore } from '../../utils';
import { ConfiguredApp } from './ConfiguredApp';

const { logout } = vi.hoisted(() => ({ logout: vi.fn() }));
vi.mock('../../app-init', () => ({ AppConfiguration: vi.fn() }));
vi.mock('../../controller', () => ({ appController: { logout } }));
vi.mock('../container/AppContainer', () => ({ AppContainer: () => null }));
vi.mock('./AppStartError', () => ({
  AppStartError: ({ errorType }: { errorType: string }) => <Text>{errorType}</Text>,
}));

const configuration = vi.mocked(AppConfiguration);
const latest = () => configuration.mock.lastCall?.[0];
const fail = (reason: AppConfigureFailureReason) => act(() => latest()?.onAppConfigureFailure?.(reason));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  configuration.mockImplementation(() => <Text>configuring</Text>);
  store.dispatch(reloadApp());
  render(
    <Provider store={store}>
      <ConfiguredApp />
    </Provider>,
  );
});
afterEach(() => vi.useRealTimers());

it('reports why a start has failed, and none that ended as it should', () => {
  const record = vi.spyOn(CrashlyticsSDKInstance, 'recordError').mockReturnValue();
  act(() => latest()?.onAppConfigureFailure?.('AppUpdateRequired'));
  act(() => latest()?.onAppConfigureFailure?.('HNAuthTokenFetchFailed'));
  act(() => latest()?.onAppConfigureFailure?.('AppConfigFetchFailed', { status: 503 }));
  expect(record.mock.calls.map(([error]) => String(error))).toEqual([
    'Error: The start failed: HNAuthTokenFetchFailed',
    'Error: The start failed: AppConfigFetchFailed ({"status":503})',
  ]);
  record.mockRestore();
});

it.each([
  ['NetworkError', 'network'],
  ['AppConfigFetchFailed', 'appConfig'],
  ['GeoRestrictionNeedToApply', 'geoRestriction'],
  ['AppUpdateRequired', 'configuring'],
] as const)('shows after %s: %s', (reason, shown) => {
  fail(reason);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(store.getState().appState.appConfigureFailureReason).toBe(reason);
});

it('follows the window while an error stands in the way', () => {
  fail('AppConfigFetchFailed');
  const dimensions = vi.spyOn(Dimensions, 'get');
  dimensions.mockReturnValue({ width: 834, height: 1194, scale: 1, fontScale: 1 });
  act(() => {
    window.dispatchEvent(new Event('resize'));
    vi.advanceTimersByTime(150);
  });
  expect(useDimensionsStore.getState().dimensions.width).toBe(834);
  dimensions.mockRestore();
});

it('signs out on this device alone when the session has ended', () => {
  fail('SessionTokenRefreshFailed');
  expect(logout).toHaveBeenCalledWith(false);
  expect(screen.getByText('configuring')).toBeTruthy();
});

it('configures anew once for several reloads at a time, under the loader', async () => {
  fail('AppConfigFetchFailed');
  await act(async () => void store.dispatch(hideSplash()));
  await act(async () => void store.dispatch(reloadApp()));
  await act(() => vi.advanceTimersByTimeAsync(50));
  await act(async () => void store.dispatch(reloadApp()));
  await act(() => vi.advanceTimersByTimeAsync(79));
  expect(screen.getByText('appConfig')).toBeTruthy();
  expect(store.getState().splash.showSplash).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(1));
  expect(screen.getByText('configuring')).toBeTruthy();
  expect(latest()?.appConfigureSession).toBe(1);
});
