/*
 * Checks how service values become API and player settings, and that the start-up report goes out
 * at most once per launch. The settings are built by the real functions with real
 * EnvironmentUtils; for the report, the analytics session is replaced by a fake whose start
 * function records the times it gets.
 */
import { AppState } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { offerModule } from '../../../test/native';
import { ApplicationAnalyticsSession } from '../../analytics';
import { EnvironmentUtils } from '../environments/environment-utils';
import { getApiConfig } from './api-config';
import { AppStartAnalyticsManager } from './app-start-analytics';
import { getPlayerConfig } from './player-config';

const UmsURL = 'https://ums';

// Each row holds the service's values, the settings expected from them and a property that must be
// missing. The blank key in the second row must give way to user and token; in the third, 'a' wins
// because personalisationURL is asked before personalizationURL.
it.each([
  [{ umsApiKey: ' key ', umsApiUser: 'user' }, { umsApiKey: 'key' }, 'umsApiUser'],
  [{ umsApiKey: '  ', umsApiUser: 'user', umsApiToken: 't' }, { umsApiUser: 'user', umsApiToken: 't' }, 'umsApiKey'],
  [{ personalisationURL: 'a', personalizationURL: 'b' }, { personalizationEndpoint: 'a' }, 'umsApiKey'],
  [{ personalizationURL: 'b', vodMetaDataURL: 'v' }, { personalizationEndpoint: 'b', epgEndpoint: 'v' }, 'umsApiKey'],
])('finds the services of %j', (appConfig, expected, absent) => {
  const config = getApiConfig({ appConfig: { UmsURL, ...appConfig } }, new EnvironmentUtils('wexa'));
  expect(config).toMatchObject(expected);
  // toMatchObject ignores surplus properties, so the missing one needs its own check.
  expect(config).not.toHaveProperty(absent);
});

// Markers default to true when the service is silent, and an explicit false must survive that
// default. The episode bookmark follows the edition, not the service.
it.each([
  ['wexa', {}, { addInterstitialMarkers: true, enableEpisodeBookmark: true }],
  ['zirvo', { addInterstitialMarkers: false }, { addInterstitialMarkers: false, enableEpisodeBookmark: false }],
])('configures the player of %s', (customerKey, appConfig, expected) => {
  const config = getPlayerConfig({ appConfig }, { customerKey }, new EnvironmentUtils(customerKey), 'zoom');
  expect(config).toMatchObject(expected);
});

let start: ReturnType<typeof vi.fn>;
beforeEach(() => {
  start = vi.fn();
  vi.spyOn(ApplicationAnalyticsSession, 'getInstance').mockReturnValue({ start } as never);
  offerModule('StartupTimeModule', {});
});
afterEach(() => vi.restoreAllMocks());

it('reports a start once, however many screens ask for it', async () => {
  const manager = new AppStartAnalyticsManager();
  manager.setStartupTimeModule({ markFirstScreenRender: async () => '1200', getTimeToSplashMs: async () => 300 });
  // The first call raises isReporting before its first await, so the second, made in the same
  // turn, is refused. The text '1200' must arrive as a number.
  expect(await Promise.all([manager.reportAppStart(), manager.reportAppStart()])).toEqual([true, false]);
  expect(await manager.reportAppStart()).toBe(false);
  expect(start.mock.calls).toEqual([[1200, 300]]);
});

it('tries again after a failed report, and never reports a start in the background', async () => {
  const manager = new AppStartAnalyticsManager();
  manager.setStartupTimeModule({ markFirstScreenRender: () => Promise.reject(new Error()) });
  start.mockRejectedValueOnce(new Error());
  // Both times fall back to 0, as one module method rejects and the other is absent. The first
  // report fails in start, which leaves hasReported false and lets the second through.
  expect([await manager.reportAppStart(), await manager.reportAppStart()]).toEqual([false, true]);
  expect(start).toHaveBeenLastCalledWith(0, 0);

  manager.reset();
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  expect(await manager.reportAppStart()).toBe(false);
  state.mockRestore();
  // The application is active again, yet the background start has already been marked as reported.
  expect(await manager.reportAppStart()).toBe(false);
});
