import type { ViewStyle } from 'react-native';
import type { SnapStyles } from './types';

/** A browser knows no snap interval: it stops where the items begin. A flick moves on by one item. */
export const horizontalSnap: SnapStyles = {
  list: (inset = 0) => ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: inset }) as ViewStyle,
  item: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};
