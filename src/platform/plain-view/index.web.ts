import { StyleSheet, unstable_createElement } from 'react-native-web';
import type { PlainViewProps } from './types';

export type { PlainViewProps } from './types';

/**
 * A view without touch, layout events and reference. Preparing those takes a view most of its time, and a rail of cards
 * has a hundred boxes that use none of them.
 */
export const PlainView = ({ style, children }: PlainViewProps) =>
  unstable_createElement('div', { style: [styles.view$raw, style], children });

const styles = StyleSheet.create({
  // The same rules as those of every view, which the name makes one class.
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  } as object,
});
