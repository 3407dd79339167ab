import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';

/** Calls `onPress` for a completed tap on its children. */
export function KsTouchableHandler({ onPress, children }: { onPress: () => void; children?: ReactNode }) {
  const tap = useTapGesture({ disableReanimated: true, onActivate: () => onPress() });
  return (
    <GestureDetector gesture={tap}>
      <View>{children}</View>
    </GestureDetector>
  );
}
