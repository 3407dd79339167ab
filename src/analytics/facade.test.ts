import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { setSelectedProfile, setUserAccount, store } from '../store';
import { type AnalyticsConfig, type EventAttributes, KsAnalyticsInstance } from '.';

type Sent = [name: string, attributes: EventAttributes];

let newrelic: Sent[];
let segment: Sent[];
const recorder = (list: Sent[]) => ({
  reportEvent: (name: string, attributes: EventAttributes) => void list.push([name, attributes]),
});
const configure = (changes: Partial<AnalyticsConfig> = {}): AnalyticsConfig => ({
  providers: {
    newrelic: { includeDefaultAttributes: true, reporter: recorder(newrelic) },
    segment: { includeDefaultAttributes: false, reporter: recorder(segment) },
  },
  defaultAttributes: { deviceID: 'device' },
  sessionData: { appSessionID: 'app', engagementSessionID: 'first' },
  getUserType: () => 'registered',
  ...changes,
});

beforeEach(() => {
  newrelic = [];
  segment = [];
});
afterEach(() => {
  KsAnalyticsInstance.cleanup();
  store.dispatch(setUserAccount(undefined));
  store.dispatch(setSelectedProfile(undefined));
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('refuses everything before its initialisation, without raising anything for callers who do not wait', async () => {
  const unhandled = vi.fn();
  process.on('unhandledRejection', unhandled);
  void KsAnalyticsInstance.reportEvent('ERROR');
  void KsAnalyticsInstance.setAttributesGroup('page', {});
  await new Promise((resolve) => setImmediate(resolve));
  process.off('unhandledRejection', unhandled);
  expect(unhandled).not.toHaveBeenCalled();

  await expect(KsAnalyticsInstance.reportEvent('ERROR')).rejects.toThrow('KsAnalytics not initialized');
  expect(() => KsAnalyticsInstance.getAttributesGroup('language')).toThrow('KsAnalytics not initialized');
  expect(() => KsAnalyticsInstance.recordPlayerStateChange()).not.toThrow();
});

it('completes events by their schema and leaves out providers that miss a required attribute', async () => {
  const row = { requiredAttributes: ['category'], attributeGroups: ['page'] };
  await KsAnalyticsInstance.init(
    configure({
      schema: {
        listed: { ...row, providers: ['segment'], optionalAttributes: ['title'] },
        open: { providers: [], requiredAttributes: ['deviceID'], attributeGroups: ['page'] },
      },
    }),
  );
  await KsAnalyticsInstance.setAttributesGroup('page', { pageID: '/movie/x' });
  await KsAnalyticsInstance.reportEvent('listed', { category: 'c', title: 't', other: 1 });
  await KsAnalyticsInstance.reportEvent('listed', { title: 'without a category' });
  await KsAnalyticsInstance.reportEvent('open');
  await KsAnalyticsInstance.reportEvent('SEARCH', { searchString: 'x', totalItems: 0 });
  await KsAnalyticsInstance.reportEvent('SEARCH', { searchString: 'x' });
  await KsAnalyticsInstance.reportEvent('constructor');

  expect(segment).toEqual([['listed', { category: 'c', title: 't' }]]);
  const common = { deviceID: 'device', userType: 'registered' };
  expect(newrelic).toEqual([
    ['open', { ...common, pageID: '/movie/x' }],
    ['SEARCH', { ...common, appSessionID: 'app', engagementSessionID: 'first', searchString: 'x', totalItems: 0 }],
  ]);
});

it('holds events back until their provider is ready, and goes on without one that fails', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  let ready = () => {};
  const slow = { ...recorder(newrelic), init: () => new Promise<void>((resolve) => (ready = resolve)) };
  const broken = { ...recorder(segment), init: () => Promise.reject(new Error('no key')) };
  const providers = {
    newrelic: { includeDefaultAttributes: false, reporter: slow },
    segment: { includeDefaultAttributes: false, reporter: broken },
  };
  const schema = { both: { providers: [], requiredAttributes: [], attributeGroups: [] } };
  const start = KsAnalyticsInstance.init(configure({ providers, schema }));
  const report = KsAnalyticsInstance.reportEvent('both');
  await Promise.resolve();
  expect(newrelic).toEqual([]);
  ready();
  await Promise.all([start, report]);
  expect(newrelic).toEqual([['both', {}]]);
  expect(segment).toEqual([]);
  expect(warn).toHaveBeenCalledOnce();

  const strict = configure({ providers: { segment: providers.segment } });
  strict.options = { continueOnProviderInitFailure: false };
  await expect(KsAnalyticsInstance.init(strict)).rejects.toThrow('no key');
});

it('follows the viewer in the store, and tells no names, addresses or secrets', async () => {
  await KsAnalyticsInstance.init(configure({ adapters: { getUserCategories: (list) => `of ${list}` } }));
  store.dispatch(
    setUserAccount({ accountId: 'a1', email: 'ana@example.com', token: 'secret', subscribedCatalogue: ['TAMIL'] }),
  );
  store.dispatch(setSelectedProfile({ contactID: 'p1', firstName: 'Ana', contactType: 'Kids' }));
  await KsAnalyticsInstance.reportEvent('REMOVE_DEVICE');
  const [[, attributes]] = newrelic;
  expect(attributes).toMatchObject({ accountID: 'a1', userCategory: 'of TAMIL', profileID: 'p1', profileType: 'kids' });
  expect(JSON.stringify(newrelic)).not.toMatch(/ana|secret/i);

  KsAnalyticsInstance.cleanupUserData();
  await KsAnalyticsInstance.reportEvent('REMOVE_DEVICE');
  expect(newrelic[1][1]).not.toHaveProperty('accountID');
  expect(newrelic[1][1]).toHaveProperty('appSessionID', 'app');
});

it.each([
  ['its own fields', { containerID: 'c', containerName: 'Rail' }],
  ['identity and title', { id: 'c', title: 'Rail' }],
  ['a rail', { id: 'c', getTitle: () => 'Rail', layout: 'grid' }],
])('takes a container as %s', async (_name, container) => {
  await KsAnalyticsInstance.init(configure());
  await KsAnalyticsInstance.setAttributesGroup('container', container);
  expect(KsAnalyticsInstance.getAttributesGroup('container')).toEqual({ containerID: 'c', containerName: 'Rail' });
});

it('begins a new engagement session after half an hour without events or player changes', async () => {
  vi.useFakeTimers();
  await KsAnalyticsInstance.init(configure());
  const session = () => KsAnalyticsInstance.getAttributesGroup('session').engagementSessionID;
  vi.advanceTimersByTime(29 * 60_000);
  KsAnalyticsInstance.recordPlayerStateChange();
  vi.advanceTimersByTime(29 * 60_000);
  expect(session()).toBe('first');
  vi.advanceTimersByTime(60_000);
  const second = session();
  expect(second).not.toBe('first');

  // no timer runs while the device sleeps
  vi.setSystemTime(Date.now() + 3_600_000);
  await KsAnalyticsInstance.reportEvent('LOGIN_INITIATED');
  expect(newrelic[0][1].engagementSessionID).toBe(session());
  expect(session()).not.toBe(second);

  KsAnalyticsInstance.cleanup();
  expect(vi.getTimerCount()).toBe(0);
});
