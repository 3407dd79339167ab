/*
 * Runs the real runConfiguration against the real store, with a fake configuration service and a
 * fake appInit. Each test starts from a stored environment, lets the service give one reply, then
 * looks at the store, at the failures told to the owner and at what appInit received. The store is
 * shared, so environment and connection are put back after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type FakeReply, fakeService } from '../../../test/fake-service';
import { reloadApp, resetEnvironment, setEnvironment, store, updateInternetReachable } from '../../store';
import { appInit } from './app-init';
import { runConfiguration } from './run-configuration';

// Vitest lifts this above the imports, so runConfiguration already gets the fake when it loads.
vi.mock('./app-init', () => ({ appInit: vi.fn(async () => {}) }));
const startPackages = vi.mocked(appInit);

const config = [
  { key: 'imageResizeURL', value: '/img' },
  { key: 'xClientId', value: 'client' },
];
const geo = { country: 'NZ', group: 'NZ', zip: '1010' };

beforeEach(() => {
  // Forgets earlier calls but keeps the implementation; the tests below read calls by their index.
  startPackages.mockClear();
  store.dispatch(reloadApp());
  store.dispatch(
    setEnvironment({ customerKey: 'vy', appConfigEndpoint: 'https://config', clientParam: 'c', deviceParam: 'd' }),
  );
});
afterEach(() => {
  vi.unstubAllGlobals();
  store.dispatch(updateInternetReachable({ isInternetReachable: true }));
  store.dispatch(resetEnvironment());
});

/**
 * Returns while the request is still open, so a test can look at the store in between or stop the
 * run.
 */
const run = (reply: FakeReply) => {
  const service = fakeService(() => reply);
  const onAppConfigureFailure = vi.fn();
  const stop = runConfiguration({ onAppConfigureFailure });
  return { service, onAppConfigureFailure, stop };
};
/**
 * Polls until the run has left CONFIGURING. A failing run tells its owner in the same turn in
 * which it sets FAILED, so the callback can be checked right afterwards.
 */
const settled = () => vi.waitFor(() => expect(store.getState().appState.appConfigureState).not.toBe('CONFIGURING'));

it('hands the configuration to the packages, then keeps it', async () => {
  startPackages.mockImplementationOnce(async () => {
    // The place is stored only after appInit has been called, so it's still unknown here.
    expect(store.getState().geoLocation.country).toBeUndefined();
  });
  const { service } = run({ body: { config, geo } });
  // Holds without waiting, because both are dispatched before the run's first await.
  expect(store.getState()).toMatchObject({
    appState: { appConfigureState: 'CONFIGURING' },
    splash: { showSplash: true },
  });
  // The place is the last thing a successful run stores, so the checks below needn't wait. The
  // service's 'NZ' is expected as 'nz'.
  await vi.waitFor(() =>
    expect(store.getState().geoLocation).toMatchObject({ country: 'nz', group: 'nz', zip: '1010' }),
  );
  expect(service.requests[0].params).toEqual({ device: 'd', client: 'c' });
  expect(startPackages.mock.calls[0][0].appConfig).toEqual(store.getState().appConfig.configs);
  expect(store.getState()).toMatchObject({
    policy: { client: 'c' },
    clientApiParamsConfig: { getCatalogFacade: { policy_evaluate: false } },
  });
});

// Without a configuration the run fails before appInit is called; without a place it fails after,
// so only then is there an isWanted to ask. The connection alone decides between the two reasons.
it.each([
  ['an answer without a configuration', { body: { geo } }, true, 'AppConfigFetchFailed'],
  ['the same without a connection', { body: { geo } }, false, 'NetworkError'],
  ['an answer without a place', { body: { config } }, true, 'AppConfigFetchFailed'],
  ['a refusal', { status: 500 }, true, 'AppConfigFetchFailed'],
])('ends at %s', async (_name, reply, isInternetReachable, reason) => {
  store.dispatch(updateInternetReachable({ isInternetReachable }));
  const { onAppConfigureFailure } = run(reply);
  await settled();
  expect(store.getState().appState.appConfigureState).toBe('FAILED');
  expect(onAppConfigureFailure.mock.calls).toEqual([[reason, expect.anything()]]);
  // packages that have been started meanwhile learn that nobody waits for them
  for (const [, , , , isWanted] of startPackages.mock.calls) expect(isWanted?.()).toBe(false);
});

// This failure passes through FAILED to CONFIGURED and is told without a cause.
it('ends in a configured application without a region when the place is blocked', async () => {
  const { onAppConfigureFailure } = run({ status: 403, body: { error_code: 'GEO_BLOCKED' } });
  await vi.waitFor(() => expect(onAppConfigureFailure).toHaveBeenCalledWith('GeoRestrictionNeedToApply'));
  expect(store.getState()).toMatchObject({
    appState: { appConfigureState: 'CONFIGURED', isRegionRestricted: true },
    splash: { showSplash: false },
  });
});

it('ends when the packages cannot be configured', async () => {
  // The answer is complete, so the rejected start is the only thing that can fail this run.
  startPackages.mockRejectedValueOnce(new Error('no device identifier'));
  const { onAppConfigureFailure } = run({ body: { config, geo } });
  await settled();
  expect(onAppConfigureFailure).toHaveBeenCalledWith('AppConfigFetchFailed', new Error('no device identifier'));
});

it('leaves the store to the next run once it has been ended', async () => {
  const { service, onAppConfigureFailure, stop } = run({ status: 500 });
  stop();
  await vi.waitFor(() => expect(service.requests).toHaveLength(1));
  // Gives the refusal time to travel through the promises; the ended run must then ignore it,
  // leaving the state it set at its beginning.
  await new Promise(setImmediate);
  expect(store.getState().appState.appConfigureState).toBe('CONFIGURING');
  expect(onAppConfigureFailure).not.toHaveBeenCalled();
});
