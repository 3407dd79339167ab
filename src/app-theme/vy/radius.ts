/*
 * Zirvo's radii, except that `xs` is 4.
 */
import { withDifferences } from '../differences';
import { radius as zirvoRadius } from '../zirvo/radius';

export const radius = withDifferences(zirvoRadius, { xs: 4 });
