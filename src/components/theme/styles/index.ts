import type { AnyNames, TokenNames } from '../tokens';
import type { AtomStyles } from './atoms';
import type { MoleculeStyles } from './molecules';
import type { OrganismStyles } from './organisms';
import type { TemplateStyles } from './templates';

/**
 * The four style groups of a theme set: slots of records that components find by a style key. `N` is what narrows a
 * set's records to the tokens that it has.
 */
export interface ThemeStyles<N extends TokenNames = AnyNames> {
  readonly atoms: AtomStyles<N>;
  readonly molecules: MoleculeStyles<N>;
  readonly organisms: OrganismStyles<N>;
  readonly templates: TemplateStyles<N>;
}

export type * from './atoms';
export * from './cards';
export type * from './molecules';
export type * from './organisms';
export type * from './templates';
export type * from './values';
