import type { ComponentType, ReactElement, Ref } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../api';
import type { KsListProps, SpacingToken } from '../../components';
import type { PressContext, ResourcePressArgs } from '../../navigation';
import type { ContainerType } from '../../types';
import type { FocusEffectHook } from '../browse-config';

interface ContainerRefreshConfig {
  refreshIntervalMs?: number;
  refreshOnFocus?: boolean;
}

export type RefreshContainersConfig = Partial<Record<ContainerType, ContainerRefreshConfig>>;

/** Whom presses of a page go to before the application's browse controller. */
export type PressHandler = (args: ResourcePressArgs) => void;

/** How the rails and grids of a catalog are laid out. */
export interface RowLayout {
  /** The gap between cards. */
  cardsItemSeparatorWidth?: SpacingToken;
  /** Left and right, in points. */
  listHorizontalPaddingOffset?: number[];
  /** The same for grids, when theirs differs. */
  gridHorizontalPaddingOffset?: number[];
  gridRowSeparatorWidth?: number;
  /** An image kind and ratio: "0-16x9". */
  gridImageAspectRatio?: string;
  gridSectionHeaderTemplate?: string;
  enableSeeAllCardAsTile?: boolean;
  /** The catalog stands in something else that scrolls. */
  customScrollHandling?: boolean;
  /** The gap between rows. */
  itemSeparatorHeight?: SpacingToken;
  /** How often the containers of a kind are asked for again. */
  refreshContainersConfig?: RefreshContainersConfig;
}

/** How the banner carousels move. */
export interface BannerMotion {
  autoPlay?: boolean;
  autoPlayInterval?: number;
  loop?: boolean;
  enableOpacityHeroBanner?: boolean;
}

export type CatalogHandle = FlatList<ContainerRecord>;

export interface CatalogProps extends RowLayout, BannerMotion {
  data?: ContainerRecord[];
  style?: StyleProp<ViewStyle>;
  catalogContentContainerStyle?: StyleProp<ViewStyle>;
  /** Television: a grid's card has the focus now. */
  onFocused?: (resource: ResourceRecord, index: number) => void;
  renderResourceMeta?: KsListProps['renderResourceMeta'];
  /** Takes the presses in rails; those in grids go to the browse controller. */
  onCustomResourcePress?: PressHandler;
  /** The kind of page, told with each press. */
  context?: PressContext;
  loadMore?: () => void;
  /** How near the end more is asked for, in visible heights. */
  endThreshold?: number;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Above the first row. A component that's made anew at each drawing begins anew too: give an element then. */
  HeaderComponent?: ComponentType | ReactElement;
  /** Below the last row. */
  CatalogLoaderComponent?: ComponentType | ReactElement;
  useFocusEffect?: FocusEffectHook;
  /** The list that scrolls. */
  ref?: Ref<CatalogHandle>;
}
