import { device } from '../../../platform/device';

/** Left and right inset of a rail's row, in points. */
export type HorizontalInsets = readonly number[];

interface Layout {
  insets?: HorizontalInsets;
  containerLayout?: string;
}

/** A banner row that starts inset and ends flush: on handsets its banners stand in the middle. */
export const isInsetBanner = ({ insets, containerLayout }: Layout): boolean =>
  !device.isTV && containerLayout === 'banner' && (insets?.[0] ?? 0) > 0 && !insets?.[1];

interface UsableWidth extends Layout {
  width: number;
  separator: number;
  /** Inset banners whose neighbours fade are a gap wider. */
  addsSeparator?: boolean;
}

/** What is left of a rail's width for its cards. */
export function getUsableWidth({ width, separator, addsSeparator, ...layout }: UsableWidth): number {
  const [left = 0, right = 0] = layout.insets ?? [];
  if (isInsetBanner(layout)) return width - 2 * left + (addsSeparator ? separator : 0);
  return width - left - (right || separator);
}

/** Card width for so many cards across; a fraction shows a part of the next card. */
export const calculateResourceWidth = (width: number, cardsVisible: number, separator: number): number =>
  cardsVisible > 1 ? (width - (cardsVisible - 1) * separator) / cardsVisible : width;

interface ContentPadding extends Layout {
  separator: number;
  cardsVisible: number;
  resourceWidth: number;
  snaps?: boolean;
}

export function getContentPadding({ separator, cardsVisible, resourceWidth, snaps, ...layout }: ContentPadding): {
  paddingLeft?: number;
  paddingRight: number;
} {
  const { insets } = layout;
  const [left = 0, right = 0] = insets ?? [];
  const centred = isInsetBanner(layout);
  if (centred && cardsVisible === 1) return { paddingLeft: left, paddingRight: left };

  const paddingLeft = insets && left + (device.isTV && layout.containerLayout === 'banner' ? separator / 2 : 0);
  // The last card can come to rest at the start too.
  if (snaps && resourceWidth && separator) return { paddingLeft, paddingRight: left > 0 ? resourceWidth : 0 };
  return { paddingLeft, paddingRight: right || (centred ? 0 : separator) };
}
