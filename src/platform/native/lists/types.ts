import type { CardStyle } from '../../../types';

// What crosses to the native lists: plain data, without functions.

/** A card of a native rail or grid. */
export interface NativeCatalogItem {
  /** "viewAll" for the entry that leads to the full list. */
  id: string;
  /** The record as the service sent it; absent for one that doesn't come from there. */
  originalResource?: object;
  /** "0-16x9" */
  imageAspectRatio: string;
  isPremium: boolean;
  isEntitled: boolean;
  cardStyle: CardStyle;
  seeAllTitle: string;
  /** Of grids: what stands below the pictures. */
  cardFooterSpacing?: unknown;
}

export interface NativeRailTextStyle {
  fontFamily?: string;
  fontSize: number;
  fontWeight: string;
  lineHeight: number;
  textColor: string;
}

export interface NativeCatalogRail {
  id: string;
  title: string;
  subtitle: string;
  titleStyle: NativeRailTextStyle;
  subtitleStyle: NativeRailTextStyle;
  layout: string;
  style: string;
  /** "0-16x9" */
  imageAspectRatio: string;
  containerType?: string;
  cardType?: string;
  containerLayout?: string;
  cardStyle: CardStyle;
  paddingTop: number;
  /** With the texts below the pictures. */
  paddingBottom: number;
  borderRadius?: number;
  leftPadding: number;
  interCardSpacing?: number;
  containerLeftPadding?: number;
  isSponsored: boolean;
  backgroundImageUrl: string;
  logoUrl: string;
  resources: NativeCatalogItem[];
}

/** What a list hands to the component that draws a card. */
export interface ListCellProps {
  /** The entry as the list was given it, and the ratio in which its card stands there: that of its rail ("0-16x9"). */
  data: NativeCatalogItem & { calculatedAspectRatio: string };
  /** In points. */
  resourceWidth: number;
  /** The card's place in its rail or grid. */
  index: number;
}
export const LIST_CELL = 'CollectionViewCell';
