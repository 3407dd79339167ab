import { createNativeStackNavigator, type NativeStackNavigatorProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { device } from '../device';

/** From the first touch of a double press to the second. */
const DOUBLE_PRESS_MS = 400;
let last = { page: '', at: Number.NEGATIVE_INFINITY };

/** Many people press everything twice. The second press was never meant for a page that the first has led to. */
const isLost = (page: string, { nativeEvent: { timestamp } }: GestureResponderEvent) => {
  const isOther = page !== last.page && timestamp - last.at < DOUBLE_PRESS_MS;
  last = { page: isOther ? last.page : page, at: timestamp };
  return isOther;
};

const Page = ({ route, children }: { route: { key: string }; children: ReactNode }) => (
  <View style={styles.page} onStartShouldSetResponderCapture={(event) => isLost(route.key, event)}>
    {children}
  </View>
);

/** A navigator of pages that lie above each other. */
export const createPageStack = (() => {
  const stack = createNativeStackNavigator();
  if (device.isTV) return stack; // nobody touches it
  const Navigator = stack.Navigator as ComponentType<Partial<NativeStackNavigatorProps>>;
  return { ...stack, Navigator: (props: object) => <Navigator {...props} screenLayout={Page} /> };
}) as unknown as typeof createNativeStackNavigator;

const styles = StyleSheet.create({ page: { flex: 1 } });
