import type { ViewStyle } from 'react-native';
import type { GetCardStyle } from '../../api';
import type { SpacingToken } from '../../components';
import type { PolicyState, ProfileRecord } from '../../types';

/** How a catalog template lays out a page with a preview picture. */
export interface HomeScreenProps {
  /** Where the rails begin, as a fraction of the screen's height. */
  catalogYPositionFraction: number;
  /** The preview picture's fraction of the screen's width. */
  previewWidthFraction: number;
  showPreviewImage: boolean;
  cardsItemSeparatorWidth: SpacingToken;
  itemSeparatorHeight: SpacingToken;
  aspectRatioOverrideForHero?: number;
  showHeroResourcePreview?: boolean;
  topPositionStyle?: ViewStyle;
  style?: ViewStyle;
  /** The theme's browse template. */
  templateId?: string;
}

/** How an edition's storefronts are fetched and drawn. */
export interface CatalogConfig {
  getCardStyle: GetCardStyle;
  /** Language codes by language name. */
  languageMapping: Record<string, string>;
  paginationParams: { cPageNumber: number; cPageSize: number };
  getCatalogPolicies: (profile: ProfileRecord) => PolicyState;
  /** Layouts for catalog templates that aren't given their own. */
  homeScreenProps: HomeScreenProps;
  gridCollectionsScreenProps: HomeScreenProps;
}
