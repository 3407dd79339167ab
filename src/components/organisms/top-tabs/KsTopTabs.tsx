import { ScrollView, StyleSheet, View } from 'react-native';
import { useOnLayoutState } from '../../../utils';
import { KsTabItem } from '../../molecules/tab-item/KsTabItem';
import { getTotalHorizontalPaddingValue, KsContainer, type TopTabsStyle, useTheme } from '../../theme';
import type { KsTopTabsProps } from './types';
import { useTabInView } from './use-tab-in-view';

const NO_STYLE: TopTabsStyle = {};
const DEFAULT_GAP = 8;

/** The width of each of so many tabs that share a row. */
export const getEqualTabWidth = (rowWidth: number, padding: number, gap: number, count: number): number =>
  rowWidth > 0 && count > 0 ? (rowWidth - padding - (count - 1) * gap) / count : 0;

/** A row of tabs: as wide as the screen, or scrolling. */
export function KsTopTabs({
  tabs,
  selectedTabIndex = 0,
  onSelectTab,
  styleConfig = NO_STYLE,
  scrollable = false,
  handleAutoTabWidth = true,
  tabItemViewStyle,
  style,
  scrollWrapperStyle,
  scrollSelectedTabToken,
}: KsTopTabsProps) {
  const theme = useTheme();
  const { padding, margin, justify = 'space-evenly', width = '100%' } = styleConfig;
  const gap = theme.sizes[styleConfig.gap ?? 'xs'] ?? theme.scale(DEFAULT_GAP);
  const sidePadding = getTotalHorizontalPaddingValue(padding, theme);
  const { size, onLayout } = useOnLayoutState();
  const view = useTabInView(selectedTabIndex, tabs.length, sidePadding || gap, scrollSelectedTabToken);

  const equalWidth = getEqualTabWidth(size?.width ?? 0, sidePadding, gap, tabs.length);
  const itemStyle = scrollable
    ? [styles.ownWidth, tabItemViewStyle]
    : [tabItemViewStyle, handleAutoTabWidth && { width: equalWidth }];

  const items = tabs.map((tab, index) => {
    const item = (
      <KsTabItem
        {...tab}
        key={tab.id}
        style={itemStyle}
        selectedTab={tabs[selectedTabIndex]}
        tabItemStyle={styleConfig.tabItemStyle}
        onPress={(pressed) => onSelectTab(pressed, index)}
      />
    );
    return scrollable ? (
      <View key={tab.id} onLayout={(event) => view.keepTab(index, event)}>
        {item}
      </View>
    ) : (
      item
    );
  });
  const row = (
    <KsContainer
      boxRole="tablist"
      padding={padding}
      margin={margin}
      onLayout={onLayout}
      style={[styles.row, { gap, justifyContent: justify, width }, style]}
    >
      {scrollable || size?.width ? items : null}
    </KsContainer>
  );
  if (!scrollable) return row;
  return (
    <ScrollView
      ref={view.scroller}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={view.onScroll}
      onLayout={view.onLayout}
      onContentSizeChange={view.onContentSizeChange}
      style={[styles.scroller, scrollWrapperStyle]}
      contentContainerStyle={[styles.content, { justifyContent: justify }]}
    >
      {row}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  ownWidth: { width: 'auto' },
  scroller: { width: '100%', flexGrow: 0 },
  content: { minWidth: '100%' },
});
