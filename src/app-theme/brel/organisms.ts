/*
 * Takes vy's organisms with another drawer background: gradients2 counts in brel's numbering,
 * which is vy's gradients3.
 */
import type { OrganismStyles } from '../../components';
import { withDifferences } from '../differences';
import { organisms as vyOrganisms } from '../vy/organisms';
import type { Names } from './tokens';

export const organisms = withDifferences(vyOrganisms, {
  drawer: { backgroundGradient: 'gradients2' },
}) satisfies OrganismStyles<Names>;
