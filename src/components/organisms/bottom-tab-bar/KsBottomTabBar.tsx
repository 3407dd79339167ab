/*
 * Lays out the tabs in a row and marks the one at the current index as selected. Presses go
 * straight to the caller's handler, and the selection moves only when a new index comes back. One
 * theme record styles both the bar and its items.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type BottomTabBarStyle, KsContainer, useTheme } from '../../theme';
import { type BottomTab, type BottomTabItemProps, KsBottomTabItem } from './KsBottomTabItem';

const NO_STYLE: BottomTabBarStyle = {};

export interface KsBottomTabBarProps extends Pick<BottomTabItemProps, 'onSelectTab' | 'renderCustomTabImage'> {
  tabs: readonly BottomTab[];
  currentIndex: number;
  tabItemViewStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The application's main tabs. The caller keeps the selection. */
export function KsBottomTabBar({
  tabs,
  currentIndex,
  onSelectTab,
  renderCustomTabImage,
  tabItemViewStyle,
  style,
}: KsBottomTabBarProps) {
  const look = useTheme().organisms.bottomTabBar ?? NO_STYLE;
  // The names serve as keys and must be unique. An index outside the list selects no tab. The
  // caller's style comes last and can override direction and spacing.
  return (
    <KsContainer
      boxRole="tablist"
      backgroundColorToken={look.backgroundColor}
      padding={look.padding}
      margin={look.margin}
      radiusToken={look.radius}
      style={[{ flexDirection: 'row', justifyContent: look.justify ?? 'space-evenly' }, style]}
    >
      {tabs.map((tab, index) => (
        <KsBottomTabItem
          {...tab}
          key={tab.name}
          index={index}
          selected={index === currentIndex}
          onSelectTab={onSelectTab}
          tabItemStyle={look}
          renderCustomTabImage={renderCustomTabImage}
          style={tabItemViewStyle}
        />
      ))}
    </KsContainer>
  );
}
