/*
 * Joins this edition's tokens and style records into one set; its typography is zirvo's, entered
 * under English alone.
 */
import type { ThemeSet } from '../theme-set';
import { typography } from '../zirvo/typography';
import { atoms } from './atoms';
import { molecules } from './molecules';
import { organisms } from './organisms';
import { templates } from './templates';
import { tokens } from './tokens';

export const themeSet = {
  tokens,
  styles: { atoms, molecules, organisms, templates },
  typography: { en: typography },
} satisfies ThemeSet;
