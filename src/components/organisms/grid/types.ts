import type { ComponentType } from 'react';
import type { FlatListProps, StyleProp, ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import type { ImageType } from '../../../types';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import type { HorizontalInsets } from '../rail/rail-measures';

type PlainListSettings = Pick<
  FlatListProps<ResourceRecord>,
  | 'maxToRenderPerBatch'
  | 'windowSize'
  | 'initialNumToRender'
  | 'updateCellsBatchingPeriod'
  | 'removeClippedSubviews'
  | 'scrollEventThrottle'
>;

export interface KsGridProps extends PlainListSettings {
  data?: readonly ResourceRecord[];
  numColumns?: number;
  /** Cards that share a row's width; as many as there are columns. */
  noOfCardsVisible?: number;
  /** Between the cards of a row, in points. */
  resourceSeparatorWidth?: number;
  /** Between rows, in points; as wide as between cards when absent. */
  rowSeparatorWidth?: number;
  /** Key of `molecules.cards`. */
  cardTemplate?: string;
  hasFocusBorder?: boolean;
  /** Image kind, dash, ratio: "0-16x9". */
  imageAspectRatio?: string;
  /** The kind of picture where the cards' template names none; posters when absent. */
  imageType?: ImageType;
  showSectionHeader?: boolean;
  headerTitle?: string;
  headerTemplate?: string;
  listHorizontalPaddingOffset?: HorizontalInsets;
  /** Recycling list only. */
  listPaddingBottom?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Plain list only: an incomplete row stands in the middle. */
  centerUnevenRows?: boolean;
  /** Gets the record as it stands in `data`. */
  onResourcePress?: (resource: ResourceRecord, index: number, context?: unknown) => void;
  /** Television: a card has the focus now. */
  onFocused?: (resource: ResourceRecord, index: number) => void;
  /** Handed back with every press. */
  context?: unknown;
  onEndReached?: () => void;
  /** In visible lengths. */
  onEndReachedThreshold?: number;
  hasNextPage?: boolean;
  isLoading?: boolean;
  /** Television: the first card takes the focus when drawn. */
  shouldFocusOn1stItem?: boolean;
  scrollEnabled?: boolean;
  CustomRenderItem?: ComponentType<KsResourceCardProps>;
  /** Draws on a list that uses its cells again: for long lists that fill the screen. */
  enableFlashList?: boolean;
  onScroll?: FlatListProps<ResourceRecord>['onScroll'];
  keyboardShouldPersistTaps?: FlatListProps<ResourceRecord>['keyboardShouldPersistTaps'];
}
