/*
 * Joins the tokens, style records and three typographies into the object that stands for this
 * theme set. Those modules export the same name, hence the aliases.
 */
import type { ThemeSet } from '../theme-set';
import { atoms } from './atoms';
import { molecules } from './molecules';
import { organisms } from './organisms';
import { templates } from './templates';
import { tokens } from './tokens';
import { typography as en } from './typography';
import { typography as ta } from './typography-ta';
import { typography as te } from './typography-te';

/**
 * The typography keys are language codes.
 */
export const themeSet = {
  tokens,
  styles: { atoms, molecules, organisms, templates },
  typography: { en, ta, te },
} satisfies ThemeSet;
