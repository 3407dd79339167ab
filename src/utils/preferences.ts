/*
 * Keeps the settings for image addresses and screen scaling in one zustand store, which
 * `utilsConfigure` updates. Image addresses stay undefined until an endpoint is set.
 */
import { create } from 'zustand';
import { ScreenType, type SupportedScreenOrientation } from '../types';
import type { WindowSize } from './device';
import { removeUndefinedAndEmpty } from './values';

export type BaseDimensions = Record<ScreenType, WindowSize>;

export interface UtilsPreferences {
  /** Base address of the image-resizing service. */
  imageResizerEndpoint: string;
  /**
   * Encoded as a single path segment, so a slash inside it would become %2F.
   */
  imagePath: string;
  /** The window that each screen class was designed for. */
  baseDimensions: BaseDimensions;
  maxScaleFactor: number;
  supportedOrientations?: SupportedScreenOrientation;
}

/**
 * Updates merge only at the top level: a given `baseDimensions` replaces the whole table, so it
 * needs all screen classes.
 */
export const utilsPreferenceStore = create<UtilsPreferences>(() => ({
  imageResizerEndpoint: '',
  imagePath: '',
  baseDimensions: {
    [ScreenType.Small]: { width: 360, height: 640 },
    [ScreenType.Medium]: { width: 768, height: 1024 },
    [ScreenType.Large]: { width: 1920, height: 1080 },
    [ScreenType.ExtraLarge]: { width: 1200, height: 1600 },
  },
  maxScaleFactor: 1.4,
}));

/** What isn't given keeps its value. */
export const utilsConfigure = (preferences: Partial<UtilsPreferences>): void =>
  utilsPreferenceStore.setState(removeUndefinedAndEmpty(preferences));
