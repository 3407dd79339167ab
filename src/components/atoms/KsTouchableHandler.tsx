import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';

interface KsTouchableHandlerProps {
  onPress: () => void;
  /** What a tap does, for those who can't see the icon. */
  accessibilityLabel: string;
  children?: ReactNode;
}

/** Calls `onPress` for a completed tap on its children. */
export function KsTouchableHandler({ onPress, accessibilityLabel, children }: KsTouchableHandlerProps) {
  const tap = useTapGesture({ disableReanimated: true, onActivate: () => onPress() });
  return (
    <GestureDetector gesture={tap}>
      {/* Only taps reach it, so no remote control or keyboard may stop here. */}
      <View role="button" tabIndex={-1} accessibilityLabel={accessibilityLabel}>
        {children}
      </View>
    </GestureDetector>
  );
}
