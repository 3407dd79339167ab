/*
 * Chooses the overlay for a card and hands it all props unchanged. The card's template leads to
 * the theme's overlay record, whose overlayStyle is the key into the table of components here.
 */
import { type ComponentType, createElement } from 'react';
import { useTheme } from '../../../theme';
import { KsCardOverlay2 } from './KsCardOverlay2';
import { KsCardOverlay4 } from './KsCardOverlay4';
import { KsCardOverlay5 } from './KsCardOverlay5';
import { KsDefaultCardOverlay } from './KsDefaultCardOverlay';
import { getOverlayStyle } from './overlay-style';
import type { CardOverlayProps } from './types';

export const cardOverlayRecord: Readonly<Record<string, ComponentType<CardOverlayProps>>> = {
  cardOverlayStyle1: KsDefaultCardOverlay,
  cardOverlayStyle2: KsCardOverlay2,
  cardOverlayStyle4: KsCardOverlay4,
  cardOverlayStyle5: KsCardOverlay5,
};

/**
 * A key that is missing or has no entry, such as cardOverlayStyle3, gets the default overlay.
 * Names that objects inherit don't count as entries.
 */
export const cardOverlayStyleSelector = (key?: string | null): ComponentType<CardOverlayProps> =>
  key && Object.hasOwn(cardOverlayRecord, key) ? cardOverlayRecord[key] : KsDefaultCardOverlay;

/** Badges, icons, progress and texts over a card's picture, as the theme's overlay record asks for them. */
export function KsCardOverlay(props: CardOverlayProps) {
  const theme = useTheme();
  const { overlayStyle } = getOverlayStyle(theme, props.cardOverlayTemplate);
  return createElement(cardOverlayStyleSelector(overlayStyle), props);
}
