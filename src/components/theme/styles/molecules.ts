/*
 * Declares the shape of the records that style tabs, headers, selects, sheets, avatars, cards and
 * other mid-sized parts; being types alone, it leaves nothing at run time. Records look their
 * token fields up in the parameter `N`, as in `N['color']`, so a narrower `N` turns a token name
 * outside its set into a compile error. `MoleculeStyles` gathers the records and passes its own
 * `N` down to each. Every field is optional: a record states only what it sets, and code that
 * reads one has to cope with undefined.
 */
import type { AnyNames, TokenNames, TokenShorthand } from '../tokens';
import type { CardFooterStyle, CardOverlayStyle, CardTemplate, PremiumStyle } from './cards';
import type { Align, AspectRatio, FontWeight, Justify, Length, TextStyle } from './values';

/**
 * Selected and focused looks have fields of their own beside the resting ones, and none covers a
 * tab that is both at once. The type gives no order between the two states, so that choice is left
 * to the component that reads the record.
 */
export interface TabItemStyle<N extends TokenNames = AnyNames> {
  readonly textColor?: N['color'];
  readonly selectedTextColor?: N['color'];
  readonly focusedTextColor?: N['color'];
  readonly typography?: N['typography'];
  readonly textSizeToken?: N['textSize'];
  /**
   * A plain number, while the text size is a token. Pointing `textSizeToken` at a larger size
   * leaves this as it was, so the two have to be changed together.
   */
  readonly textLineHeight?: number;
  readonly fontWeight?: FontWeight;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly gap?: N['spacing'];
  readonly borderRadius?: N['radius'];
  /**
   * Separate from `borderRadius`: setting one leaves the other undefined.
   */
  readonly radiusToken?: N['radius'];
  readonly backgroundColorToken?: N['color'];
  readonly focusedBackgroundColorToken?: N['color'];
  readonly selectedBackgroundColor?: N['color'];
  readonly borderColorToken?: N['color'];
  readonly borderWidthToken?: N['border'];
  /** Underline of the selected tab. */
  readonly borderBottomColor?: N['color'];
  readonly borderBottomWidth?: N['border'];
  readonly borderColor?: N['color'];
  readonly borderWidth?: N['border'];
  readonly selectedBorderColor?: N['color'];
  /** Before the name of the selected tab. */
  readonly iconName?: string;
  readonly iconGap?: N['spacing'];
  // The rest belongs to the item with a count.
  readonly secondaryTextTypography?: N['typography'];
  readonly secondaryTextColor?: N['color'];
  readonly selectedSecondaryTextColor?: N['color'];
  readonly focusedSecondaryTextColor?: N['color'];
  readonly secondaryTextSizeToken?: N['textSize'];
  readonly secondaryTextLineHeight?: number;
  readonly secondaryTextFontWeight?: FontWeight;
  readonly showSeparator?: boolean;
  readonly separatorColor?: N['color'];
  readonly focusedSeparatorColor?: N['color'];
  readonly spaceAroundSeparator?: N['spacing'];
  /**
   * A `Length`, so both 16 and '60%' compile here. `separatorWidth` below is a number alone and
   * refuses '60%'.
   */
  readonly separatorHeight?: Length;
  readonly separatorWidth?: number;
}

export interface SectionHeaderStyle<N extends TokenNames = AnyNames> {
  /**
   * Admits a single literal. A second header layout needs its name added to this type before any
   * record can use it.
   */
  readonly sectionHeaderStyle?: 'sectionHeaderStyle1';
  readonly textColor?: N['color'];
  readonly typography?: N['typography'];
  readonly textSizeToken?: N['textSize'];
  readonly spacing?: TokenShorthand<N['spacing']>;
  readonly justifyHeaderContents?: Justify;
  /**
   * Nested groups are optional inside as well, so `{ showTitle: false }` is a complete value.
   * Spreading one record over another replaces the group whole: a base with `iconName` and
   * `showTitle`, overlaid by a group with `showTitle` alone, ends up without its `iconName`.
   */
  readonly seeAllStyleConfig?: {
    readonly iconName?: string;
    readonly iconSize?: N['iconSize'];
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly margin?: TokenShorthand<N['spacing']>;
    readonly showTitle?: boolean;
    readonly typography?: N['typography'];
    readonly textColor?: N['color'];
    readonly textSizeToken?: N['textSize'];
  };
  readonly subtitleConfig?: {
    readonly typography?: N['typography'];
    readonly textColor?: N['color'];
    readonly textSizeToken?: N['textSize'];
  };
  readonly sponsorLogoConfig?: {
    /**
     * Taken from the `size` scale, not from `iconSize` as the see-all icon is; the names of one
     * scale need not exist in the other.
     */
    readonly logoHeight?: N['size'];
    readonly margin?: TokenShorthand<N['spacing']>;
    readonly padding?: TokenShorthand<N['spacing']>;
  };
}

/** A box that a select draws: its field, an option row, the list or dialog around them. */
interface SelectBoxStyle<N extends TokenNames> {
  readonly backgroundColorToken?: N['color'];
  readonly borderColorToken?: N['color'];
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
}

/**
 * The groups stand for the parts of a select: field, option rows, separator, list and dialog. None
 * is tied to `mode` by the type, so a record with `mode: 'modal'` and a `floatingContainerStyle`
 * compiles, and a new mode has to be added to the union before records can name it.
 */
export interface SelectStyle<N extends TokenNames = AnyNames> {
  /** How the options open. */
  readonly mode?: 'bottomsheet' | 'floating' | 'modal';
  readonly titleStyle?: TextStyle<N>;
  /** Over `titleStyle` while the field shows its placeholder. */
  readonly placeholderStyle?: TextStyle<N>;
  readonly iconStyle?: { readonly iconName?: string; readonly width?: N['iconSize']; readonly color?: N['color'] };
  /**
   * The intersection adds to the four shared box fields. Here the border is one width and one
   * radius token; the two containers below take a list of widths and a radius shorthand, so their
   * values can't simply be copied over.
   */
  readonly buttonStyle?: SelectBoxStyle<N> & {
    readonly borderWidth?: N['border'];
    readonly borderRadius?: N['radius'];
    readonly iconSeparationSize?: N['size'];
    readonly alignSelf?: Align;
    readonly width?: Length;
    readonly height?: Length;
  };
  readonly textStyle?: TextStyle<N>;
  readonly selectedTextStyle?: TextStyle<N>;
  /**
   * The icon name is an unchecked string, whereas the width must be a token of the `iconSize`
   * scale. A misspelt name therefore shows up only at run time.
   */
  readonly optionsItem?: { readonly selectionIconName?: string; readonly selectionIconWidth?: N['iconSize'] };
  readonly optionsContainerStyle?: SelectBoxStyle<N> & {
    readonly selectedBackgroundColorToken?: N['color'];
    /**
     * The array has no fixed length, so an empty list or one of two widths compiles too.
     */
    readonly borderWidthArray?: readonly N['border'][];
    readonly borderRadius?: TokenShorthand<N['radius']>;
    readonly justifyContent?: Justify;
    readonly alignItems?: Align;
    readonly iconSeparationSize?: N['size'];
    /** The selected option is indented by its mark, unless this is false. */
    readonly shouldApplyMarginLeftWhenSelected?: boolean;
  };
  /**
   * The height is a number and not a border token, so it does not follow the theme's border scale.
   */
  readonly itemSeparatorStyle?: { readonly height?: number; readonly backgroundColorToken?: N['color'] };
  readonly floatingContainerStyle?: SelectBoxStyle<N> & {
    readonly borderWidthArray?: readonly N['border'][];
    readonly borderRadius?: TokenShorthand<N['radius']>;
    readonly width?: Length;
    readonly height?: Length;
  };
  readonly modalHeaderStyle?: {
    readonly titleStyle?: TextStyle<N>;
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly showCloseButton?: boolean;
    readonly closeIconName?: string;
    readonly closeIconSize?: N['iconSize'];
  };
  /**
   * Opacity in React Native runs from 0 to 1, but the type is any number: 50 in place of 0.5 would
   * compile.
   */
  readonly modalOverlayStyle?: { readonly backgroundColorToken?: N['color']; readonly opacity?: number };
  /** A floating list stands under the field with the offset, and takes its width. */
  readonly enableOptionsContainerOffset?: boolean;
  /**
   * The amount is kept apart from its switch, `enableOptionsContainerOffset`. The type accepts
   * either without the other, so give both when an offset is wanted.
   */
  readonly optionsContainerOffset?: N['spacing'];
  readonly enableOptionsWidthContainerMatching?: boolean;
}

/**
 * Snap points are `Length` values: `[240, '60%']` compiles, while a spacing token or 'auto' does
 * not.
 */
export interface BottomSheetStyle<N extends TokenNames = AnyNames> {
  /** None sizes the sheet to its content. */
  readonly snapPoints?: readonly Length[];
  readonly backgroundColor?: N['color'];
  /** 0.8 when absent. */
  readonly backdropOpacity?: number;
  /** Without it there is no drag handle. */
  readonly handleIndicatorColor?: N['color'];
  readonly titleStyle?: TextStyle<N>;
  readonly showCloseButton?: boolean;
  readonly closeIconSize?: N['iconSize'];
  readonly padding?: TokenShorthand<N['spacing']>;
  /**
   * The header's padding is separate from the `padding` of the sheet above, and setting one does
   * not fill in the other.
   */
  readonly headerStyle?: { readonly padding?: TokenShorthand<N['spacing']> };
}

/** The plate under the name of the fifth avatar. */
interface AvatarPlateStyle<N extends TokenNames> {
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly borderRadius?: TokenShorthand<N['radius']>;
  readonly backgroundColorToken?: N['color'];
}

/**
 * One type serves several avatar designs, as the notes on the first, fourth and fifth show. A
 * field may thus matter to one design and not to another; find which components read it before
 * changing or removing it.
 */
export interface ProfileAvatarStyle<N extends TokenNames = AnyNames> {
  readonly titleStyle?: TextStyle<N>;
  readonly subtitleStyle?: TextStyle<N>;
  readonly textWrapperStyle?: {
    /**
     * A number here, whereas the outer `gap` is a token name. The two are not interchangeable.
     */
    readonly gap?: number;
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly margin?: TokenShorthand<N['spacing']>;
  };
  /**
   * The resting plate, which the focused one builds on. With a padding and a colour here and only
   * a colour in `focusTextWrapperStyle`, just the colour is a change on focus.
   */
  readonly defaultTextWrapperStyle?: AvatarPlateStyle<N>;
  /** What changes on the plate while focused. */
  readonly focusTextWrapperStyle?: AvatarPlateStyle<N>;
  // The box of the first avatar.
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly margin?: TokenShorthand<N['spacing']>;
  readonly backgroundColor?: N['color'];
  readonly focusedBackground?: N['color'];
  /**
   * A list of border tokens, unlike `avatarBorderWidth` and `focusBorderWidth`, which are single
   * numbers.
   */
  readonly borderWidth?: readonly N['border'][];
  readonly borderColor?: N['color'];
  readonly borderRadius?: TokenShorthand<N['radius']>;
  /** Between avatar and name; the fourth and fifth avatar take it from `sizes`. */
  readonly gap?: N['spacing'] | N['size'];
  /** How much larger than the avatar the focus ring is. */
  readonly avatarBorderFocusFactor?: N['size'];
  /**
   * The width is a number although the ring's extra size, `avatarBorderFocusFactor`, is a size
   * token. A change to the size scale moves only the latter.
   */
  readonly avatarBorderFocusWidth?: number;
  readonly avatarBorderFocusColor?: N['color'];
  readonly avatarDefaultBorderColor?: N['color'];
  readonly focusBorderWidth?: number;
  readonly avatarBorderWidth?: number;
  readonly enableFocusBorder?: boolean;
  readonly enableFocusAvatarBorder?: boolean;
  /** Of the disc behind the picture. */
  readonly backgroundColorToken?: N['color'];
  // The edit badge.
  readonly icon?: string;
  readonly iconSize?: number;
  readonly iconColor?: N['color'];
  readonly iconWrapperColor?: N['color'];
  readonly iconWrapperBorderWidth?: number;
  readonly iconWrapperBorderColor?: N['color'];
  /**
   * Both offsets are spacing tokens, while the badge's icon size and border width are numbers;
   * rescaling the spacing tokens shifts the badge without resizing it.
   */
  readonly iconWrapperRightOffset?: N['spacing'];
  readonly iconWrapperBottomOffset?: N['spacing'];
}

export interface ProfileAttributeStyle<N extends TokenNames = AnyNames> {
  readonly titleStyle?: TextStyle<N>;
  readonly subtitleStyle?: TextStyle<N>;
  readonly captionStyle?: TextStyle<N>;
  readonly errorStyle?: TextStyle<N>;
  readonly backgroundColorToken?: N['color'];
  /**
   * Focus and error have a colour each but share the one `borderWidth`. There is no field for a
   * resting border colour, and nothing here says which colour wins when a focused attribute has an
   * error.
   */
  readonly focusedBorderColor?: N['color'];
  readonly errorBorderColor?: N['color'];
  readonly borderWidth?: number;
  readonly padding?: TokenShorthand<N['spacing']>;
  readonly icon?: string;
  readonly iconSize?: number;
  readonly iconWrapperStyle?: { readonly borderWidth?: number; readonly borderColorToken?: N['color'] };
}

export interface SettingsCardStyle<N extends TokenNames = AnyNames> {
  readonly titleStyle?: TextStyle<N>;
  readonly subtitleStyle?: TextStyle<N>;
  readonly labelStyle?: TextStyle<N>;
  /**
   * This and the next three come from the `size` scale, but `rightContainerGap` and the `gapToken`
   * fields come from `spacing`. Moving a token name between them can fail to compile or, if both
   * scales have the name, pick another value.
   */
  readonly paddingVertical?: N['size'];
  readonly gap?: N['size'];
  readonly leftContainerGap?: N['size'];
  readonly textWrapperGap?: N['size'];
  readonly rightContainerGap?: N['spacing'];
  // The card with a switch.
  readonly switchTextStyle?: TextStyle<N>;
  readonly textWrapperStyle?: { readonly gapToken?: N['spacing']; readonly width?: Length };
  readonly switchWrapperStyle?: {
    readonly flexDirection?: 'row' | 'column';
    readonly gapToken?: N['spacing'];
    readonly alignItems?: Align;
  };
  /** Key of `atoms.switches`. Without it the four fields below style the switch. */
  readonly switchStyleKey?: string;
  readonly switchTrackColorOn?: N['color'];
  readonly switchTrackColorOff?: N['color'];
  readonly switchThumbColor?: N['color'];
  readonly switchRadius?: TokenShorthand<N['radius']>;
}

/** Menu item of the television drawer. */
export interface DrawerItemStyle<N extends TokenNames = AnyNames> {
  readonly contentContainer?: {
    readonly focusedColor?: N['color'];
    readonly defaultColor?: N['color'];
    readonly radius?: TokenShorthand<N['radius']>;
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly margin?: TokenShorthand<N['spacing']>;
    /**
     * Drawn from the `spacing` scale, so neither a number nor a `size` token fits.
     */
    readonly height?: N['spacing'];
    readonly gap?: N['spacing'];
    readonly showFocusedBorder?: boolean;
    readonly focusedBorderColor?: N['color'];
    readonly borderWidthArray?: readonly N['border'][];
  };
  /**
   * `TextStyle` has no box fields, so the intersection adds the padding and margin that this text
   * needs.
   */
  readonly textStyle?: TextStyle<N> & {
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly margin?: TokenShorthand<N['spacing']>;
  };
  /** The frame of the icon whose screen is showing. */
  readonly iconWrapper?: {
    readonly showActiveTabBorder?: boolean;
    readonly padding?: TokenShorthand<N['spacing']>;
    readonly borderColor?: N['color'];
    readonly radius?: TokenShorthand<N['radius']>;
    readonly borderWidthArray?: readonly N['border'][];
  };
  readonly iconConfig?: { readonly size?: number };
}

export interface PinKeyboardStyle<N extends TokenNames = AnyNames> {
  readonly keyboardStyle?: {
    readonly spacing?: TokenShorthand<N['spacing']>;
    readonly textColor?: N['color'];
    readonly typography?: N['typography'];
    readonly backgroundColorToken?: N['color'];
    readonly focusedBackgroundColorToken?: N['color'];
    readonly focusedBorderColorToken?: N['color'];
    /**
     * The keys take a radius shorthand; the PIN boxes below take one radius token.
     */
    readonly radiusToken?: TokenShorthand<N['radius']>;
    readonly iconSize?: number;
  };
  readonly pinBoxStyle?: {
    /**
     * Width and height are numbers alone, so a percentage such as '20%' is refused here.
     */
    readonly width?: number;
    readonly height?: number;
    readonly radiusToken?: N['radius'];
    readonly backgroundColorToken?: N['color'];
    readonly textColor?: N['color'];
    readonly borderWidth?: number;
    readonly borderColorToken?: N['color'];
    readonly gap?: number;
  };
}

export interface HeroCardStyle<N extends TokenNames = AnyNames> {
  readonly enableDockedFocusView?: boolean;
  readonly shouldTrapFocusLeft?: boolean;
  /**
   * Two numbers around a colon: '16:9' compiles, '16/9' and 1.78 do not.
   */
  readonly imageAspectRatio?: AspectRatio;
  /**
   * A bare number, not a `Percentage`: 0.6 compiles and '60%' does not. The type sets no bounds,
   * so 60 would pass as well.
   */
  readonly imageWidthFraction?: number;
  readonly overlayGradientToken?: N['gradient'];
  readonly overlayGradientWidthFraction?: number;
}

export interface AlertStyle<N extends TokenNames = AnyNames> {
  readonly container?: {
    readonly backgroundColor?: N['color'];
    /**
     * Colour, gradient and `backgroundStyle` may all be set in one record; the type neither
     * excludes a combination nor ranks them.
     */
    readonly backgroundGradient?: N['gradient'];
    readonly radius?: N['radius'];
    readonly padding?: TokenShorthand<N['spacing']>;
    /** Key of `atoms.appBackground`. */
    readonly backgroundStyle?: string;
  };
  readonly headlineSupportingTextGap?: N['spacing'];
  readonly supportingTextActionsGap?: N['spacing'];
  readonly actionButtonsGap?: N['spacing'];
  readonly headlineStyles?: TextStyle<N>;
  readonly supportingTextStyles?: TextStyle<N>;
  /**
   * The style keys are plain strings that the compiler does not compare with `atoms.buttons`.
   * Renaming a button style means changing its key here by hand.
   */
  readonly actionButtonStyles?: {
    /** Keys of `atoms.buttons`. */
    readonly primaryButtonStyleKey?: string;
    readonly secondaryButtonStyleKey?: string;
    readonly justifyContent?: Justify;
  };
}

/**
 * Most slots are maps from a style key to a record, while `drawerItem`, `verticalList` and
 * `pinKeyboard` hold one record each. Other records point into the maps by key:
 * `TopTabsStyle.tabItemStyle` into `tabItems`, `BrowseTemplateStyle.heroCardStyle` into
 * `heroCard`, `CardListStyle.cardTemplate` into `cards`. Keys are open strings, so renaming an
 * entry breaks such a reference without a compile error.
 */
export interface MoleculeStyles<N extends TokenNames = AnyNames> {
  readonly tabItems?: Readonly<Record<string, TabItemStyle<N>>>;
  readonly sectionHeaders?: Readonly<Record<string, SectionHeaderStyle<N>>>;
  readonly select?: Readonly<Record<string, SelectStyle<N>>>;
  readonly bottomSheet?: Readonly<Record<string, BottomSheetStyle<N>>>;
  readonly profileAvatar?: Readonly<Record<string, ProfileAvatarStyle<N>>>;
  readonly profileAttribute?: Readonly<Record<string, ProfileAttributeStyle<N>>>;
  readonly settingsCard?: Readonly<Record<string, SettingsCardStyle<N>>>;
  readonly drawerItem?: DrawerItemStyle<N>;
  readonly verticalList?: {
    readonly listStyle?: {
      readonly contentContainerPadding?: TokenShorthand<N['spacing']>;
      readonly contentContainerMargin?: TokenShorthand<N['spacing']>;
    };
  };
  readonly pinKeyboard?: PinKeyboardStyle<N>;
  readonly heroCard?: Readonly<Record<string, HeroCardStyle<N>>>;
  readonly alert?: Readonly<Record<string, AlertStyle<N>>>;
  /**
   * The record types of these last four slots are imported from './cards', so a new card field is
   * declared there and not here.
   */
  readonly cards?: Readonly<Record<string, CardTemplate<N>>>;
  readonly cardOverlay?: Readonly<Record<string, CardOverlayStyle<N>>>;
  readonly cardFooter?: Readonly<Record<string, CardFooterStyle<N>>>;
  readonly premiumStyles?: Readonly<Record<string, PremiumStyle<N>>>;
}
