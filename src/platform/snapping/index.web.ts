import type { ViewStyle } from 'react-native';
import type { PagerStyle, SnapStyles } from './types';

/** A browser knows no snap interval: it stops where the items begin. A flick moves on by one item. */
export const horizontalSnap: SnapStyles = {
  list: (inset = 0) => ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: inset }) as ViewStyle,
  item: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};

/** A browser scrolls also what is only hidden, as soon as something in there gets the focus. */
export const pagerBox = { overflow: 'clip' } as object as PagerStyle;
