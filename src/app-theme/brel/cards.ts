/*
 * Writes out brel's own card styles, which molecules.ts sets in place of vy's, and takes zirvo's
 * see-all template as it is.
 */
import type { CardTemplate } from '../../components';
import { cards as zirvoCards } from '../zirvo/cards';
import type { Names } from './tokens';

/**
 * A size named here must exist in brel's tokens, or the satisfies check fails.
 */
export const cards = {
  cardStyle1: { borderRadius: 'xs', marginAroundCard: 'xxxs' },
  cardStyle2: { borderRadius: 'xs', marginAroundCard: 'xxxs' },
  cardStyle3: { borderRadius: 'xs', marginAroundCard: 'xxxs' },
  cardStyle4: { borderRadius: 'md', marginAroundCard: 'xxxs' },
  cardStyle5: { borderRadius: 'xs', marginAroundCard: 'xxxs', footerWithBorder: true },
  cardStyle7: { borderRadius: 'xs', marginAroundCard: 'xxxs' },
  cardStyle10: { borderRadius: 'xs', marginAroundCard: 'xxxs' },
  seeAllCardTemplate: zirvoCards.seeAllCardTemplate,
} as const satisfies Record<string, CardTemplate<Names>>;
