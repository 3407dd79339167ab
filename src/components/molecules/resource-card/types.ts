import type { ComponentType, ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import type { ImageType, NavigationTarget } from '../../../types';
import type { ResourceEntitlementStatus } from '../../events';
import type { CardStyle } from '../../functions';
import type { GradientToken, RadiusToken, TokenShorthand } from '../../theme';
import type { PreComputedCardStyle } from './card-look';

/** A content record, spread, with what the list says about the card that shows it. */
export interface KsResourceCardProps extends Partial<ResourceRecord> {
  cardStyle: CardStyle;
  /** Width of the whole card. */
  resourceWidth?: number;
  /** "16x9" */
  imageAspectRatio?: string;
  resourceImageType?: ImageType;
  /** Counts from 0. */
  cardIndex?: number;
  containerType?: string;
  containerLayout?: string;
  isNowPlaying?: boolean;
  isUpNext?: boolean;
  didFinishPlayback?: boolean;
  isFullyWatched?: boolean;
  getUpNextTitle?: () => string | undefined;
  /** Texts for the main footer. */
  getSubTitle?: () => string | undefined;
  getMetadata?: () => string | undefined;
  /** Draws the texts over the picture of the big cards. */
  renderResourceMeta?: (key: string, props: KsResourceCardProps) => ReactNode;
  seeAllTitle?: string;
  onPress?: (resource: KsResourceCardProps, navigateTo?: NavigationTarget) => void;
  /** Television only. */
  onFocus?: (resource: KsResourceCardProps) => void;
  onLayout?: (event: LayoutChangeEvent, resource: KsResourceCardProps) => void;
  setRef?: (card: View | null) => void;
  hasTVPreferredFocus?: boolean;
  interCardSpacing?: number;
  gradientProps?: GradientToken;
  /** An opacity that follows the list's scroll position. */
  animatedOpacityStyle?: StyleProp<ViewStyle>;

  // What the list has worked out for all of its cards. Each is given or left out for the whole life of a card.
  CardComponent?: ComponentType<CardTemplateProps>;
  preComputedStyle?: PreComputedCardStyle;
  preComputedPremiumStatus?: ResourceEntitlementStatus;
}

/** The record as overlays and footers read it. */
export type CardRecord = Omit<KsResourceCardProps, 'cardStyle'>;

/** What a card template draws: the card's own properties, with the sizes and states that the card found. */
export interface CardTemplateProps extends KsResourceCardProps {
  isFocused?: boolean;
  isEntitled?: boolean;
  magnifiedResourceWidth?: number;
  magnifiedImageWidth?: number;
  imageWidth?: number;
  magnifyResourceImage?: number;
  borderRadius?: TokenShorthand<RadiusToken>;
  imageBorderRadius?: TokenShorthand<RadiusToken>;
  decorators?: readonly string[];
}

export interface ResourceFooterProps {
  /** The record, as the card received it. */
  resource: CardRecord;
  /** Names a record of the theme's footers. */
  footerTemplate?: string;
  /** Television: the card has the focus. */
  focused: boolean;
  resourceWidth?: number;
  decorators?: readonly string[];
  showOnlyOnFocus?: boolean;
  getMetadata?: () => string | undefined;
  getSubTitle?: () => string | undefined;
}
