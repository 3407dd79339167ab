import type { StyleProp, ViewStyle } from 'react-native';

export interface TabIdentity {
  id: string;
  name: string;
}

export interface KsTabItemProps extends TabIdentity {
  /** The item is selected when it has this one's `id`. */
  selectedTab?: { id: string };
  /** Key of `molecules.tabItems`, and of the way to draw it. */
  tabItemStyle?: string;
  onPress?: (tab: TabIdentity) => void;
  showFocusBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Such as a count; the counter style alone shows it. */
  secondaryText?: string | number;
}
