/*
 * Tests how a device's version is measured against a rule, and which system message a start gets.
 * The message tests run the real hook against the shared store, while a fake service answers from
 * the `messages` variable, or with status 500 when it is undefined. The store outlives a test and
 * remembers what was shown, so its state is set up anew before each one.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeService } from '../../../test/fake-service';
import { APISDKInstance } from '../../api';
import {
  resetGeoLocation,
  resetSystemMessagesState,
  setGeoLocation,
  setHnAuthToken,
  setOvatToken,
  store,
  updateAppConfig,
} from '../../store';
import { SystemMessageStage } from '../../types';
// The controller adds the API client's request slices to the store.
import '../app/app-controller';
import { compareVersions, useSystemMessages } from './system-messages';

const version = (major: number, minor: number, build?: number) => ({
  majorVersion: major,
  minorVersion: minor,
  revisionVersion: 0,
  buildNumber: build,
});

describe('compareVersions', () => {
  // In the first row both majors are 5, so the minors decide: 1 - 0 is 1, which `>=` accepts. In
  // the fourth, build 0 differs from a missing one, so the majors are compared and 13 - 14 gives
  // -1.
  it.each([
    ['the first part that differs decides', version(5, 1, 12), version(5, 0, 0), '>=', true],
    ['the same build is the same version', version(4, 0, 12), version(5, 1, 12), '=', true],
    ['also when neither has a build', version(13, 5, 0), version(14, 0, 0), '<', false],
    ['a rule without a build has no build in common', version(13, 5, 0), version(14, 0), '<', true],
    ['an unknown relation never holds', version(1, 0, 1), version(1, 0, 1), '~', false],
    ['nor does one that every object has', version(1, 0, 1), version(1, 0, 1), 'toString', false],
  ])('%s', (_rule, device, rule, operator, holds) => {
    expect(compareVersions(device as Required<typeof device> & { buildNumber: number }, rule, operator)).toBe(holds);
  });
});

describe('the message of a start', () => {
  let messages: object[] | undefined;
  const message = (id: string, more = {}) => ({ id, lon: [{ lang: 'en', n: id }], ...more });
  const { fetchSystemMessages } = renderHook(() => useSystemMessages(SystemMessageStage.Launch)).result.current;
  const fetchId = async () => (await fetchSystemMessages()).systemMessage?.id;
  const isShown = () => store.getState().systemMessages.showSystemMessage;

  beforeEach(() => {
    store.dispatch(resetSystemMessagesState());
    store.dispatch(setGeoLocation({ group: 'nz' }));
    store.dispatch(updateAppConfig({ configs: { xClientId: 'client' } }));
    store.dispatch(setHnAuthToken({ hnAuthToken: 'platform', expiresIn: 3_600_000 }));
    store.dispatch(setOvatToken({ ovatToken: 'viewer', ovatExpiresIn: 3_600_000 }));
    APISDKInstance.initializeEndpoints({ dataStoreEndpoint: 'https://cp' });
    // The list is looked up when a request comes in, so a test can change it between two starts.
    fakeService(() => (messages ? { body: { header: { code: 0 }, data: messages } } : { status: 500 }));
  });
  afterEach(() => {
    vi.unstubAllGlobals();
    store.dispatch(resetGeoLocation());
  });

  it('shows once when it can be dismissed, and again after another one', async () => {
    messages = [message('a')];
    expect([await fetchId(), await fetchId(), isShown()]).toEqual(['a', undefined, false]);
    messages = [message('b')];
    expect(await fetchId()).toBe('b');
    // An empty list also wipes the memory of `b`, which is why `b` can be shown a second time
    // below.
    messages = [];
    await fetchId();
    messages = [message('b')];
    expect(await fetchId()).toBe('b');
  });

  it('shows every time when it must be heeded', async () => {
    messages = [message('a', { ty: 'blocking' })];
    expect([await fetchId(), await fetchId(), isShown()]).toEqual(['a', 'a', true]);
  });

  it('is the first one that holds now and here', async () => {
    // The first match wins, so any of the five entries before `this` would be returned if its
    // condition were let through.
    messages = [
      message('later', { ntf_st_dt: '2999-01-01T00:00:00Z' }),
      message('over', { ntf_ed_dt: '2000-01-01T00:00:00Z' }),
      message('versions that nobody knows', { app_ver: [{ oper: '>' }] }),
      message('no versions', { os_ver: [null, { oper: '>=', ver: {} }] }),
      message('old versions', { app_ver: [{ oper: '<', ver: { mjr: 0, bld: 99 } }] }),
      message('this'),
    ];
    expect(await fetchId()).toBe('this');
  });

  it('does not come back when the service fails at the next start', async () => {
    // A blocking message leaves the flag on, so only the clearing ahead of the next request can
    // turn it off. The count stays 1 because a failure neither resets nor raises it.
    messages = [message('a', { ty: 'blocking' })];
    await fetchId();
    messages = undefined;
    expect(await fetchSystemMessages()).toEqual({ failureReason: 'NOTIFICATION_FETCH_FAILED' });
    expect(isShown()).toBe(false);
    expect(store.getState().systemMessages.viewedTimes).toBe(1);
  });

  it('keeps no start waiting while its service hangs', async () => {
    // The fake clock has to be in place before the call sets its time limit. The answer is awaited
    // only after the clock has moved; awaiting it at once would never end.
    vi.useFakeTimers();
    vi.stubGlobal('fetch', () => new Promise(() => undefined));
    const answer = fetchSystemMessages();
    await vi.advanceTimersByTimeAsync(5000);
    expect(await answer).toEqual({ failureReason: 'NOTIFICATION_FETCH_FAILED' });
    vi.useRealTimers();
  });

  it('is not asked for without a place', async () => {
    store.dispatch(resetGeoLocation());
    expect(await fetchSystemMessages()).toEqual({ failureReason: 'POLICY_ERROR' });
  });
});
