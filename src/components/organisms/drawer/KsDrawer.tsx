import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { FocusGuide } from '../../../platform/focus';
import { type FocusGroupHandle, KsNativeFocusGuideWrapper } from '../../atoms/tv-focus/KsNativeFocusGuideWrapper';
import { DrawerItem } from '../../molecules/drawer-item/DrawerItem';
import type { DrawerMenuItem } from '../../molecules/drawer-item/types';
import { type DrawerStatus, updateCollapsedDrawerWidth, useDrawerStore } from '../../shared/drawer-store';
import { useKsSafeAreaInsets } from '../../shared/use-ks-safe-area-insets';
import {
  type ColorToken,
  type GradientToken,
  getPaddingStyle,
  getSizeFromPercentage,
  KsLinearGradients,
  useTheme,
} from '../../theme';

const DEFAULT_COLLAPSED_WIDTH_PERCENTAGE = 6;
const DEFAULT_EXPANDED_WIDTH_PERCENTAGE = 20;
/** The first item only stands above it. */
const DEFAULT_POSITION = 1;
const NO_PADDING = ['zero', 'zero', 'zero', 'zero'] as const;

export interface DrawerHeaderProps {
  isDrawerOpen: boolean;
  onFocus: () => void;
  onBlur: () => void;
}

export interface KsDrawerProps {
  adaptedMenus: readonly DrawerMenuItem[];
  onTabPress?: (item: DrawerMenuItem) => void;
  selectedTab?: { id?: string };
  backgroundColor?: ColorToken;
  /** Lies over the whole window while the drawer is open. */
  backgroundGradient?: GradientToken;
  collapsedDrawerWidthPercentage?: number;
  expandedDrawerWidthPercentage?: number;
  DrawerHeaderItem?: ComponentType<DrawerHeaderProps>;
  DrawerFooterItem?: ComponentType;
  RightHeaderIconItem?: ComponentType;
  headerWrapperStyle?: StyleProp<ViewStyle>;
  applyCenterAlignment?: boolean;
  alwaysShowText?: boolean;
  getDrawerItemRef?: (view: View | null) => void;
}

const nothing = () => {};

type ItemHeights = Readonly<Record<DrawerStatus, Readonly<Record<number, number>>>>;

/** The television's menu: a strip of icons that opens when the focus comes. */
export function KsDrawer({
  adaptedMenus,
  onTabPress,
  selectedTab,
  backgroundColor,
  backgroundGradient,
  collapsedDrawerWidthPercentage,
  expandedDrawerWidthPercentage = DEFAULT_EXPANDED_WIDTH_PERCENTAGE,
  DrawerHeaderItem,
  DrawerFooterItem,
  RightHeaderIconItem,
  headerWrapperStyle,
  applyCenterAlignment = false,
  alwaysShowText = false,
  getDrawerItemRef,
}: KsDrawerProps) {
  const theme = useTheme();
  const window = useWindowDimensions();
  const drawerStatus = useDrawerStore((state) => state.drawerStatus);
  const currentTab = useDrawerStore((state) => state.currentTab);
  const isOpen = drawerStatus === 'open';

  const collapsed = collapsedDrawerWidthPercentage ?? DEFAULT_COLLAPSED_WIDTH_PERCENTAGE;
  // Pages keep clear of a drawer that's there but has no width, too.
  const reserved = getSizeFromPercentage(collapsed || DEFAULT_COLLAPSED_WIDTH_PERCENTAGE, window.width);
  useEffect(() => updateCollapsedDrawerWidth(reserved), [reserved]);

  const group = useRef<FocusGroupHandle>(null);
  useEffect(() => {
    if (!isOpen) return;
    void group.current?.focusLastElement().then((isDone) => {
      if (!isDone) void group.current?.focusFirstElement();
    });
  }, [isOpen]);

  const { updateDrawerStatus } = useDrawerStore.getState();
  const open = useCallback(() => {
    if (useDrawerStore.getState().drawerStatus === 'closed') updateDrawerStatus('open');
  }, [updateDrawerStatus]);
  const close = useCallback(() => updateDrawerStatus('closed'), [updateDrawerStatus]);
  const press = (item: DrawerMenuItem) => {
    close();
    onTabPress?.(item);
  };

  const [headerBottom, setHeaderBottom] = useState(0);
  // An item may be lower while the drawer is closed.
  const [itemHeights, setItemHeights] = useState<ItemHeights>({ open: {}, closed: {} });
  const measureItem = (index: number, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setItemHeights((known) => ({ ...known, [drawerStatus]: { ...known[drawerStatus], [index]: layout.height } }));
  const heightAt = (index: number) => itemHeights[drawerStatus][index] ?? itemHeights.closed[index] ?? 0;
  const itemsHeight = adaptedMenus.reduce((height, _, index) => height + heightAt(index), 0);
  const isCentred = applyCenterAlignment && headerBottom > 0 && itemsHeight > 0;
  // More than fit between the margins of the screen begin at the upper one, and scroll.
  const { insets } = useKsSafeAreaInsets();
  const marginBottom = Math.max((window.height - itemsHeight) / 2, insets.top) - headerBottom;

  const hasGradient = backgroundGradient && theme.gradients?.[backgroundGradient]?.[0]?.colors?.length;
  const { padding = NO_PADDING } = theme.organisms.drawer ?? {};
  return (
    <View
      ref={getDrawerItemRef}
      style={[
        styles.drawer,
        {
          width: getSizeFromPercentage(isOpen ? expandedDrawerWidthPercentage : collapsed, window.width),
          backgroundColor: backgroundColor && theme.colors[backgroundColor],
          paddingTop: theme.spacings.md,
        },
        getPaddingStyle(padding, theme),
      ]}
    >
      {isOpen && hasGradient ? (
        <KsLinearGradients gradientToken={backgroundGradient} style={[styles.gradient, { width: window.width }]} />
      ) : null}
      <FocusGuide trapFocusLeft trapFocusUp trapFocusDown style={styles.fill}>
        <KsNativeFocusGuideWrapper ref={group} onWrapperFocus={open} onWrapperBlur={close} style={styles.fill}>
          {isOpen && RightHeaderIconItem ? <RightHeaderIconItem /> : null}
          <FlatList
            data={adaptedMenus}
            extraData={[drawerStatus, currentTab, selectedTab, alwaysShowText]}
            keyExtractor={({ name }, position) => `${name}-${position}`}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={isCentred && { paddingBottom: insets.bottom }}
            initialNumToRender={adaptedMenus.length}
            ListHeaderComponent={
              <View
                style={[headerWrapperStyle, isCentred && { marginBottom }]}
                onLayout={({ nativeEvent: { layout } }) => setHeaderBottom(layout.y + layout.height)}
              >
                {DrawerHeaderItem ? <DrawerHeaderItem isDrawerOpen={isOpen} onFocus={open} onBlur={nothing} /> : null}
              </View>
            }
            renderItem={({ item, index }) => (
              <DrawerItem
                item={item}
                position={index}
                drawerStatus={drawerStatus}
                isActive={currentTab === item.name}
                selectedTab={selectedTab}
                alwaysShowText={alwaysShowText}
                isFromDrawer
                isDefaultFocusableElement={index === DEFAULT_POSITION}
                onItemFocus={open}
                onItemPress={press}
                onLayout={(event) => measureItem(index, event)}
              />
            )}
          />
          {DrawerFooterItem ? <DrawerFooterItem /> : null}
        </KsNativeFocusGuideWrapper>
      </FocusGuide>
    </View>
  );
}

const styles = StyleSheet.create({
  drawer: { position: 'absolute', top: 0, bottom: 0, left: 0, zIndex: 1 },
  gradient: { position: 'absolute', top: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  fill: { flex: 1 },
});
