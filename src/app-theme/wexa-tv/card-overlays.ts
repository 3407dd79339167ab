/*
 * Defines what the TV draws over its cards: icons, tags, progress bars, gradients and titles.
 * Three icon constants are built first and then placed into the templates that need them, while
 * other parts are named by style key. Unlike the tablet overlays, this record stands alone and
 * takes nothing from the handset. Each icon is checked against IconStyle and the finished record
 * against CardOverlayStyle, so an error in an icon is reported where the icon is declared.
 */
import type { CardOverlayStyle, IconStyle } from '../../components';
import type { Names } from './tokens';

/** Centred, only on the focused card. */
const playingIcon = {
  size: 'playIcon',
  iconName: 'playing',
  position: 'absolute',
  center: true,
  padding: ['xs', 'sm'],
  margin: ['sm'],
  backgroundColor: 'transparent',
  containerBackgroundColor: 'black60',
  borderRadius: ['full', 'full', 'full', 'full'],
  showOnFocusStatus: 'focused',
} as const satisfies IconStyle<Names>;

/**
 * Size and name follow the spread so that they override the playing icon's values; a later change
 * to playingIcon's padding, position or colours applies here too.
 */
const replayIcon = { ...playingIcon, size: 'replayIcon', iconName: 'replay' } as const satisfies IconStyle<Names>;

/**
 * Sits at the bottom of the card instead of the centre. Its size is the plain number 32, not a
 * token, so token changes leave it alone.
 */
const smallPlayIcon = {
  size: 32,
  iconName: 'ic_play',
  position: 'absolute',
  yPosition: 'bottom',
  padding: ['xxs', 'xxs'],
  margin: ['space14', 'xxs'],
  backgroundColor: 'primary',
  containerBackgroundColor: 'black60',
  borderRadius: ['full', 'full', 'full', 'full'],
  showOnFocusStatus: 'focused',
} as const satisfies IconStyle<Names>;

/**
 * Templates share the icon objects by reference, so changing playingIcon at run time would show in
 * three of them; as const guards against this in types alone. The style keys are strings that must
 * match entries defined elsewhere, such as runtimeTag. cardOverlayTemplate4 limits its gradient to
 * a width fraction of 0.833, or about 500 on a 600-wide card. cardOverlayTemplate5 and
 * playListOverlayTemplateBasic hold equal values but are separate objects, so an edit to one
 * leaves the other as it was.
 */
export const cardOverlay = {
  defaultCardOverlayTemplate: { overlayStyle: 'cardOverlayStyle1', tagStyleKey: 'defaultBottomTag' },
  cardOverlayTemplate1: { overlayStyle: 'cardOverlayStyle1', runtimeTagStyleKey: 'runtimeTag' },
  cardOverlayDecoratorTemplate1: {
    tagStyleKey: 'defaultBottomTag',
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'runtimeTag',
    progressBarStyleKey: 'vodProgressBarStyle',
    useDecorator: true,
  },
  cardOverlayTemplate2: { overlayStyle: 'cardOverlayStyle1', playingIcon },
  cardOverlayTemplate3: { overlayGradient: 'gradients4' },
  cardOverlayTemplate4: { overlayGradientWidthFraction: 0.833, overlayGradient: 'gradients3' },
  episodeCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    enablePlayIcon: ['all'],
    playIcon: smallPlayIcon,
    progressBarStyleKey: 'episodeProgressBarStyle',
    runtimeTagStyleKey: 'detailsRuntimeTag',
  },
  youMightLikeThisCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    enablePlayIcon: ['all'],
    playIcon: smallPlayIcon,
  },
  cardOverlayTemplate5: {
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'runtimeTag',
    upNextTagStyleKey: 'upNextTag',
    playStateTagStyleKey: 'playStateTag',
    playingIcon,
    replayIcon,
  },
  playListOverlayTemplateBasic: {
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'runtimeTag',
    upNextTagStyleKey: 'upNextTag',
    playStateTagStyleKey: 'playStateTag',
    playingIcon,
    replayIcon,
  },
  numberCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle2',
    numberIcon: {
      iconWidth: 'numberIconWidth',
      iconWidthLarge: 'numberIconWidthLarge',
      iconHeight: 'numberIconHeight',
      position: 'absolute',
      xPosition: 'left',
      yPosition: 'bottom',
      xOffset: 'numberCardXOffset',
      xOffsetLarge: 'numberCardXOffsetLarge',
      yOffset: 'zero',
      padding: ['zero'],
      margin: ['md', 'zero', 'zero', 'zero'],
    },
  },
  titleCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    titleMetaData: {
      position: 'absolute',
      center: true,
      padding: ['xxs', 'sm', 'xxs', 'sm'],
      backgroundColor: 'black20',
      titleStyle: { noOfLines: 2, textColor: 'onPrimary', typography: 'title.xxLarge' },
    },
  },
  sportsCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle1',
    runtimeTagStyleKey: 'runtimeTag',
    progressBarStyleKey: 'vodProgressBarStyle',
  },
  liveCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle4',
    progressBarStyleKey: 'liveProgressBarStyle',
    customTagStyleKey: 'timeTag',
    gradientOverlay: 'liveCardOverlayGradient',
  },
  searchCardOverlayTemplate: {
    overlayStyle: 'cardOverlayStyle5',
    runtimeTagStyleKey: 'searchRuntimeTag',
    tagStyleKey: 'searchTagStyle1',
    progressBarStyleKey: 'episodeProgressBarStyle',
  },
} as const satisfies Record<string, CardOverlayStyle<Names>>;
