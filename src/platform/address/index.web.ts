import { pageHistory } from '../host/browser/page-history';
import type { Address } from './types';

/** A link opens the page itself, so nothing is handed over later. */
export const address: Address = { ...pageHistory, subscribeToLinks: () => () => undefined };
