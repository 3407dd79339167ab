/*
 * Chooses the component for a style key and passes all props through unchanged. The key travels
 * along because the cards use it again to find their style record.
 */
import type { ComponentType } from 'react';
import { KsProfileAttributeCard1 } from './KsProfileAttributeCard1';
import { KsProfileAttributeCard2 } from './KsProfileAttributeCard2';
import { KsProfileAttributeCard3 } from './KsProfileAttributeCard3';
import { KsProfileAttributeCard4 } from './KsProfileAttributeCard4';
import { KsProfileAttributeCard5 } from './KsProfileAttributeCard5';
import type { KsProfileAttributeCardProps } from './types';

/**
 * The sixth key shares the first component, which tells the two apart by the key itself. Adding a
 * look means adding its key here.
 */
const profileAttributeCardStyles: Readonly<Record<string, ComponentType<KsProfileAttributeCardProps>>> = {
  profileAttributeCard1: KsProfileAttributeCard1,
  profileAttributeCard2: KsProfileAttributeCard2,
  profileAttributeCard3: KsProfileAttributeCard3,
  profileAttributeCard4: KsProfileAttributeCard4,
  profileAttributeCard5: KsProfileAttributeCard5,
  profileAttributeCard6: KsProfileAttributeCard1,
};

/** One attribute of a viewer's profile, to be changed, in the look that the style key names. */
export function KsProfileAttributeCard(props: KsProfileAttributeCardProps) {
  // A missing key and one that isn't in the table both end at the first card.
  const Card = profileAttributeCardStyles[props.styleKey ?? ''] ?? KsProfileAttributeCard1;
  return <Card {...props} />;
}
