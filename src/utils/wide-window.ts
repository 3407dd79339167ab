import { device } from '../platform/device';
import { ScreenType } from '../types';
import type { Scale } from './dimensions';
import { utilsPreferenceStore } from './preferences';

/**
 * A tablet's pages fill a computer's window, too, and there nothing may grow with it without end. The measure is the
 * tablet that they were designed for. None of these rules touches a phone, an upright tablet, a television or an installed
 * application.
 */
const holds = (): boolean => device.inBrowser && device.isTablet;
const getTablet = () => utilsPreferenceStore.getState().baseDimensions[ScreenType.Medium];

/**
 * The most that forms, choices, lists of texts and lines take of the width: what an upright tablet gives them. There it
 * limits nothing, so that it can be kept while the tablet is turned.
 */
export const getColumnWidth = (scale: Scale): number | undefined => (holds() ? scale(getTablet().width) : undefined);

/** The most that pictures take of the height, so that what belongs to them is in sight below. */
const HIGHEST = { banner: 0.4, title: 0.6, sheet: 0.3 };
export const getHeightLimit = (windowHeight: number, picture: keyof typeof HIGHEST): number | undefined =>
  holds() ? windowHeight * HIGHEST[picture] : undefined;

/** A little larger than on a tablet looks the same. */
const CARD_GROWTH = 1.1;
/** Of the cards that a tablet shows. */
const MOST_FURTHER_CARDS = 2 / 3;
/** Cards side by side. They stay as large as on a tablet on its side: a wider window shows further ones. */
export const getCardsAcross = (width: number, designed: number): number => {
  if (!holds() || designed < 2) return designed;
  const further = Math.ceil(designed * (width / (getTablet().height * CARD_GROWTH) - 1));
  return designed + Math.max(0, Math.min(further, Math.floor(designed * MOST_FURTHER_CARDS)));
};
