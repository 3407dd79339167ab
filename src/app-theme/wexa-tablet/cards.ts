/*
 * Builds the tablet card templates in two ways: several are handset templates with differences
 * applied, while the hero card is written out in full. The final satisfies checks the whole
 * record.
 */
import type { CardTemplate } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { cards as handsetCards } from '../wexa-handset/cards';
import type { Names } from './tokens';

/**
 * heroCardTemplate comes after the spread, so it replaces a handset entry of that name outright
 * and inherits none of its fields. Moving it above the spread could let the handset version win.
 * Its active and inactive dots are the same width, leaving colour to tell them apart. A 16:7 card
 * 800 wide is 350 high.
 */
export const cards = {
  ...withDifferences(handsetCards, {
    cardTemplate1: { borderRadius: 'xs' },
    playerEpisodeCardTemplate: { borderRadius: 'xs' },
    numberCardTemplate: { borderRadius: 'xs' },
    onboardingCardTemplate: { borderRadius: 'rad4' },
    episodesCardTemplate: {
      borderRadius: 'rad4',
      magnifyResourceImage: 0.32,
      magnifyResourceCard: 0.325,
      footerWithBorder: false,
      secondaryFooterTemplate: undefined,
    },
  } as const satisfies Differences<Record<string, CardTemplate<Names>>>),
  heroCardTemplate: {
    cardStyle: 'cardStyle2',
    borderRadius: 'sm',
    cardOverlayTemplate: 'cardOverlayTemplate2',
    cardAspectRatio: '16:7',
    borderGradient: 'heroCardBorderGradient',
    showDefaultBorder: true,
    borderWidth: 'herocardBorder',
    enableSnapToInterval: true,
    hideSectionHeader: true,
    paginationDotsStyle: {
      showPaginationDots: true,
      dotWidth: 'xxxs',
      dotHeight: 'xxxs',
      dotRadius: 'full',
      dotInactiveColor: 'selection5',
      dotActiveWidth: 'xxxs',
      dotColor: 'highlight4',
      dotItemSeperatorSize: 'xxxs',
      margin: ['xxs', 'zero', 'zero', 'zero'],
      padding: ['zero'],
    },
    enablePremiumOverlay: true,
    premiumStyleKey: 'heroPremiumStyle',
    excludedPremiumOverlayContentTypes: ['competition'],
  },
} as const satisfies Record<string, CardTemplate<Names>>;
