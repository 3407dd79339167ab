import type { CardRecord } from '../types';

export interface CardOverlayProps {
  resource: CardRecord;
  /** Names a record of the theme's overlays. */
  cardOverlayTemplate?: string;
  containerType?: string;
  /** The decorations of the rail. */
  decorators?: readonly string[];
  isFocused?: boolean;
  /** Milliseconds. */
  progressOffset?: number;
  isFullyWatched?: boolean;
  isNowPlaying?: boolean;
  isUpNext?: boolean;
  didFinishPlayback?: boolean;
  getUpNextTitle?: () => string | undefined;
  getTitle?: () => string | undefined;
  /** Counts from 0. */
  cardIndex?: number;
  /** Width of the picture. */
  width?: number;
}
