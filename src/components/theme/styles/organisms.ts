/*
 * Declares the records that style the larger parts of a screen: tab bars, the guide grid, the
 * drawer and the player's rails. `OrganismStyles` collects them and hands its `N` to each, so
 * token fields accept only the names of that set. Some records hold no look of their own for the
 * smaller parts inside them but refer to molecule records by key, as the top tabs do for their
 * items. All fields are optional, down through the nested groups.
 */
import type { AnyNames, TokenNames, TokenShorthand } from '../tokens';
import type { AspectRatio, CardListStyle, FontWeight, IconStyle, Justify, Length } from './values';

export interface BottomTabBarStyle<N extends TokenNames = AnyNames> {
  readonly backgroundColor?: N['color'];
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly radius?: N['radius'];
  readonly justify?: Justify;
  readonly tabItemPadding?: TokenShorthand<N['spacing']>;
  readonly tabItemGap?: N['spacing'];
  readonly iconSize?: N['iconSize'];
  readonly selectedIconSize?: N['iconSize'];
  /**
   * Holds the name of a typography token, not a `TextStyle` object, despite its name. The weight
   * therefore needs the separate field below.
   */
  readonly defaultTextStyle?: N['typography'];
  readonly selectedTextStyle?: N['typography'];
  readonly defaultTextFontWeight?: FontWeight;
  readonly selectedTextFontWeight?: FontWeight;
  /** `selectedColor`, dimmed, when absent. */
  readonly defaultColor?: N['color'];
  readonly selectedColor?: N['color'];
}

/**
 * Covers only the row around the tabs; the look of a tab comes from the record that `tabItemStyle`
 * names. That key is an unchecked string, so it has to be kept in step with `molecules.tabItems`.
 */
export interface TopTabsStyle<N extends TokenNames = AnyNames> {
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly justify?: Justify;
  readonly gap?: N['size'];
  readonly width?: Length;
  /** Key of `molecules.tabItems`. */
  readonly tabItemStyle?: string;
}

/** The guide grid. Four spacings stand for top, right, bottom, left and are all given. */
export interface EpgStyle<N extends TokenNames = AnyNames> {
  /**
   * Being per millisecond, the ratio is a very small number: an hour is 3,600,000 ms, which at
   * 0.0001 comes to 360.
   */
  readonly pixelRatioPerMs?: number;
  readonly height?: number;
  /**
   * Both gaps use the `border` scale, so spacing tokens do not belong here.
   */
  readonly horizontalGap?: N['border'];
  readonly verticalGap?: N['border'];
  /**
   * In milliseconds: 60000 is one minute.
   */
  readonly refreshTimeMs?: number;
  readonly channelsStripeStyle?: {
    readonly backgroundColor?: N['color'];
    readonly showChannelLogo?: boolean;
    readonly channelCardStyle?: {
      readonly backgroundColor?: N['color'];
      readonly borderRadius?: N['radius'];
      readonly aspectRatio?: AspectRatio;
      readonly imageAspectRatio?: AspectRatio;
      readonly imageWidth?: number;
      /**
       * A plain list in place of the `TokenShorthand` used by other records. Its length is not
       * checked, so a list of two compiles although four are expected, in the order top, right,
       * bottom, left.
       */
      readonly padding?: readonly N['spacing'][];
    };
    readonly selectedChannelIndicatorStyle?: {
      readonly backgroundColor?: N['color'];
      readonly borderRadius?: N['radius'];
      readonly width?: N['border'];
    };
  };
  readonly programStripeStyle?: {
    readonly backgroundColor?: N['color'];
    readonly programCardStyle?: {
      readonly backgroundColor?: N['color'];
      readonly activeBackgroundColor?: N['color'];
      readonly borderRadius?: N['radius'];
      readonly titleColor?: N['color'];
      readonly titleTypography?: N['typography'];
      readonly titleTextSizeToken?: N['textSize'];
      /**
       * A number in spite of its name. It does not follow `titleTextSizeToken`, so adjust both
       * together; the time and header line heights work the same way.
       */
      readonly titleLineHeightToken?: number;
      readonly timeColor?: N['color'];
      readonly timeTypography?: N['typography'];
      readonly timeTextSizeToken?: N['textSize'];
      readonly timeLineHeightToken?: number;
      /**
       * Sized from the `textSize` scale, so names from `iconSize` do not fit.
       */
      readonly liveProgramIconSize?: N['textSize'];
      readonly padding?: readonly N['spacing'][];
    };
    readonly headerCardStyle?: {
      readonly backgroundColor?: N['color'];
      readonly color?: N['color'];
      readonly borderRadius?: N['radius'];
      readonly typography?: N['typography'];
      readonly headerTextSizeToken?: N['textSize'];
      readonly headerLineHeightToken?: number;
      readonly padding?: readonly N['spacing'][];
    };
    readonly timeIndicatorStyle?: {
      readonly color?: N['color'];
      readonly width?: N['border'];
      readonly headSize?: N['size'];
    };
  };
}

export interface DrawerStyle<N extends TokenNames = AnyNames> {
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly backgroundColor?: N['color'];
  readonly backgroundGradient?: N['gradient'];
}

export interface PlayerReplayStyle<N extends TokenNames = AnyNames> {
  readonly backgroundColor?: N['color'];
  readonly replayIcon?: IconStyle<N>;
  readonly replayButton?: {
    readonly size?: N['iconSize'];
    readonly backgroundColor?: N['color'];
    readonly focusedBackgroundColor?: N['color'];
  };
}

/**
 * Three slots of `OrganismStyles` share this type: `suggestedNext`, `tvPlayerEpisodes` and
 * `tvPlayerPlayList`. A field added or renamed here changes what all of them accept.
 */
export interface PlayerRailStyle<N extends TokenNames = AnyNames> {
  readonly cardStyle?: CardListStyle<N>;
  readonly backgroundColor?: N['color'];
  readonly leftPadding?: N['spacing'];
  readonly bottomPadding?: N['spacing'];
}

/** The organisms are single records, but for the top tabs, which have style keys. */
export interface OrganismStyles<N extends TokenNames = AnyNames> {
  readonly bottomTabBar?: BottomTabBarStyle<N>;
  readonly topTabs?: Readonly<Record<string, TopTabsStyle<N>>>;
  readonly epg?: EpgStyle<N>;
  readonly drawer?: DrawerStyle<N>;
  readonly playerReplay?: PlayerReplayStyle<N>;
  readonly suggestedNext?: PlayerRailStyle<N>;
  readonly tvPlayerEpisodes?: PlayerRailStyle<N>;
  readonly tvPlayerPlayList?: PlayerRailStyle<N>;
  /** Used as they stand, on every screen size. */
  readonly episodesCarousel?: { readonly marginTop?: number; readonly gap?: number };
  /**
   * The margin is given in spacing tokens, unlike the bare numbers of `episodesCarousel`.
   */
  readonly heroLayout?: { readonly margin?: TokenShorthand<N['spacing']> };
}
