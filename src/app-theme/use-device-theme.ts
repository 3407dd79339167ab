import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { CustomerTheme } from '../components';
import { useAppSelector, useLoad } from '../store';
import type { DeviceType } from '../types';
import { type EditionKey, getCurrentDeviceTypeSync, getEditionKey } from '../utils';
import { DEFAULT_LANGUAGE, getThemeSet, isThemeLoaded, loadCustomerThemes, toTheme } from './registry';
import type { ThemeSet } from './theme-set';

const RESIZE_SETTLE_MS = 150;
const RESIZE_THRESHOLD = 10;

/** One theme object for each set and language, shared by every root. */
const themes = new Map<ThemeSet, Record<string, CustomerTheme>>();

function getSharedTheme(set: ThemeSet, language: string): CustomerTheme {
  const ofSet = themes.get(set) ?? {};
  themes.set(set, ofSet);
  return (ofSet[language] ??= toTheme(set, language));
}

/** The device class of the window, judged anew once a resize has settled. */
function useWindowDeviceType(onDeviceTypeChange?: (deviceType: DeviceType) => void): DeviceType {
  const [deviceType, setDeviceType] = useState(() => getCurrentDeviceTypeSync());
  const initial = useRef({ deviceType, onDeviceTypeChange });

  useEffect(() => {
    let { deviceType: held } = initial.current;
    let applied: { width: number; height: number } | undefined;
    let pending: ReturnType<typeof setTimeout> | undefined;

    const follow = (window: { width: number; height: number }) => {
      clearTimeout(pending);
      const isSmallChange =
        applied &&
        Math.abs(window.width - applied.width) < RESIZE_THRESHOLD &&
        Math.abs(window.height - applied.height) < RESIZE_THRESHOLD;
      if (isSmallChange) return;
      pending = setTimeout(() => {
        const current = getCurrentDeviceTypeSync(window);
        if (current !== held) initial.current.onDeviceTypeChange?.(current);
        held = current;
        applied = window;
        setDeviceType(current);
      }, RESIZE_SETTLE_MS);
    };

    const subscription = Dimensions.addEventListener('change', ({ window }) => follow(window));
    follow(Dimensions.get('window'));
    return () => {
      clearTimeout(pending);
      subscription.remove();
    };
  }, []);
  return deviceType;
}

interface Look {
  edition: EditionKey;
  deviceType: DeviceType;
}
const fetchSet = async ({ edition, deviceType }: Look): Promise<true> => {
  await loadCustomerThemes(edition, deviceType);
  return true;
};

/** The unscaled theme for a root's `KsThemeProvider`. What isn't given comes from the central store. */
export function useDeviceTheme(
  customerKey?: string,
  language?: string,
  onDeviceTypeChange?: (deviceType: DeviceType) => void,
): { theme: CustomerTheme; deviceType: DeviceType } {
  const storedCustomerKey = useAppSelector((state) => state.environment.customerKey);
  // The language joins the store with the texts, which a root of its own may not have.
  const storedLanguage = useAppSelector((state): string | undefined => state.localization?.appLanguage);
  const edition = getEditionKey(customerKey || storedCustomerKey);
  const appLanguage = language || storedLanguage || DEFAULT_LANGUAGE;
  const deviceType = useWindowDeviceType(onDeviceTypeChange);
  // The caller is drawn again when the data arrive: another edition's, or another set after the window has changed.
  useLoad(fetchSet, isThemeLoaded(edition, deviceType) ? undefined : { edition, deviceType });
  return { theme: getSharedTheme(getThemeSet(edition, deviceType), appLanguage), deviceType };
}
