import { useContext } from 'react';
import { type EdgeInsets, initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** The device's safe margins, also below roots that measure none themselves. */
export function useKsSafeAreaInsets(): { insets: EdgeInsets } {
  return { insets: useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? NO_INSETS };
}
