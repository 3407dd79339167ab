import { memo, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { cubicBezier, MovingView } from '../../../platform/animation';
import { Text, type TextProps } from '../../atoms/Text';

export interface KsCollapsibleAnimatedTextProps extends TextProps {
  /** Shows the whole text in place of `numberOfLines`. */
  expanded?: boolean;
  /** Milliseconds. */
  duration?: number;
  disableAnimation?: boolean;
  children?: ReactNode;
}

const EASE_OUT = cubicBezier(0.215, 0.61, 0.355, 1);

/** A text that grows to its full length and shrinks back to some lines. */
export const KsCollapsibleAnimatedText = memo(function CollapsibleAnimatedText({
  expanded = false,
  duration = 220,
  disableAnimation = false,
  numberOfLines,
  ...text
}: KsCollapsibleAnimatedTextProps) {
  // The box around the text follows its height; until that is known the text has its own.
  const [height, setHeight] = useState<number>();
  const follow = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  const content = <Text {...text} numberOfLines={expanded ? undefined : numberOfLines} />;
  if (disableAnimation) return content;
  return (
    <MovingView
      style={[
        styles.clip,
        {
          height,
          transitionProperty: 'height',
          transitionDuration: duration,
          transitionTimingFunction: EASE_OUT,
        },
      ]}
    >
      <View style={height !== undefined && styles.free} onLayout={follow}>
        {content}
      </View>
    </MovingView>
  );
});

const styles = StyleSheet.create({
  clip: { alignSelf: 'stretch', overflow: 'hidden' },
  // Devices measure a text no higher than the box that it's in: in the flow it could never outgrow that.
  free: { position: 'absolute', top: 0, right: 0, left: 0 },
});
