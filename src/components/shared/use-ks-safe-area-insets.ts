import { useContext, useMemo } from 'react';
import { type EdgeInsets, initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from '../../platform/device';
import { useTheme } from '../theme';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };
/** Televisions may cut off the edges of the picture, and few of them say so. */
const TELEVISION_MARGIN = 48;

/** The device's safe margins, also below roots that measure none themselves. */
export function useKsSafeAreaInsets(): { insets: EdgeInsets } {
  const { scale } = useTheme();
  const insets = useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? NO_INSETS;
  const least = device.isTV ? scale(TELEVISION_MARGIN) : 0;
  return useMemo(() => {
    const { top, right, bottom, left } = insets;
    const atLeast = (inset: number) => Math.max(inset, least);
    return { insets: { top: atLeast(top), right: atLeast(right), bottom: atLeast(bottom), left: atLeast(left) } };
  }, [insets, least]);
}
