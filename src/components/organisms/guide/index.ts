import { later } from '../../shared/later';

// The guide is a page of its own: no other pays for its code.
export const KsEpg = later(async () => (await import('./KsEpg')).KsEpg);
export const KsTabbedProgramGuide = later(async () => (await import('./KsTabbedProgramGuide')).KsTabbedProgramGuide);
export type { KsEpgHandle, KsEpgProps } from './KsEpg';
export type { KsTabbedProgramGuideProps } from './KsTabbedProgramGuide';
