/*
 * Describes what lies on top of a card's picture: a play icon, a progress bar, a play state tag or
 * an up-next line. The card templates choose an overlay by key, and the overlay in turn names its
 * styles from atoms.ts.
 */
import type { CardOverlayStyle } from '../../components';
import type { Names } from './tokens';

/**
 * enablePlayIcon lists content types, so a new type gets no icon here until it is added. An icon
 * size may be a number or a token: 28 and 'ml' agree because iconSizes sets ml to 28, and they
 * part if that token changes.
 */
export const cardOverlay = {
  overlayTemplate1: {
    enablePlayIcon: ['webseries', 'webepisode'],
    playIcon: {
      size: 28,
      iconName: 'ic_play',
      position: 'absolute',
      padding: ['xs', 'sm'],
      margin: ['sm'],
      yPosition: 'bottom',
      xPosition: 'right',
    },
    progressBarStyleKey: 'progressBarStyle2',
  },
  cardOverlayTemplate2: { overlayStyle: 'cardOverlayStyle1', playStateTagStyleKey: 'playStateTag' },
  cardOverlayTemplate3: {
    overlayStyle: 'cardOverlayStyle1',
    enablePlayIcon: ['webepisode', 'tvepisode', 'movie'],
    playIcon: {
      size: 'ml',
      iconName: 'ic_play',
      position: 'absolute',
      padding: ['xs', 'sm'],
      margin: ['sm'],
      yPosition: 'bottom',
      xPosition: 'right',
    },
  },
  cardOverlayTemplate4: {
    overlayStyle: 'cardOverlayStyle1',
    upNextMeta: {
      type: 'overlay',
      position: 'absolute',
      yPosition: 'bottom',
      xPosition: 'left',
      padding: ['xxs', 'sm', 'xxs', 'sm'],
      backgroundColor: 'black20',
      titleStyle: { enableTitle: true, noOfLines: 1, textColor: 'onSecondary', typography: 'body.xSmall' },
    },
  },
} as const satisfies Record<string, CardOverlayStyle<Names>>;
