import type { CardTemplate } from '../../components';
import { cards as zirvoCards } from '../zirvo/cards';
import type { Names } from './tokens';

/** Cards of this edition show their image alone: no record of theirs names an overlay, a footer or an implementation. */
export const cards = {
  cardStyle1: { borderRadius: 'sm' },
  cardStyle2: { borderRadius: 'full' },
  cardStyle3: { borderRadius: 'xs' },
  cardStyle4: { borderRadius: 'md' },
  cardStyle6: {
    borderRadius: 'xs',
    marginAroundCard: 'xxxs',
    direction: 'row',
    magnifyResourceCard: 2,
    magnifyResourceImage: 1.32,
    footerWithBorder: true,
  },
  cardStyle7: { borderRadius: 'xs' },
  cardStyle8: { borderRadius: 'xs' },
  cardStyle10: { borderRadius: 'xs' },
  seeAllCardTemplate: zirvoCards.seeAllCardTemplate,
} as const satisfies Record<string, CardTemplate<Names>>;
