/*
 * Declares the records that style whole screens: browse, search, details, up next, categories and
 * collections. They set spacing, backgrounds and text directly, and reach smaller parts through
 * string keys or embedded `CardListStyle` records. `TemplateStyles` joins them under one `N`, with
 * a different container for different screens: maps by key, single records and one list.
 */
import type { AnyNames, TokenNames, TokenShorthand } from '../tokens';
import type { CollectionLogoStyle } from './cards';
import type { TopTabsStyle } from './organisms';
import type { CardListStyle, FontWeight, TextStyle } from './values';

/** Title or subtitle of a rail in the television catalog. */
export interface RailTitleStyle<N extends TokenNames = AnyNames> {
  /**
   * The fields resemble those of `TextStyle` but differ in name: colour is `textColor` here and
   * `textColorToken` there. `fontSize` takes a token name, not a number.
   */
  readonly typographyToken?: N['typography'];
  readonly fontSize?: N['textSize'];
  readonly fontWeight?: FontWeight;
  readonly lineHeight?: number;
  readonly textColor?: N['color'];
}

export interface BrowseTemplateStyle<N extends TokenNames = AnyNames> {
  readonly cardSpacing?: N['spacing'];
  readonly titleToCarouselSpacing?: N['spacing'];
  /** False takes the see-all entry out of the rail. */
  readonly enableSeeAllCardAsTile?: boolean;
  readonly sectionTitleConfig?: RailTitleStyle<N>;
  readonly sectionSubtitleConfig?: RailTitleStyle<N>;

  // Television: the preview, and where the rails stand on the screen as fractions of it.
  /** Key of `molecules.heroCard`. */
  readonly heroCardStyle?: string;
  readonly gradientOverlay?: N['gradient'];
  readonly gradientOverlayWidthFraction?: number;
  /**
   * A fraction of the screen as a bare number: 0.5 on a screen 1080 high is 540. The type sets no
   * bounds.
   */
  readonly catalogYPositionFraction?: number;
  readonly defaultCatalogYPostionFraction?: number;
  readonly largeContentYPostionFraction?: number;
  readonly previewWidthFraction?: number;
  /** "16:9" */
  readonly previewAspectRatio?: string;
  readonly previewContainerBackgroundColorToken?: N['color'];
  readonly previewImageType?: string;
  readonly collectionLogo?: CollectionLogoStyle;
  /** Keys of `atoms.appBackground`. */
  readonly heroBackground?: string;
  readonly defaultBackground?: string;
}

export interface DetailsTemplateStyle<N extends TokenNames = AnyNames> {
  readonly templateId?: string;
  readonly allowFullScreenPreview?: boolean;
  readonly previewWidthFraction?: number;
  /** Key of `atoms.progressBar`. */
  readonly progressStyleKey?: string;
  readonly gradientOverlay?: N['gradient'];
  readonly actionButtonsContainer?: {
    readonly actionButtonsStyle?: {
      readonly flexDirection?: 'row' | 'column';
      readonly gap?: N['spacing'];
      readonly margin?: TokenShorthand<N['spacing']>;
    };
  };
  /**
   * The four rails are set independently; giving one a card template leaves the others without.
   */
  readonly episodeCard?: CardListStyle<N>;
  readonly moreLikeThisCard?: CardListStyle<N>;
  readonly popularShowsCard?: CardListStyle<N>;
  readonly castAndCrewCard?: CardListStyle<N>;
  readonly titleText?: TextStyle<N>;
  readonly captionText?: TextStyle<N>;
  readonly labelText?: TextStyle<N>;
  readonly keywordsText?: TextStyle<N>;
  readonly descriptionText?: TextStyle<N>;
}

export interface UpNextTemplateStyle<N extends TokenNames = AnyNames> {
  /** Content types that this template is for. */
  readonly enableTemplate?: readonly string[];
  readonly templateId?: string;
  readonly cardStyle?: CardListStyle<N>;
}

export interface CategoriesTemplateStyle<N extends TokenNames = AnyNames> {
  readonly templateId?: string;
  /**
   * The styles sit one level below `templateId`, so a shallow merge that sets one of them drops
   * the rest of this group.
   */
  readonly categoriesTemplateStyle?: {
    readonly overlayGradientToken?: N['gradient'];
    readonly centerLineGrdientToken?: N['gradient'];
    readonly titleStyle?: TextStyle<N>;
    readonly captionStyle?: TextStyle<N>;
  };
}

export interface CollectionTemplateStyle<N extends TokenNames = AnyNames> {
  readonly enableBackButton?: boolean;
  readonly backbuttonStyles?: { readonly iconSize?: N['iconSize'] };
}

export interface TemplateStyles<N extends TokenNames = AnyNames> {
  readonly browse?: Readonly<Record<string, BrowseTemplateStyle<N>>>;
  /**
   * Holds the tabs record itself, where `organisms.topTabs` is a map by style key. Its
   * `tabItemStyle` is still a key of `molecules.tabItems`.
   */
  readonly search?: { readonly tabsConfiguration?: TopTabsStyle<N> };
  readonly details?: DetailsTemplateStyle<N>;
  /**
   * A list, since each entry names its content types in `enableTemplate`. Nothing stops two
   * entries from naming the same type or a type from having no entry.
   */
  readonly upNext?: readonly UpNextTemplateStyle<N>[];
  readonly categories?: CategoriesTemplateStyle<N>;
  readonly collections?: Readonly<Record<string, CollectionTemplateStyle<N>>>;
}
