/*
 * Draws a transparent view that grows to fill its host; `Background` is a component of its own
 * because its hook reads the store that `HostedRoot` provides above it.
 */
import { StyleSheet, View } from 'react-native';
import { HostedRoot, useHostedUtilities } from './HostedRoot';

function Background() {
  useHostedUtilities();
  return <View style={styles.background} />;
}

/** The background of a native rail. */
export const ContainerBackground = () => (
  <HostedRoot>
    <Background />
  </HostedRoot>
);

const styles = StyleSheet.create({ background: { flexGrow: 1, width: '100%', backgroundColor: 'transparent' } });
