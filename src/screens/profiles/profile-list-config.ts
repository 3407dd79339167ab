import type { ScaledTheme } from '../../components';
import { device } from '../../platform/device';
import type { KsProfileListProps } from '../../profile';

/** The service takes more; the application offers no way to them. */
export const MAX_PROFILES = 5;

/** How the grid of an account's profiles is laid out on this screen. Low phones get smaller pictures, closer together. */
export function getProfileListConfig(theme: ScaledTheme, profileCount: number, isUltraCompact = false) {
  const { scale, selectDeviceType, sizes } = theme;
  const centred = { autoWidth: false, centerAddProfileFooter: true, centerContent: true, centerGrid: true };
  const handset = {
    ...centred,
    columns: 2,
    columnSpacing: scale(48),
    itemSpacing: scale(isUltraCompact ? 16 : 48),
    listHorizontalPaddingOffset: [sizes.xl ?? 0, sizes.xl ?? 0],
    avatarSize: isUltraCompact ? 90 : 110,
    // The tile for a new profile takes the free place of the last row, or stands below full rows.
    renderAddProfileInsideList: profileCount % 2 === 1,
  } satisfies Partial<KsProfileListProps>;
  const tablet = {
    ...centred,
    centerUnevenRows: true,
    columns: 3,
    columnSpacing: scale(48),
    itemSpacing: scale(48),
    listHorizontalPaddingOffset: [sizes.lg ?? 0, sizes.lg ?? 0],
    avatarSize: 110,
    renderAddProfileInsideList: true,
  } satisfies Partial<KsProfileListProps>;
  // All of them side by side: no arrow key leads past a profile.
  if (device.isTV) return { ...tablet, columns: MAX_PROFILES };
  return selectDeviceType<Partial<KsProfileListProps>>({ Medium: tablet }, handset);
}
