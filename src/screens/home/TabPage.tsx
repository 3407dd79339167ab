import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/**
 * Holds a main tab. In the browser the others stay where they are below the shown one, so that they keep their places:
 * they must be out of reach for keyboards and screen readers, though.
 */
export function TabPage({ route, children }: Props) {
  const isShown = useNavigationState(({ routes, index }) => routes[index].key === route.key);
  return (
    <View aria-hidden={!isShown} style={[styles.page, !isShown && hidden]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
// only browsers know it; devices take other tabs off the screen themselves
const hidden = { visibility: 'hidden' } as ViewStyle;
