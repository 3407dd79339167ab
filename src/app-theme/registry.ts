import type { CustomerTheme } from '../components';
import { device } from '../platform/device';
import { DeviceType } from '../types';
import { type EditionKey, getCurrentDeviceTypeSync, getEditionKey } from '../utils';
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

export const DEFAULT_LANGUAGE = 'en';

const loadShipped: SetLoader = async () => ({ themeSet: shipped });
const loadTablet: SetLoader = () => import('./wexa-tablet');

/** A set that was drawn for televisions; on phones and tablets it comes with what their screens need besides. */
function onEveryDevice(load: SetLoader): CustomerSets {
  const loadLike =
    (loadModel: SetLoader): SetLoader =>
    async () => {
      const [own, model, { withScreenLooks }] = await Promise.all([load(), loadModel(), import('./screen-looks')]);
      return { themeSet: withScreenLooks(own.themeSet, model.themeSet) };
    };
  return { tvos: load, handset: loadLike(loadShipped), tablet: loadLike(loadTablet) };
}

const editions: Readonly<Record<EditionKey, CustomerSets>> = {
  zirvo: onEveryDevice(() => import('./zirvo')),
  vy: onEveryDevice(() => import('./vy')),
  brel: onEveryDevice(() => import('./brel')),
  wexa: { tvos: () => import('./wexa-tv'), handset: loadShipped, tablet: loadTablet },
};
/** The phone's look of this build's edition is there from the start; the others arrive when they are needed. */
const loaded = new Map<SetLoader, ThemeSet>([[loadShipped, shipped]]);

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
