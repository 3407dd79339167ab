/*
 * Maps card style keys to the components that draw them. All of them take the same props, so a
 * caller can choose a card at run time and render the result without knowing which one it got.
 */
import type { ComponentType } from 'react';
import { KsChannelResourceCard1 } from './templates/KsChannelResourceCard1';
import { KsPlaceholderResourceCard } from './templates/KsPlaceholderResourceCard';
import { KsResourceCard1 } from './templates/KsResourceCard1';
import { KsResourceCard2 } from './templates/KsResourceCard2';
import { KsResourceCard3 } from './templates/KsResourceCard3';
import { KsResourceCard4 } from './templates/KsResourceCard4';
import { KsResourceCard5 } from './templates/KsResourceCard5';
import { KsResourceCard6 } from './templates/KsResourceCard6';
import { KsSeeAllResourceCard } from './templates/KsSeeAllResourceCard';
import type { CardTemplateProps } from './types';

/**
 * The selector accepts own keys only, so an inherited name such as 'toString' isn't taken for a
 * card. That key, null and an unlisted 'cardStyle9' all end at KsResourceCard1.
 */
export const cardStylesCards: Readonly<Record<string, ComponentType<CardTemplateProps>>> = {
  cardStyle1: KsResourceCard1,
  cardStyle2: KsResourceCard2,
  cardStyle3: KsResourceCard3,
  cardStyle4: KsResourceCard4,
  cardStyle5: KsResourceCard5,
  cardStyle6: KsResourceCard6,
  seeAllCardStyle1: KsSeeAllResourceCard,
  placeholderCardStyle1: KsPlaceholderResourceCard,
  channelResourceCardStyle1: KsChannelResourceCard1,
};

/** The component for a card style of the theme; an unknown one is drawn as the general card. */
export const cardStyleSelector = (key?: string | null): ComponentType<CardTemplateProps> =>
  key && Object.hasOwn(cardStylesCards, key) ? cardStylesCards[key] : KsResourceCard1;
