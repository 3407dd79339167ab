import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { KsTabItemProps, TabIdentity } from '../../molecules/tab-item/types';
import type { TopTabsStyle } from '../../theme';

export type TopTab = TabIdentity & Partial<KsTabItemProps>;

export interface KsTopTabsProps {
  tabs: readonly TopTab[];
  selectedTabIndex?: number;
  /** Called with every press, also on the selected tab. */
  onSelectTab: (tab: TabIdentity, index: number) => void;
  styleConfig?: TopTabsStyle;
  /** The row scrolls and keeps the selected tab in view. */
  scrollable?: boolean;
  /** Without scrolling: all tabs share the row's width evenly. */
  handleAutoTabWidth?: boolean;
  tabItemViewStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  scrollWrapperStyle?: StyleProp<ViewStyle>;
  /** Each change brings the selected tab into view again. */
  scrollSelectedTabToken?: unknown;
}

export interface TabRoute {
  key: string;
  title: string;
  secondaryText?: string | number;
}

/** What the two components with pages have in common. */
export interface TabPagesProps {
  routes?: readonly TabRoute[];
  initialIndex?: number;
  onInitialIndexSet?: (index: number) => void;
  /** Every change of the selection, by press or by swipe. */
  onIndexChange?: (index: number) => void;
  scrollable?: boolean;
  handleAutoTabWidth?: boolean;
  tabItemViewStyle?: StyleProp<ViewStyle>;
  styleConfig?: TopTabsStyle;
  /** Key of `organisms.topTabs`. */
  tabStyleConfig?: string;
  tabContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  swipeEnabled?: boolean;
}

export type Scene = ReactNode;
