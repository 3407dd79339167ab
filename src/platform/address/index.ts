import { Linking } from 'react-native';
import type { Address } from './types';

/** Devices show no address, but hand over links. */
export const address: Address = {
  read: () => [],
  keepNext: () => undefined,
  follow: () => () => undefined,
  settle: () => undefined,
  forget: () => undefined,
  subscribeToLinks: (listener) => {
    let isWanted = true;
    Linking.getInitialURL().then(
      (link) => {
        if (link && isWanted) listener(link);
      },
      () => undefined,
    );
    const links = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => {
      isWanted = false;
      links.remove();
    };
  },
};
