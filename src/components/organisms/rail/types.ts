import type { ComponentType, ReactNode } from 'react';
import type { FlatList, FlatListProps, LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { ContainerRecord, ResourceRecord } from '../../../api';
import type { ImageType, NavigationTarget } from '../../../types';
import type { KsResourceCardProps } from '../../molecules/resource-card/types';
import type { GradientToken, SpacingToken } from '../../theme';
import type { HorizontalInsets } from './rail-measures';

export interface RailContainer extends ContainerRecord {
  nowPlayingResource?: ResourceRecord;
  upNextItem?: ResourceRecord;
}

/** What rails and banner rails have in common. */
export interface RailProps {
  data: RailContainer;
  /** Without it the rail measures itself. */
  listWidth?: number;
  listHorizontalPaddingOffset?: HorizontalInsets;
  /** The gap between cards whose card style names none. */
  resSeparatorWidth?: SpacingToken;
  /**
   * A rail is drawn again only when that would look different: another function alone is first called after the next
   * change of its data.
   */
  onPressResource?: (resource: KsResourceCardProps | ResourceRecord, navigateTo?: NavigationTarget) => void;
  /** Television: a card has the focus now. */
  onFocused?: (
    resource: KsResourceCardProps,
    containerIndex: number | undefined,
    container: RailContainer,
    index: number,
  ) => void;
  onLayoutCard?: (
    event: LayoutChangeEvent,
    resource: KsResourceCardProps,
    containerIndex: number | undefined,
    container: RailContainer,
    index: number,
  ) => void;
  renderResourceMeta?: (
    key: string,
    resource: KsResourceCardProps,
    metaTop?: number,
    container?: RailContainer,
  ) => ReactNode;
  didFinishPlayback?: boolean;
  /** The rail's place among its neighbours, from 0. */
  containerIndex?: number;
  /** Television: the first card of the first rail takes the focus when drawn. */
  enableFocusOnFirstItem?: boolean;
  enableSnapToInterval?: boolean;
  /** "16x9"; else the container's. */
  imageAspectRatio?: string;
  imageType?: ImageType;
  /** Whether the see-all entry closes the row as a tile; it's the section header's link in any case. */
  enableSeeAllCardAsTile?: boolean;
  CustomRenderItem?: ComponentType<KsResourceCardProps>;
  gradientProps?: GradientToken;

  isHorizontal?: boolean;
  hideSectionHeader?: boolean;
  sectionHeaderContainerStyle?: StyleProp<ViewStyle>;
  flatListContentContainerStyle?: StyleProp<ViewStyle>;
  flatListProps?: Partial<FlatListProps<ResourceRecord>>;
  getFlatListRef?: (list: FlatList<ResourceRecord>) => void;
}

export interface RailHandle {
  requestTVFocus: () => void;
}
