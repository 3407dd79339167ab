/*
 * Renders the provider with the real store and drives it through faked browser signals:
 * navigator.onLine, the online and offline events, and the page's visibility, which stands for the
 * application being active. The text of Status shows what has reached the context.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, it, vi } from 'vitest';
import { store } from '../../store';
import { NetworkContextProvider, useNetworkStatus } from './network-context';

const Status = () => <Text>{useNetworkStatus().isInternetReachable ? 'online' : 'offline'}</Text>;

const connect = (isOnline: boolean) => vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);

const showPage = (isShown: boolean) => {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(isShown ? 'visible' : 'hidden');
  document.dispatchEvent(new Event('visibilitychange'));
};

afterEach(() => vi.restoreAllMocks());

it('follows the connection while the application is active, and checks again when it comes back', async () => {
  connect(false);
  const { unmount } = await act(async () =>
    render(
      <Provider store={store}>
        <NetworkContextProvider>
          <Status />
        </NetworkContextProvider>
      </Provider>,
    ),
  );
  expect(screen.getByText('offline')).toBeTruthy();

  connect(true);
  act(() => void window.dispatchEvent(new Event('online')));
  expect(screen.getByText('online')).toBeTruthy();

  // Hidden, the application drops the offline event, so the text keeps the last word it heard.
  act(() => showPage(false));
  connect(false);
  act(() => void window.dispatchEvent(new Event('offline')));
  expect(screen.getByText('online')).toBeTruthy();
  // Showing the page starts a new check, whose answer comes as a promise; hence the awaited act.
  await act(async () => showPage(true));
  expect(screen.getByText('offline')).toBeTruthy();

  // After unmounting the store stays at false although the connection is back, which shows that
  // the subscription has ended.
  unmount();
  connect(true);
  window.dispatchEvent(new Event('online'));
  expect(store.getState().network.isInternetReachable).toBe(false);
});
