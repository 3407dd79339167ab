import { device } from '../platform/device';
import { ScreenType } from '../types';
import type { WindowSize } from './device';
import type { Scale } from './dimensions';
import { utilsPreferenceStore } from './preferences';

/**
 * A tablet's pages fill a computer's window, too, and there nothing may grow with it without end. The measure is the
 * tablet that they were designed for. None of these rules touches a phone, an upright tablet, a television or an installed
 * application.
 */
const getTablet = (): WindowSize => utilsPreferenceStore.getState().baseDimensions[ScreenType.Medium];
const isWide = ({ width, height }: WindowSize): boolean => device.fillsWindow && device.isTablet && width > height;

/**
 * The most that forms, choices, lists of texts and lines take of the width: what an upright tablet gives them. There it
 * limits nothing, so that it can be kept while the tablet is turned.
 */
export const getColumnWidth = (scale: Scale): number | undefined =>
  device.inBrowser && device.isTablet ? scale(getTablet().width) : undefined;

/** The most that a picture takes of the height, so that what belongs to it is in sight below. */
export const getHeightLimit = (window: WindowSize, part: number): number | undefined =>
  isWide(window) ? window.height * part : undefined;

const MOST_CARDS = 5 / 3;
/** Cards side by side. They stay as large as on a tablet on its side: a wider window shows more of them. */
export const getCardsAcross = (window: WindowSize, designed: number): number => {
  if (!isWide(window) || designed < 2) return designed;
  const fitting = Math.ceil((designed * window.width) / getTablet().height);
  return Math.max(designed, Math.min(fitting, Math.floor(designed * MOST_CARDS)));
};
