import { useMemo } from 'react';
import { PixelRatio } from 'react-native';
import { device } from '../platform/device';
import { DeviceType, ScreenType } from '../types';
import type { WindowSize } from './device';
import { useDimensionsStore } from './dimensions-store';
import { utilsPreferenceStore } from './preferences';

/** How far a size follows the window on televisions, where sizes are already large. */
const TELEVISION_SCALE_FACTOR = 0.4;

const SCREEN_TYPES: Record<DeviceType, ScreenType> = {
  [DeviceType.Handset]: ScreenType.Small,
  [DeviceType.Tablet]: ScreenType.Medium,
  [DeviceType.Tv]: ScreenType.Large,
  [DeviceType.Unknown]: ScreenType.ExtraLarge,
};
/** A television's window may look like a tablet's. */
const getScreenType = (deviceType: DeviceType): ScreenType =>
  device.isTV ? ScreenType.Large : (SCREEN_TYPES[deviceType] ?? ScreenType.ExtraLarge);

export const getHandsetScaleFactor = (width: number, height: number, baseWidth = 360, maxScaleFactor = 1.4): number =>
  Math.min(Math.min(width, height) / baseWidth, maxScaleFactor);

/**
 * Sizes follow the shorter side of what can be turned, so that turning changes none of them. A window that an application
 * fills may be low, and becomes smaller when its page is enlarged: there sizes stay as designed, and grow with the page.
 */
const getLeadingSide = ({ width, height }: WindowSize, designedWidth: number): number => {
  if (device.isTV) return width;
  const isUprightPhone = !device.isTablet && height >= width;
  return !isUprightPhone && device.fillsWindow ? Math.min(width, designedWidth) : Math.min(width, height);
};

export type Scale = (size: number, factor?: number) => number;
export type SelectDeviceType = <T>(
  values: Partial<Record<ScreenType, T | null>> | null | undefined,
  fallback: T,
) => NonNullable<T> | T;

export interface ScreenDimensions {
  screenType: ScreenType;
  /** A size of the design, for this screen. */
  scale: Scale;
  /** The value for this screen class, else the fallback. */
  selectDeviceType: SelectDeviceType;
}

const dimensionsOf = (
  leadingSide: number,
  screenType: ScreenType,
  baseWidth: number,
  maxScaleFactor: number,
): ScreenDimensions => {
  const handsetFactor = getHandsetScaleFactor(leadingSide, leadingSide, baseWidth, maxScaleFactor);
  const scaleForTelevision: Scale = (size, factor = TELEVISION_SCALE_FACTOR) =>
    size + ((leadingSide / baseWidth) * size - size) * factor;
  const scaleForHand: Scale = (size, factor = handsetFactor) =>
    Math.round(PixelRatio.roundToNearestPixel(size * factor));
  return {
    screenType,
    scale: device.isTV ? scaleForTelevision : scaleForHand,
    selectDeviceType: (values, fallback) => values?.[screenType] ?? fallback,
  };
};

export const useDimensions = (): ScreenDimensions => {
  const screenType = useDimensionsStore((state) => getScreenType(state.deviceType));
  const baseWidth = utilsPreferenceStore((state) => state.baseDimensions[screenType].width);
  // the store leaves out changes too small to draw everything again for
  const leadingSide = useDimensionsStore((state) => getLeadingSide(state.dimensions, baseWidth));
  const maxScaleFactor = utilsPreferenceStore((state) => state.maxScaleFactor);
  return useMemo(
    () => dimensionsOf(leadingSide, screenType, baseWidth, maxScaleFactor),
    [leadingSide, screenType, baseWidth, maxScaleFactor],
  );
};

/** The same as `useDimensions`, as of now, for code outside components. */
export const getScreenDimensions = (): ScreenDimensions => {
  const { dimensions, deviceType } = useDimensionsStore.getState();
  const { baseDimensions, maxScaleFactor } = utilsPreferenceStore.getState();
  const screenType = getScreenType(deviceType);
  const baseWidth = baseDimensions[screenType].width;
  return dimensionsOf(getLeadingSide(dimensions, baseWidth), screenType, baseWidth, maxScaleFactor);
};
