/*
 * Wraps the shared grid in a view that fills its parent, and hands a pressed record on in the form
 * that page handlers take. When something around it scrolls, the grid's own scrolling is off and
 * the wrapper's measured height becomes padding below the cards.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsGrid, type KsGridProps } from '../../components';
import type { PressHandler } from '../catalog/types';

export interface CatalogGridProps extends Omit<KsGridProps, 'onResourcePress' | 'contentContainerStyle'> {
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The grid stands in something else that scrolls. */
  customScrollHandling?: boolean;
  onResourcePress?: PressHandler;
}

/** Fills its place with a grid that asks for more when its end comes near. */
export function CatalogGrid({
  customScrollHandling = false,
  contentContainerStyle,
  onResourcePress,
  ...grid
}: CatalogGridProps) {
  // Stays 0 until the first layout, and for good when the grid scrolls itself; no padding is added
  // then.
  const [height, setHeight] = useState(0);
  // The caller's remaining properties are spread last, so they win over the ones set here.
  return (
    <View
      style={styles.wrapper}
      onLayout={customScrollHandling ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
    >
      <KsGrid
        scrollEnabled={!customScrollHandling}
        contentContainerStyle={[customScrollHandling && height > 0 && { paddingBottom: height }, contentContainerStyle]}
        shouldFocusOn1stItem
        enableFlashList
        onResourcePress={(resource) => onResourcePress?.({ resource })}
        {...grid}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wrapper: { width: '100%', height: '100%' } });
