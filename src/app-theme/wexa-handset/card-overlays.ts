/*
 * Holds the overlay records of cards, which refer to them by key through `cardOverlayTemplate`.
 * Six records share `cardOverlayStyle1` and differ in the tags, progress bar, decorator flag or
 * title that they add. Tag and progress bar keys lead on to records among the atoms, so a key has
 * to exist there too.
 */
import type { CardOverlayStyle } from '../../components';
import type { Names } from './tokens';

/**
 * `defaultCardOverlayTemplate` and `cardOverlayTemplate1` hold the same values under two keys, so
 * a change meant for both has to be made twice. `heroCardOverlayTemplate` has text styles alone
 * and names no `overlayStyle`. Text fields differ by place: `titleMetaData` takes `textColor`,
 * `typography` and `noOfLines`, the hero styles `textColorToken`, `typographyToken` and
 * `numberOfLines`.
 */
export const cardOverlay = {
  defaultCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    tagStyleKey: 'defaultBottomTag',
    runtimeTagStyleKey: 'runtimeTag',
    useDecorator: true,
  },
  cardOverlayTemplate1: {
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'runtimeTag',
    tagStyleKey: 'defaultBottomTag',
    useDecorator: true,
  },
  cardOverlayDecoratorTemplate1: {
    overlayStyle: 'cardOverlayStyle1',
    tagStyleKey: 'defaultBottomTag',
    runtimeTagStyleKey: 'runtimeTag',
    progressBarStyleKey: 'vodProgressBarStyle',
    useDecorator: true,
  },
  titleCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    tagStyleKey: 'defaultBottomTag',
    titleMetaData: {
      position: 'absolute',
      center: true,
      padding: ['xxs', 'sm', 'xxs', 'sm'],
      titleStyle: { noOfLines: 2, textColor: 'text2', typography: 'headline.small' },
    },
  },
  numberCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle2',
    tagStyleKey: 'defaultBottomTag',
    numberIcon: {
      iconWidth: 'numberIconWidth',
      iconWidthLarge: 'numberIconWidthLarge',
      iconHeight: 'numberIconHeight',
      position: 'absolute',
      xPosition: 'left',
      yPosition: 'bottom',
      xOffset: 'numberCardXOffset',
      xOffsetLarge: 'numberCardXOffsetLarge',
      yOffset: 'numberCardYOffset',
      padding: ['xxxxs', 'zero', 'zero', 'md'],
      margin: ['zero', 'sm', 'xxxxs', 'zero'],
    },
  },
  episodeCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'detailsRuntimeTag',
    progressBarStyleKey: 'vodProgressBarStyleDetails',
  },
  playerEpisodeCardOverlayTemplate: { overlayStyle: 'cardOverlayStyle1', runtimeTagStyleKey: 'runtimeTag' },
  liveCardOverlayTemplate: { overlayStyle: 'cardOverlayStyle4', progressBarStyleKey: 'vodProgressBarStyleDetails' },
  heroCardOverlayTemplate: {
    bigTitleTextStyle: {
      textColorToken: 'text1',
      typographyToken: 'display.medium',
      textSizeToken: 'xxxxl',
      lineHeight: 36.5,
      numberOfLines: 2,
    },
    smallTitleTextStyle: {
      textColorToken: 'text1',
      typographyToken: 'display.small',
      numberOfLines: 3,
      lineHeight: 29,
    },
  },
} as const satisfies Record<string, CardOverlayStyle<Names>>;
