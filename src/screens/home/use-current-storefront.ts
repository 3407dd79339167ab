import { useCallback } from 'react';
import { AppState } from 'react-native';
import { appController } from '../../controller';
import { useFocusEffect } from '../../navigation';
import { isNetworkAvailable, store } from '../../store';

/** Banners speak of matches, and rails of this day's favourites. */
const STOREFRONT_LASTS_MS = 3 * 60 * 60 * 1000;

/** Reads the storefront anew if it's some hours old. What is shown stays meanwhile. */
export const renewOldStorefront = (): void => {
  const { readAt = Date.now() } = store.getState().storefrontTabs;
  if (Date.now() - readAt < STOREFRONT_LASTS_MS || !isNetworkAvailable()) return;
  appController.getCatalogFacade().catch(() => undefined); // the next return tries again
};

/** Reads the storefront anew when the viewer comes back to it some hours later. */
export const useCurrentStorefront = (): void =>
  useFocusEffect(
    useCallback(() => {
      renewOldStorefront();
      const returns = AppState.addEventListener('change', (state) => {
        if (state === 'active') renewOldStorefront();
      });
      return () => returns.remove();
    }, []),
  );
