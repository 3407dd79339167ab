import { type ComponentType, createElement } from 'react';
import { KsHeroCard1 } from './KsHeroCard1';
import { KsHeroCard2 } from './KsHeroCard2';
import { KsHeroCard3 } from './KsHeroCard3';
import type { KsHeroProps } from './types';

const heroCardStyles: Readonly<Record<string, ComponentType<KsHeroProps>>> = {
  heroStyle1: KsHeroCard1,
  heroStyle2: KsHeroCard2,
  heroStyle3: KsHeroCard3,
};

export const heroStyleSelector = (key?: string | null): ComponentType<KsHeroProps> =>
  key && Object.hasOwn(heroCardStyles, key) ? heroCardStyles[key] : KsHeroCard1;

/** The large block at the top of a television's page. */
export function KsHero(props: KsHeroProps) {
  return createElement(heroStyleSelector(props.heroStyle), props);
}
