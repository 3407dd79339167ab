/*
 * Takes vy's molecules without one focus field of heroStyle1. The cards follow the spread, so they
 * replace vy's instead of merging.
 */
import type { MoleculeStyles } from '../../components';
import { withDifferences } from '../differences';
import { molecules as vyMolecules } from '../vy/molecules';
import { cards } from './cards';
import type { Names } from './tokens';

export const molecules = {
  ...withDifferences(vyMolecules, { heroCard: { heroStyle1: { shouldTrapFocusLeft: undefined } } }),
  cards,
} as const satisfies MoleculeStyles<Names>;
