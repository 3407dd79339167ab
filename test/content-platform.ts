import { APISDKInstance, vantelAPI } from '../src/api';
import { injectApiModule, setHnAuthToken, setOvatToken, store } from '../src/store';
import type { FakeReply } from './fake-service';

const ADDRESS = 'https://cp.test';
const HOUR_MS = 3_600_000;

/** Points the requests of a signed-in viewer at one address, for tests that put a fake service there. */
export function connectContentPlatform(): void {
  injectApiModule(vantelAPI);
  APISDKInstance.initializeEndpoints({
    dataStoreEndpoint: ADDRESS,
    bookmarksEndpoint: ADDRESS,
    smartWatchServiceEndpoint: ADDRESS,
    favoriteEndpoint: ADDRESS,
    recomendationsEndpoint: ADDRESS,
    searchEndpoint: ADDRESS,
  } as never);
  store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 100 * HOUR_MS }));
  store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 100 * HOUR_MS }));
}

export const success = (data: unknown): FakeReply => ({ body: { header: { code: 0 }, data } });
export const refused: FakeReply = { body: { header: { code: 5 } } };
export const broken: FakeReply = { status: 500 };
