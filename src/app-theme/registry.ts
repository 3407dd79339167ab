import type { CustomerTheme } from '../components';
import { device } from '../platform/device';
import { DeviceType } from '../types';
import { getCurrentDeviceTypeSync } from '../utils';
import { declareFonts } from './fonts';
import { isTabletDevice } from './is-tablet-device';
import type { ThemeSet } from './theme-set';
import { themeSet as shipped } from './wexa-handset';

type SetLoader = () => Promise<{ themeSet: ThemeSet }>;
interface CustomerSets {
  /** Every television's. */
  readonly tvos: SetLoader;
  readonly handset: SetLoader;
  readonly tablet: SetLoader;
}

const DEFAULT_CUSTOMER = 'zirvo';
export const DEFAULT_LANGUAGE = 'en';

/** Adds to a set that was drawn for televisions what phones and tablets need; it comes with the first of them. */
let complete: ((theme: CustomerTheme) => CustomerTheme) | undefined;

function onEveryDevice(load: SetLoader): CustomerSets {
  const loadForScreens: SetLoader = async () => {
    const [set, looks] = await Promise.all([load(), import('./screen-looks')]);
    complete = looks.withScreenLooks;
    return set;
  };
  return { tvos: load, handset: loadForScreens, tablet: loadForScreens };
}
const loadShipped: SetLoader = async () => ({ themeSet: shipped });

const SHIPPED_EDITION = 'wexa';
const editions: Readonly<Record<string, CustomerSets>> = {
  [SHIPPED_EDITION]: { tvos: () => import('./wexa-tv'), handset: loadShipped, tablet: () => import('./wexa-tablet') },
  zirvo: onEveryDevice(() => import('./zirvo')),
  vy: onEveryDevice(() => import('./vy')),
  brel: onEveryDevice(() => import('./brel')),
};
/** The phone's look of this build's edition is there from the start; the others arrive when they are needed. */
const loaded = new Map<SetLoader, ThemeSet>([[loadShipped, shipped]]);

/** The key under which an edition is registered: case doesn't matter, and an unknown one is the default edition. */
export function getEditionKey(customerKey?: string | null): string {
  const key = (customerKey || DEFAULT_CUSTOMER).toLowerCase();
  return Object.hasOwn(editions, key) ? key : DEFAULT_CUSTOMER;
}

/** The set of this device when no class is given. */
function findSet(customerKey?: string | null, deviceType?: DeviceType): SetLoader {
  const sets = editions[getEditionKey(customerKey)];
  if (device.isTV || deviceType === DeviceType.Tv) return sets.tvos;
  const isTablet = deviceType ? deviceType === DeviceType.Tablet : isTabletDevice();
  return isTablet ? sets.tablet : sets.handset;
}

export const isThemeLoaded = (customerKey?: string | null, deviceType?: DeviceType): boolean =>
  loaded.has(findSet(customerKey, deviceType));

/**
 * Fetches an edition's theme data, for the window's device class unless another is given. To be awaited once the edition
 * is known, before anything themed is drawn.
 */
export async function loadCustomerThemes(
  customerKey?: string | null,
  deviceType: DeviceType = getCurrentDeviceTypeSync(),
): Promise<void> {
  void declareFonts(getEditionKey(customerKey));
  const load = findSet(customerKey, deviceType);
  if (!loaded.has(load)) loaded.set(load, (await load()).themeSet);
}

/** What an edition looks like on a device. Until its data are loaded, the look that ships with the build stands in. */
export const getThemeSet = (customerKey?: string | null, deviceType?: DeviceType): ThemeSet =>
  loaded.get(findSet(customerKey, deviceType)) ?? shipped;

/** The unscaled theme of a set. */
export const toTheme = ({ tokens, styles, typography }: ThemeSet, language: string): CustomerTheme => ({
  ...tokens,
  ...styles,
  typography: typography[language],
});

export const getCustomerThemes = (
  customerKey?: string | null,
  language: string = DEFAULT_LANGUAGE,
  deviceType?: DeviceType,
): CustomerTheme => toTheme(getThemeSet(customerKey, deviceType), language);

/** One for each theme, shared by every root. */
const completed = new WeakMap<CustomerTheme, CustomerTheme>();

/** An edition's theme as screens draw with it. */
export function getScreenTheme(customerKey: string, theme: CustomerTheme): CustomerTheme {
  const isShipped = getEditionKey(customerKey) === SHIPPED_EDITION || theme.colors === shipped.tokens.colors;
  if (!complete || isShipped || device.isTV) return theme;
  let whole = completed.get(theme);
  if (!whole) completed.set(theme, (whole = complete(theme)));
  return whole;
}
