import { useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, type ViewProps } from 'react-native';
import { device } from '../../../platform/device';
import { FocusGuide, useRemoteEvents } from '../../../platform/focus';

/** By how much of its height an arrow key scrolls a text. */
const STEPS: Readonly<Record<string, number>> = { up: -0.5, down: 0.5 };

/** However much there is to say, the buttons below it stay in view, and on televisions one of them has the focus. */
export function ScrollingTexts({ style, scrollEnabled = !device.isTV, ...texts }: ScrollViewProps) {
  const list = useRef<ScrollView>(null);
  const place = useRef({ top: 0, height: 0 });
  // Apple televisions don't scroll where there's nothing to focus. Others would, and take the focus from the button.
  useRemoteEvents(({ eventType }) => {
    const { top, height } = place.current;
    if (STEPS[eventType]) list.current?.scrollTo({ y: Math.max(top + STEPS[eventType] * height, 0) });
  });
  return (
    <ScrollView
      {...texts}
      ref={list}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        place.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        place.current.height = nativeEvent.layout.height;
      }}
      style={styles.texts}
      contentContainerStyle={style}
    />
  );
}

/** Without a button the text itself has the focus: Android tells of no keys while nothing has it. */
export const LoneTexts = (texts: ViewProps) => (
  <FocusGuide style={styles.texts}>
    <ScrollingTexts {...texts} scrollEnabled />
  </FocusGuide>
);

const styles = StyleSheet.create({ texts: { flexGrow: 0, flexShrink: 1 } });
