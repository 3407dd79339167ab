import { LegendList } from '@legendapp/list/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

export type { LegendListRenderItemProps as RecyclingItem } from '@legendapp/list/react-native';

/** The list itself hides its bar from some browsers only. */
const WITHOUT_BAR = { scrollbarWidth: 'none' } as ViewStyle;

/** A browser's list would hand what it doesn't know to the page's element. */
export function RecyclingList<Item>({
  keyboardShouldPersistTaps: _onlyOnDevices,
  style,
  ...list
}: ComponentProps<typeof LegendList<Item>>) {
  const styles = StyleSheet.flatten([style, list.showsVerticalScrollIndicator === false && WITHOUT_BAR]);
  return (
    <LegendList<Item>
      {...(list as ComponentProps<typeof LegendList<Item>>)}
      // Pages keep their places while a window changes. The list would move its own once more.
      maintainVisibleContentPosition={false}
      style={styles}
    />
  );
}
