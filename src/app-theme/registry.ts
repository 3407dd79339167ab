import type { CustomerTheme } from '../components';
import { device } from '../platform/device';
import { DeviceType } from '../types';
import { declareFonts } from './fonts';
import { isTabletDevice } from './is-tablet-device';
import type { ThemeSet } from './theme-set';
import { themeSet as handset } from './wexa-handset';
import { themeSet as tablet } from './wexa-tablet';
import { themeSet as television } from './wexa-tv';

interface CustomerSets {
  /** Every television's. */
  readonly tvos: ThemeSet;
  readonly handset: ThemeSet;
  /** The handset's when absent. */
  readonly tablet?: ThemeSet;
}
export type ThemeDeviceKey = keyof CustomerSets;

const DEFAULT_CUSTOMER = 'zirvo';
export const DEFAULT_LANGUAGE = 'en';

const onEveryDevice = ({ themeSet }: { themeSet: ThemeSet }): CustomerSets => ({ tvos: themeSet, handset: themeSet });

/** This build's edition is there from the start; the others arrive when they are needed. */
const shipped: CustomerSets = { tvos: television, handset, tablet };
const loaders: Readonly<Record<string, () => Promise<CustomerSets>>> = {
  zirvo: () => import('./zirvo').then(onEveryDevice),
  vy: () => import('./vy').then(onEveryDevice),
  brel: () => import('./brel').then(onEveryDevice),
};
export const SHIPPED_EDITION = 'wexa';
const loaded = new Map<string, CustomerSets>([[SHIPPED_EDITION, shipped]]);

/** The key under which an edition is registered: case doesn't matter, and an unknown one is the default edition. */
export function getEditionKey(customerKey?: string | null): string {
  const key = (customerKey || DEFAULT_CUSTOMER).toLowerCase();
  return loaded.has(key) || Object.hasOwn(loaders, key) ? key : DEFAULT_CUSTOMER;
}

export const isThemeLoaded = (customerKey?: string | null): boolean => loaded.has(getEditionKey(customerKey));

/** Fetches an edition's theme data. To be awaited once the edition is known, before anything themed is drawn. */
export async function loadCustomerThemes(customerKey?: string | null): Promise<void> {
  const key = getEditionKey(customerKey);
  void declareFonts(key);
  if (!loaded.has(key)) loaded.set(key, await loaders[key]());
}

function getDeviceSet(sets: CustomerSets, deviceType?: DeviceType): ThemeSet {
  if (device.isTV) return sets.tvos;
  const isTablet = deviceType ? deviceType === DeviceType.Tablet : isTabletDevice();
  return (isTablet && sets.tablet) || sets.handset;
}

/** The unscaled theme of an edition. Until its data are loaded, the edition that ships with the build stands in. */
export function getCustomerThemes(
  customerKey?: string | null,
  language: string = DEFAULT_LANGUAGE,
  deviceType?: DeviceType,
): CustomerTheme {
  const sets = loaded.get(getEditionKey(customerKey)) ?? shipped;
  const { tokens, styles, typography } = getDeviceSet(sets, deviceType);
  return { ...tokens, ...styles, typography: typography[language] };
}
