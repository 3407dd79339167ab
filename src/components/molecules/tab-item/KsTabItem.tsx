/*
 * Picks a tab component by style key and renders it with unchanged props.
 */
import { type ComponentType, createElement, useState } from 'react';
import { KsCounterTabItem } from './KsCounterTabItem';
import { KsDefaultTabItem } from './KsDefaultTabItem';
import type { KsTabItemProps } from './types';

const tabItemRecord: Readonly<Record<string, ComponentType<KsTabItemProps>>> = {
  tabItemStyle1: KsDefaultTabItem,
  tabItemStyle2: KsDefaultTabItem,
  tabItemStyle3: KsDefaultTabItem,
  tabItemStyle4: KsDefaultTabItem,
  tabItemStyle5: KsCounterTabItem,
};

/**
 * The own-property check keeps inherited names such as "toString" from passing as styles.
 */
export const tabItemStyleSelector = (key?: string | null): ComponentType<KsTabItemProps> =>
  key && Object.hasOwn(tabItemRecord, key) ? tabItemRecord[key] : KsDefaultTabItem;

/** A selectable label. Its style key chooses how it's drawn, once for the item's whole life. */
export function KsTabItem(props: KsTabItemProps) {
  // A key that changes later still reaches the component as a property and selects another record
  // there.
  const [TabItem] = useState(() => tabItemStyleSelector(props.tabItemStyle));
  return createElement(TabItem, props);
}
