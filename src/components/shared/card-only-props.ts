import type { ResourceRecord } from '../../api';

/**
 * What lists and cards add to a content record on its way to the screen. Whoever takes a pressed record further
 * removes these from it.
 */
export const CARD_ONLY_PROP_KEYS = [
  'cardIndex',
  'cardStyle',
  'resourceWidth',
  'imageAspectRatio',
  'resourceImageType',
  'interCardSpacing',
  'containerType',
  'containerLayout',
  'gradientProps',
  'animatedOpacityStyle',
  'isNowPlaying',
  'isUpNext',
  'didFinishPlayback',
  'hasTVPreferredFocus',
  'preComputedStyle',
  'preComputedPremiumStatus',
  'CardComponent',
  'renderResourceMeta',
  'setRef',
  'onPress',
  'onFocus',
  'onLayout',
] as const;

/** The record of a pressed card as the service describes it. */
export function withoutCardProps(card: object): ResourceRecord {
  const record: Record<string, unknown> = { ...card };
  for (const key of CARD_ONLY_PROP_KEYS) delete record[key];
  return record as unknown as ResourceRecord;
}
