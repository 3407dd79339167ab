/*
 * Gathers the tokens, the four style records and the typography into the one object that stands
 * for this theme set.
 */
import type { ThemeSet } from '../theme-set';
import { atoms } from './atoms';
import { molecules } from './molecules';
import { organisms } from './organisms';
import { templates } from './templates';
import { tokens } from './tokens';
import { typography } from './typography';

/**
 * English is the one typography here. satisfies checks the shape without widening it, so the exact
 * keys stay in the type.
 */
export const themeSet = {
  tokens,
  styles: { atoms, molecules, organisms, templates },
  typography: { en: typography },
} satisfies ThemeSet;
