import { useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import KsNativeFocusableElement from '../../atoms/tv-focus/KsNativeFocusableElement';
import type { DrawerStatus } from '../../shared/drawer-store';
import type { SpacingToken, TokenShorthand } from '../../theme';
import { useFocusStyles } from './focused-style';
import { IconDrawerItem } from './IconDrawerItem';
import type { DrawerMenuItem } from './types';

export interface DrawerItemProps {
  item: DrawerMenuItem;
  /** Without it nobody hears of presses and focus. */
  position?: number;
  drawerStatus?: DrawerStatus;
  /** The item's page is shown. */
  isActive?: boolean;
  onItemPress?: (item: DrawerMenuItem, position: number) => void;
  onItemFocus?: (position: number) => void;
  onItemBlur?: () => void;
  selectedTab?: { id?: string };
  /** The item at this position takes the focus when drawn. */
  selectedTabPosition?: number;
  isDefaultFocusableElement?: boolean;
  /** The closed drawer doesn't show the focus. */
  isFromDrawer?: boolean;
  clearFocusOnPress?: boolean;
  alwaysShowText?: boolean;
  enableActiveTextColor?: boolean;
  enableScaleAnimation?: boolean;
  iconTextGap?: SpacingToken;
  itemPadding?: TokenShorthand<SpacingToken>;
  onLayout?: (event: LayoutChangeEvent) => void;
  setRef?: (view: View | null) => void;
}

/** One entry of the television's menu. */
export function DrawerItem({
  item,
  position,
  drawerStatus,
  isActive = false,
  onItemPress,
  onItemFocus,
  onItemBlur,
  selectedTab,
  selectedTabPosition,
  isDefaultFocusableElement,
  isFromDrawer = false,
  clearFocusOnPress = true,
  alwaysShowText = false,
  enableActiveTextColor = false,
  enableScaleAnimation = false,
  iconTextGap,
  itemPadding,
  onLayout,
  setRef,
}: DrawerItemProps) {
  const [isFocused, setIsFocused] = useState(false);
  const styles = useFocusStyles();
  const isOpen = drawerStatus === 'open';
  return (
    <KsNativeFocusableElement
      testID={item.name}
      role="button"
      // a native view knows no other name for it
      accessibilityLabel={item.name}
      focusable
      isSelected={selectedTab?.id !== undefined && selectedTab.id === item.id}
      enableFocusStyle={!isFromDrawer || isOpen}
      style={styles.resting}
      focusedStyle={styles.focused}
      enableScaleAnimation={enableScaleAnimation}
      animationDuration={0}
      hasTVPreferredFocus={selectedTabPosition !== undefined && selectedTabPosition === position}
      isDefaultFocusableElement={isDefaultFocusableElement}
      clearFocusOnPress={clearFocusOnPress}
      onFocus={() => {
        if (position !== undefined) onItemFocus?.(position);
        setIsFocused(true);
      }}
      onBlur={() => {
        onItemBlur?.();
        setIsFocused(false);
      }}
      onPress={() => {
        if (position === undefined) return;
        onItemPress?.(item, position);
        if (!clearFocusOnPress) return;
        setIsFocused(false);
        onItemBlur?.();
      }}
      onLayout={onLayout}
      setRef={setRef}
    >
      <IconDrawerItem
        item={item}
        isFocused={isFocused}
        isActive={isActive}
        showsText={isOpen || alwaysShowText}
        enableActiveTextColor={enableActiveTextColor}
        iconTextGap={iconTextGap}
        itemPadding={itemPadding}
      />
    </KsNativeFocusableElement>
  );
}
