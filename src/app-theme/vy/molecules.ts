/*
 * Derives the molecules from zirvo's and puts this edition's own cards after the spread, so that
 * they replace zirvo's. Since the tokens have no `borders`, border names compile only with the
 * `Dangling` mark; each use of the mark needs its row in the theme set tests, which compare the
 * two counts.
 */
import type { MoleculeStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import type { Dangling } from '../theme-set';
import { molecules as zirvoMolecules } from '../zirvo/molecules';
import { cards } from './cards';
import type { Names } from './tokens';

export const molecules = {
  ...withDifferences(zirvoMolecules, {
    cardOverlay: undefined,
    cardFooter: undefined,
    profileAvatar: undefined,
    sectionHeaders: { sectionHeaderTemplate1: { spacing: ['zero', 'zero', 'xs', 'zero'] } },
    tabItems: { tabItemStyle1: { borderBottomWidth: 'xxxxs' as Dangling } },
    // brel takes this record too, and has the border tokens.
    drawerItem: { iconWrapper: { borderWidthArray: ['zero', 'zero', 'xxxs', 'zero'] as Dangling[] } },
    heroCard: {
      heroStyle1: { imageWidthFraction: undefined, overlayGradientToken: undefined, imageAspectRatio: undefined },
    },
  } as const satisfies Differences<MoleculeStyles<Names>>),
  cards,
} as const satisfies MoleculeStyles<Names>;
