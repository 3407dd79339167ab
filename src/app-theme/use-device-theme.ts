import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { CustomerTheme } from '../components';
import { useAppSelector } from '../store';
import type { DeviceType } from '../types';
import { getCurrentDeviceTypeSync } from '../utils';
import {
  DEFAULT_LANGUAGE,
  getCustomerThemes,
  getEditionKey,
  isThemeLoaded,
  loadCustomerThemes,
  SHIPPED_EDITION,
} from './registry';

const RESIZE_SETTLE_MS = 150;
const RESIZE_THRESHOLD = 10;

/** One theme object for each edition, language and device class, shared by every root. */
const themes = new Map<string, CustomerTheme>();

function getSharedTheme(customerKey: string, language: string, deviceType: DeviceType): CustomerTheme {
  const key = [customerKey, language, deviceType].join('-');
  let theme = themes.get(key);
  if (!theme) themes.set(key, (theme = getCustomerThemes(customerKey, language, deviceType)));
  return theme;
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

/** Draws the caller again when an edition's data arrive after it was first drawn. */
function useThemeLoaded(customerKey: string): boolean {
  const [loadedKey, setLoadedKey] = useState<string>();
  const isLoaded = loadedKey === customerKey || isThemeLoaded(customerKey);
  useEffect(() => {
    if (isLoaded) return;
    let isWanted = true;
    loadCustomerThemes(customerKey).then(
      () => isWanted && setLoadedKey(customerKey),
      (error: unknown) => console.warn(`The theme of "${customerKey}" could not be loaded`, error),
    );
    return () => {
      isWanted = false;
    };
  }, [customerKey, isLoaded]);
  return isLoaded;
}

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
  // What stands in for an edition that is still on its way goes by its own key, so that it doesn't outlive the arrival.
  const shownEdition = useThemeLoaded(edition) ? edition : SHIPPED_EDITION;
  return { theme: getSharedTheme(shownEdition, appLanguage, deviceType), deviceType };
}
