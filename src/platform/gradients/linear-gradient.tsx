import { useState } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { cssGradient, needsSize } from './css-gradient';
import type { Gradient } from './types';

export interface LinearGradientProps extends Gradient, ViewProps {}

/** Makes the view that fills its background with one linear gradient; the hosts differ in the name of the style. */
export const linearGradient =
  (styleName: 'backgroundImage' | 'experimental_backgroundImage') =>
  ({ colors, locations, angle, useAngle, start, end, style, onLayout, ...viewProps }: LinearGradientProps) => {
    const [size, setSize] = useState<{ width: number; height: number }>();
    const gradient = { colors, locations, angle, useAngle, start, end };
    const measured = needsSize(gradient);
    const background = { [styleName]: cssGradient(gradient, size?.width, size?.height) } as ViewStyle;
    return (
      <View
        {...viewProps}
        style={[background, style]}
        onLayout={
          measured
            ? (event) => {
                const { width, height } = event.nativeEvent.layout;
                if (width > 0 && height > 0) setSize({ width, height });
                onLayout?.(event);
              }
            : onLayout
        }
      />
    );
  };
