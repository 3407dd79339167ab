import type { AnyNames, TokenNames, TokenShorthand } from '../tokens';
import type {
  Align,
  AspectRatio,
  HorizontalEdge,
  IconStyle,
  Justify,
  Position,
  TextStyle,
  VerticalEdge,
} from './values';

// Content cards: a card template names its overlay, its footers and its premium look by their keys.

export type CardImplementation =
  `cardStyle${1 | 2 | 3 | 4 | 5 | 6}` | 'seeAllCardStyle1' | 'placeholderCardStyle1' | 'channelResourceCardStyle1';
export type CardOverlayImplementation = `cardOverlayStyle${1 | 2 | 4 | 5}`;
export type CardFooterImplementation = `resourceFooterStyle${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13}`;

export interface PaginationDotsStyle<N extends TokenNames = AnyNames> {
  readonly showPaginationDots?: boolean;
  /** Over the cards in place of below them. */
  readonly dotsOverlayed?: boolean;
  readonly dotWidth?: N['spacing'];
  readonly dotHeight?: N['spacing'];
  readonly dotActiveWidth?: N['spacing'];
  readonly dotRadius?: N['radius'];
  readonly dotColor?: N['color'];
  readonly dotInactiveColor?: N['color'];
  readonly dotItemSeperatorSize?: N['spacing'];
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly containerStyle?: { readonly bottom?: number };
}

/** Height and place of a collection's logo, from the right and bottom sides. */
export interface CollectionLogoStyle {
  readonly height?: number;
  readonly right?: number;
  readonly bottom?: number;
}

export interface CardTemplate<N extends TokenNames = AnyNames> {
  readonly cardStyle?: CardImplementation;
  readonly borderRadius?: N['radius'];
  /** `borderRadius` when absent. */
  readonly imageBorderRadius?: N['radius'];
  /** Inset of the image inside the card box. */
  readonly marginAroundCard?: N['spacing'];
  /** "visible" lets an overlay stand outside the card. */
  readonly overflow?: 'visible' | 'hidden';
  readonly backgroundColor?: N['color'];
  readonly focusedBackgroundColor?: N['color'];
  readonly gradient?: N['gradient'];
  readonly borderColor?: N['color'];
  readonly borderColorToken?: N['color'];
  /** Of `borders`; card style 4 and the see-all tile take it from `sizes`. */
  readonly borderWidth?: N['border'] | N['size'];
  readonly focusedBorderColor?: N['color'];
  readonly focusedBorderWidth?: N['border'] | N['size'];
  /** Draws the outline outside television focus too. */
  readonly showDefaultBorder?: boolean;
  readonly showCustomFocusBorder?: boolean;
  readonly borderGradient?: N['gradient'];
  readonly focusBorderGradient?: N['gradient'];
  readonly borderPadding?: N['spacing'];
  readonly focusTransitionAnimation?: boolean;
  readonly animate?: boolean;
  /** Milliseconds. */
  readonly animationDuration?: number;

  /** Key of `molecules.premiumStyles`. */
  readonly premiumStyleKey?: string;
  readonly premiumGradient?: N['gradient'];
  readonly premiumBorderColor?: N['color'];
  readonly premiumBorderWidth?: N['border'];
  readonly enablePremiumOverlay?: boolean;
  readonly excludedPremiumOverlayContentTypes?: readonly string[];

  /** "row" places the footer beside the image. */
  readonly direction?: 'row';
  /** The row layout holds only while the card has focus, unless this is false. */
  readonly changeCardDirectionOnFocus?: boolean;
  /** Row layout: the fractions of the card width that the box and the image take. */
  readonly magnifyResourceCard?: number;
  readonly magnifyResourceImage?: number;

  /** Keys of `molecules.cardFooter`. The second footer can't be touched. */
  readonly cardFooterTemplate?: string;
  readonly secondaryFooterTemplate?: string;
  /** Only ever empty: overlays and footers are chosen by their templates. */
  readonly overlayStyle?: '';
  readonly footerStyle?: '';
  /** Draws the footer inside the card box. */
  readonly footerWithBorder?: boolean;
  readonly primaryFooterEnableTouch?: boolean;
  readonly showOnlyOnFocus?: boolean;
  readonly alignFooter?: Align;
  readonly footerGap?: N['spacing'];

  readonly imageType?: string;
  /** Key of `molecules.cardOverlay`. */
  readonly cardOverlayTemplate?: string;
  readonly cardAspectRatio?: AspectRatio;
  readonly hideImage?: boolean;
  /** The television preview: the picture's share of the width, and its shape. */
  readonly imageWidthFraction?: number;
  readonly imageAspectRatio?: AspectRatio;
  readonly collectionLogo?: CollectionLogoStyle;
  readonly previewContainerBackgroundColorToken?: N['color'];

  // The hero card's row of buttons; the keys are those of `atoms.buttons`.
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly gap?: N['spacing'];
  readonly watchNowButtonStyle?: string;
  readonly infoButtonStyle?: string;
  readonly premiumContentButtonStyle?: string;
  readonly freeContentButtonStyle?: string;
  readonly iconSize?: N['iconSize'];
  readonly iconPadding?: TokenShorthand<N['spacing']>;
  readonly buttonTextUppercase?: boolean;
  readonly bottomBorderRadius?: TokenShorthand<N['radius']>;
  /** The card is inset by this width, so that the box's gradient shows as a ring. */
  readonly gradientBorder?: N['border'];
  readonly hideInfoButtonForContentTypes?: readonly string[];
  readonly hideWatchNowButtonForContentTypes?: readonly string[];

  // The see-all tile.
  readonly replaceTitleWithContainerTitle?: boolean;
  readonly seeAllConfig?: TextStyle<N> & {
    readonly iconName?: string;
    readonly size?: number;
    /** Key of `atoms.appBackground`. */
    readonly backgroundStyle?: string;
  };

  // The placeholder card.
  readonly placeholderWidth?: number;
  readonly justifyContent?: Justify;
  readonly alignItems?: Align;
  readonly titleStyle?: TextStyle<N>;
  readonly descriptionStyle?: TextStyle<N>;
  readonly buttonStyle?: {
    readonly variant?: string;
    /** Key of `atoms.buttons`. */
    readonly styleKey?: string;
    readonly typographyToken?: N['typography'];
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly margin?: TokenShorthand<N['spacing']>;
  };

  // Rails and grids.
  readonly interCardSpacing?: N['spacing'];
  readonly containerLeftPadding?: N['spacing'];
  readonly enableSnapToInterval?: boolean;
  readonly hideSectionHeader?: boolean;
  readonly paginationDotsStyle?: PaginationDotsStyle<N>;
}

/** The rank number of a numbered card. Rank 10 takes the large width and offset. */
export interface NumberIconStyle<N extends TokenNames = AnyNames> {
  readonly iconWidth?: N['iconSize'];
  readonly iconWidthLarge?: N['iconSize'];
  readonly iconHeight?: N['iconSize'];
  readonly position?: Position;
  readonly xPosition?: HorizontalEdge;
  readonly yPosition?: VerticalEdge;
  readonly xOffset?: N['spacing'];
  readonly xOffsetLarge?: N['spacing'];
  readonly yOffset?: N['spacing'];
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
}

/** A text in a box over the image. */
interface CaptionStyle<N extends TokenNames> {
  readonly position?: Position;
  readonly xPosition?: HorizontalEdge;
  readonly yPosition?: VerticalEdge;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly backgroundColor?: N['color'];
}

/** The fields of overlays, and below of footers, that name a record of `atoms.tags`: a theme can write no others. */
export const OVERLAY_TAG_FIELDS = [
  'tagStyleKey',
  'runtimeTagStyleKey',
  'upNextTagStyleKey',
  'playStateTagStyleKey',
  'customTagStyleKey',
] as const;
export const FOOTER_TAG_FIELDS = [
  'tagStyleKey',
  'ratingTagStyleKey',
  'defaultFooterTagStyleKey',
  'contentBadgeStyleKey', // merged over the default tag
] as const;
type TagKeys<Fields extends readonly string[]> = { readonly [Field in Fields[number]]?: string };

export interface CardOverlayStyle<N extends TokenNames = AnyNames> extends TagKeys<typeof OVERLAY_TAG_FIELDS> {
  readonly overlayStyle?: CardOverlayImplementation;
  /** Key of `atoms.progressBar`. */
  readonly progressBarStyleKey?: string;
  /** What the overlay shows depends on the decorations of the rail. */
  readonly useDecorator?: boolean;
  readonly titleMetaData?: CaptionStyle<N> & {
    readonly center?: boolean;
    readonly titleStyle?: {
      readonly textColor?: N['color'];
      readonly typography?: N['typography'];
      readonly noOfLines?: number;
    };
  };
  readonly numberIcon?: NumberIconStyle<N>;
  readonly gradientOverlay?: N['gradient'];
  readonly overlayGradient?: N['gradient'];
  readonly overlayGradientWidthFraction?: number;
  /** The hero's title starts in the big style and changes to the small one when it needs too many lines. */
  readonly bigTitleTextStyle?: TextStyle<N>;
  readonly smallTitleTextStyle?: TextStyle<N>;
  /** Content types whose cards show the play icon, or "all". */
  readonly enablePlayIcon?: readonly string[];
  readonly playIcon?: IconStyle<N>;
  readonly playingIcon?: IconStyle<N>;
  readonly replayIcon?: IconStyle<N>;
  readonly watchedIcon?: IconStyle<N>;
  readonly upNextMeta?: CaptionStyle<N> & {
    readonly type?: 'overlay';
    readonly titleStyle?: {
      readonly enableTitle?: boolean;
      readonly textColor?: N['color'];
      readonly typography?: N['typography'];
      readonly noOfLines?: number;
    };
  };
}

export interface CardFooterStyle<N extends TokenNames = AnyNames> extends TagKeys<typeof FOOTER_TAG_FIELDS> {
  readonly footerStyle?: CardFooterImplementation;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly gap?: N['spacing'];
  readonly justifyContent?: Justify;
  readonly alignItems?: Align;
  /** Full while focused when `highlightOnFocus` is set. */
  readonly opacity?: number;
  readonly highlightOnFocus?: boolean;
  /** While the card has no focus; `opacity` when absent. */
  readonly bluredOpacity?: number;
  /** What grids and native rails add to the image height. */
  readonly footerCalculatedHeight?: number;
  /** What the footer shows depends on the decorations of the rail. */
  readonly useDecorator?: boolean;
  readonly renderMetaInBottom?: boolean;
  /** Lines that show only while the card has focus. */
  readonly showOnFocusFields?: readonly string[];
  /** What becomes of them meanwhile: "invisible" keeps their room. */
  readonly visibilityOfFocusFields?: 'visible' | 'invisible' | 'gone';
  /** True when absent. */
  readonly showRatings?: boolean;

  readonly titleStyle?: TextStyle<N>;
  readonly metaStyle?: TextStyle<N> & {
    readonly subtitleTextColor?: N['color'];
    readonly subtitleTypography?: N['typography'];
  };
  readonly subtitleStyle?: TextStyle<N>;
  readonly episodeMetaStyle?: TextStyle<N>;
  readonly descStyle?: TextStyle<N>;
  readonly warnStyle?: TextStyle<N>;
  readonly dateStyle?: TextStyle<N>;
  readonly expiryStyle?: TextStyle<N>;
  readonly genreStyle?: TextStyle<N>;
  readonly genreSeasonInfoStyle?: TextStyle<N>;
  readonly metaWarningStyle?: TextStyle<N>;
  readonly channelTitleStyle?: TextStyle<N>;
  readonly programTimeStyle?: TextStyle<N>;
  readonly titleNumberOfLines?: number;
  readonly metaNumberOfLines?: number;

  // Date-format patterns and what joins the parts of a line.
  readonly dateFormat?: string;
  readonly dateFormat1?: string;
  readonly timeFormat?: string;
  readonly metaSeparator?: string;
  readonly genreSeparator?: string;

  /** Key of `atoms.progressBar`. */
  readonly progressBarStyleKey?: string;

  readonly audioDescIconConfig?: {
    readonly iconName?: string;
    readonly iconWidth?: number;
    readonly iconHeight?: number;
  };
  readonly expiryMessageStyle?: {
    readonly showExpiryMessage?: boolean;
    readonly expiryMessageTextStyle?: TextStyle<N>;
  };
  readonly descMetaStyleConfig?: { readonly showDesc?: boolean; readonly descStyle?: TextStyle<N> };
  readonly warningMetaStyleConfig?: { readonly showWarning?: boolean; readonly metaWarningStyle?: TextStyle<N> };

  // The description of a focused episode opens after the delay. Milliseconds.
  readonly expandOnFocus?: boolean;
  readonly expandDelay?: number;
  readonly expandDuration?: number;
  readonly collapseDuration?: number;

  readonly channelLogoSize?: number;
  readonly channelLogoAspectRatio?: number;
  readonly logoAndMetadataGap?: N['spacing'];
}

export interface PremiumStyle<N extends TokenNames = AnyNames> {
  readonly gradient?: N['gradient'];
  readonly borderGradient?: N['gradient'];
  readonly borderColor?: N['color'];
  readonly borderWidth?: N['border'];
  /** The corner triangle with its icon. */
  readonly overlay?: {
    readonly iconName?: string;
    readonly iconSize?: number;
    readonly triangleSize?: number;
    readonly triangleRadius?: number;
    readonly triangleColor?: N['color'];
  };
}
