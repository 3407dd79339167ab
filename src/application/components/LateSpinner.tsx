import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from './LoadingSpinner';

/** Most waits are over by then. */
const PATIENCE_MS = 300;

/** Tells of a wait that's long enough to be noticed. What lies below can be touched. */
export function LateSpinner() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <LoadingSpinner isLoading={isDue} backgroundColor="transparent" />
    </View>
  );
}
