/*
 * Zirvo's organisms with another drawer gradient. Both episode cards give up `cardTemplate` for a
 * `cardStyleKey`, which has to name a record in this edition's own cards, here `cardStyle8` and
 * `cardStyle10`.
 */
import type { OrganismStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { organisms as zirvoOrganisms } from '../zirvo/organisms';
import type { Names } from './tokens';

export const organisms = withDifferences(zirvoOrganisms, {
  drawer: { backgroundGradient: 'gradients3' },
  suggestedNext: { cardStyle: { cardTemplate: undefined, cardStyleKey: 'cardStyle8', hasFocusBorder: undefined } },
  tvPlayerEpisodes: { cardStyle: { cardTemplate: undefined, cardStyleKey: 'cardStyle10', hasFocusBorder: undefined } },
} as const satisfies Differences<OrganismStyles<Names>>) satisfies OrganismStyles<Names>;
