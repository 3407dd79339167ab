/*
 * Takes zirvo's atoms, with `primary4` and `progressBarStyle2` set to undefined. `tags` follows
 * the spread, so its three empty records replace zirvo's.
 */
import type { AtomStyles } from '../../components';
import { withDifferences } from '../differences';
import { atoms as zirvoAtoms } from '../zirvo/atoms';
import type { Names } from './tokens';

export const atoms = {
  ...withDifferences(zirvoAtoms, {
    buttons: { primary4: undefined },
    progressBar: { progressBarStyle2: undefined },
  }),
  tags: { tagStyle1: {}, tagStyle2: {}, tagStyle3: {} },
} as const satisfies AtomStyles<Names>;
