/*
 * Lists the deployments of the back end and sorts those with behaviour in this application by
 * edition and stage. Entries combine their own fields with a shared group; where both set a field,
 * the later one in the literal wins, as where Tirel turns viewer tracking back on. All of it is
 * worked out once, when the module loads, so the build's values and the device must be ready by
 * then. `findDeployment` finds an earlier choice by its `name`: after a rename, a stored choice
 * falls back on the edition's production stage.
 */
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { device } from '../../platform/device';
import type { EnvironmentConfig } from '../../types';
import { type EditionKey, getApiDeviceType } from '../../utils';

// Addresses and keys come with each build, so that a build talks to the deployment that it was made for.
const appConfigEndpoint = buildValues.get(ConfigKeys.APP_CONFIG_ENDPOINT);
/**
 * With a domain there are two addresses, bare and with www; without one the list is empty rather
 * than holding a broken address.
 */
const websiteDomain = buildValues.get(ConfigKeys.WEBSITE_DOMAIN);
const webUrls = websiteDomain ? [`https://${websiteDomain}`, `https://www.${websiteDomain}`] : [];
/**
 * A build without the token gets an empty key instead of undefined, so the field stays a text.
 */
const reportingAs = (eventType: string) => ({
  appkey: buildValues.getSecure(ConfigKeys.NEW_RELIC_APP_TOKEN) ?? '',
  eventType,
});
const notReporting = { appkey: '', eventType: '' };

/**
 * The iOS value comes second. VY staging on an Android television thus gets 'androidtv', and on
 * iOS 'iosmobile', whether the device is a television or not.
 */
const bySystem = (other: string, ios: string) => (device.system === 'ios' ? ios : other);
const deviceParam = getApiDeviceType();

/**
 * Has no `clientParam`: of the two entries, only production adds one.
 */
const zirvo = {
  deviceParam,
  trackViewersCount: false,
  appConfigEndpoint,
  newRelicKeys: reportingAs('Zirvo'),
};
/**
 * Leaves out `deviceParam`, which the two entries set themselves.
 */
const vy = { trackViewersCount: true, appConfigEndpoint, newRelicKeys: reportingAs('Solix') };
const brel = {
  clientParam: bySystem('brel-breldtc-android', 'brel-breldtc-ios'),
  deviceParam,
  regParam: 'us',
  trackViewersCount: true,
  appConfigEndpoint,
  newRelicKeys: notReporting,
};
/**
 * Holds no `webUrls`, so that each stage brings its own: the development stage has an empty list.
 */
const wexa = {
  clientParam: bySystem('wexa-wexa-androidmobile', 'wexa-wexa-iosmobile'),
  deviceParam,
  supportedLanguages: ['en'],
  trackViewersCount: true,
  appConfigEndpoint,
  newRelicKeys: reportingAs('WEXA'),
};
/** Deployments of editions that this application has no behaviour for. */
const foreign = { trackViewersCount: false, newRelicKeys: notReporting };

/** Every deployment of the back end. */
export const environments = {
  CadmorStaging: { name: 'Cadmor - Staging', ...foreign },
  CadmorProduction: { name: 'Cadmor - Production', ...foreign },
  ZirvoStaging: { name: 'Zirvo - Staging', ...zirvo },
  ZirvoProduction: {
    name: 'Zirvo - Production',
    clientParam: bySystem('android-ui-app', 'ios-ui-app'),
    ...zirvo,
  },
  HNProduction: { name: 'HN - Production', deviceID: '5f0c6a0e-8f43-4d0e-9c55-1f4f3a1f7b62', ...foreign },
  NOXAStaging: { name: 'NOXA - Staging', clientParam: 'reg=ph', ...foreign },
  NOXAProduction: { name: 'NOXA - Production', clientParam: 'reg=ph', ...foreign },
  GCPStaging: { name: 'GCP - Staging', trackViewersCount: false },
  GCPProduction: { name: 'GCP - Production', ...foreign },
  Dorn9Staging: { name: 'Dorn9 - Staging', ...foreign },
  Dorn9Production: { name: 'Dorn9 - Production', ...foreign },
  VantorStaging: { name: 'Vantor - Staging', clientParam: 'reg=us', ...foreign },
  SivraStaging: { name: 'Sivra - Staging', clientParam: 'reg=in', ...foreign },
  SivraProduction: { name: 'Sivra - Production', clientParam: 'reg=in', ...foreign },
  TirelStaging: { name: 'Tirel - Staging', clientParam: 'reg=id', ...foreign, trackViewersCount: true },
  TirelProduction: { name: 'Tirel - Production', clientParam: 'reg=id', ...foreign, trackViewersCount: true },
  MorvaStaging: {
    name: 'Morva - Staging',
    clientParam: 'reg=my',
    appConfigEndpoint,
    ...foreign,
    trackViewersCount: true,
  },
  MorvaProduction: {
    name: 'Morva - Production',
    clientParam: 'reg=my',
    appConfigEndpoint,
    ...foreign,
    trackViewersCount: true,
  },
  VYStaging: {
    name: 'VY - Staging',
    clientParam: bySystem('vy-solix-android', 'vy-solix-ios'),
    deviceParam: bySystem(device.isTV ? 'androidtv' : 'androidmobile', 'iosmobile'),
    ...vy,
  },
  VYProduction: {
    name: 'VY - Production',
    clientParam: bySystem('vy-solix-androidmobile', 'vy-solix-iosmobile'),
    deviceParam: 'iosmobile',
    regParam: 'my',
    ...vy,
  },
  BrelProduction: { name: 'Brel - Production', ...brel },
  BrelStaging: { name: 'Brel - Staging', ...brel },
  WEXADev: { name: 'WEXA - VANTEL Development', regParam: 'nz', webUrls: [], ...wexa },
  WEXAStaging: { name: 'WEXA - VANTEL Staging', webUrls, ...wexa },
  WEXAProduction: { name: 'WEXA - VANTEL Production', webUrls, ...wexa },
} as const satisfies Record<string, EnvironmentConfig>;

/**
 * Only WEXA has a 'dev' stage; the mapping's type lets an edition leave stages out.
 * `findFirstDeployment` and the fallback of `findDeployment` rely on 'prod' being there.
 */
export type Stage = 'prod' | 'stg' | 'dev';

/** The deployments of each edition, by its key. */
export const envsMapping = {
  zirvo: { prod: environments.ZirvoProduction, stg: environments.ZirvoStaging },
  vy: { prod: environments.VYProduction, stg: environments.VYStaging },
  brel: { prod: environments.BrelProduction, stg: environments.BrelStaging },
  wexa: { prod: environments.WEXAProduction, stg: environments.WEXAStaging, dev: environments.WEXADev },
} satisfies Record<EditionKey, Partial<Record<Stage, EnvironmentConfig>>>;
