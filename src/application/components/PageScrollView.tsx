import type { Ref } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';
import { ColumnScrollView } from './ColumnScrollView';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/**
 * Scrolls what stands below the bar of a page. On a television the focus comes back there from the bar to where it was,
 * also where nothing that can have it lies straight below.
 */
export function PageScrollView(props: Props) {
  const page = <ColumnScrollView {...props} />;
  if (!device.isTV) return page;
  return (
    <FocusGuide autoFocus style={styles.fill}>
      {page}
    </FocusGuide>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
