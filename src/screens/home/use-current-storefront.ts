import { useCallback } from 'react';
import { AppState } from 'react-native';
import { appController } from '../../controller';
import { useFocusEffect } from '../../navigation';
import { isNetworkAvailable, store } from '../../store';

/** Banners speak of matches, and rails of this day's favourites. */
const STOREFRONT_LASTS_MS = 3 * 60 * 60 * 1000;
/** Televisions stay on, with the storefront in front: nobody returns to it there. */
const LOOK_AGAIN_MS = 15 * 60 * 1000;

/** Reads the storefront anew if it's some hours old. What is shown stays meanwhile. */
export const renewOldStorefront = (): void => {
  const { readAt = Date.now() } = store.getState().storefrontTabs;
  const isSeen = AppState.currentState !== 'background';
  if (Date.now() - readAt < STOREFRONT_LASTS_MS || !isSeen || !isNetworkAvailable()) return;
  appController.getCatalogFacade().catch(() => undefined); // the next look tries again
};

/** Keeps the storefront of this day in front, whether the viewer comes back to it or has never left. */
export const useCurrentStorefront = (): void =>
  useFocusEffect(
    useCallback(() => {
      renewOldStorefront();
      const returns = AppState.addEventListener('change', renewOldStorefront);
      const looks = setInterval(renewOldStorefront, LOOK_AGAIN_MS);
      return () => {
        returns.remove();
        clearInterval(looks);
      };
    }, []),
  );
