import { LegendList } from '@legendapp/list/react-native';
import type { ComponentProps } from 'react';

export type { LegendListRenderItemProps as RecyclingItem } from '@legendapp/list/react-native';

/** A browser's list would hand what it doesn't know to the page's element. */
export function RecyclingList<Item>({
  keyboardShouldPersistTaps: _onlyOnDevices,
  ...list
}: ComponentProps<typeof LegendList<Item>>) {
  return <LegendList<Item> {...(list as ComponentProps<typeof LegendList<Item>>)} />;
}
