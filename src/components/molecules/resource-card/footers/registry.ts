/*
 * Maps the theme's footer style keys to components and picks the component for a key. A missing,
 * empty or unknown key gets KsDefaultResourceFooter, so a caller can render the result without a
 * check. A new footer can be chosen only once it has an entry in the record.
 */
import type { ComponentType } from 'react';
import type { ResourceFooterProps } from '../types';
import { KsChannelProgramFooter } from './KsChannelProgramFooter';
import { KsDefaultResourceFooter } from './KsDefaultResourceFooter';
import { KsEpisodeResourceFooter1 } from './KsEpisodeResourceFooter1';
import { KsEpisodeResourceFooter2 } from './KsEpisodeResourceFooter2';
import { KsEpisodeResourceFooter3 } from './KsEpisodeResourceFooter3';
import { KsResourceFooter1 } from './KsResourceFooter1';
import { KsResourceFooter2 } from './KsResourceFooter2';
import { KsResourceFooter3 } from './KsResourceFooter3';
import { KsResourceFooter4 } from './KsResourceFooter4';
import { KsResourceFooter5 } from './KsResourceFooter5';
import { KsResourceFooter6 } from './KsResourceFooter6';
import { KsResourceFooter7 } from './KsResourceFooter7';
import { SearchResultsFooter } from './SearchResultsFooter';

/** The numbers in the keys are the theme's; those in the names count each family of footers. */
export const resourceFooterRecord: Readonly<Record<string, ComponentType<ResourceFooterProps>>> = {
  resourceFooterStyle1: KsDefaultResourceFooter,
  resourceFooterStyle2: KsEpisodeResourceFooter1,
  resourceFooterStyle3: KsEpisodeResourceFooter2,
  resourceFooterStyle4: KsResourceFooter1,
  resourceFooterStyle5: KsResourceFooter2,
  resourceFooterStyle6: KsResourceFooter3,
  resourceFooterStyle7: KsResourceFooter4,
  resourceFooterStyle8: KsResourceFooter5,
  resourceFooterStyle9: KsResourceFooter6,
  resourceFooterStyle10: KsResourceFooter7,
  resourceFooterStyle11: KsEpisodeResourceFooter3,
  resourceFooterStyle12: SearchResultsFooter,
  resourceFooterStyle13: KsChannelProgramFooter,
};

/**
 * Object.hasOwn looks at the record's own keys alone. A plain lookup of a key such as "toString"
 * would find the function that objects inherit and hand it out as a component.
 */
export const resourceFooterStyleSelector = (key?: string | null): ComponentType<ResourceFooterProps> =>
  key && Object.hasOwn(resourceFooterRecord, key) ? resourceFooterRecord[key] : KsDefaultResourceFooter;
