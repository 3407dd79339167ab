/*
 * Takes vy's templates without the episode card of the details, and names gradients by brel's
 * numbers: gradients3 and gradients4 are vy's gradients4 and gradients5.
 */
import type { TemplateStyles } from '../../components';
import { withDifferences } from '../differences';
import { templates as vyTemplates } from '../vy/templates';
import type { Names } from './tokens';

export const templates = withDifferences(vyTemplates, {
  details: { episodeCard: undefined, gradientOverlay: 'gradients4' },
  browse: { catalogTemplate1: { catalogYPositionFraction: 0.5, gradientOverlay: 'gradients3' } },
  categories: { categoriesTemplateStyle: { overlayGradientToken: 'gradients4' } },
}) satisfies TemplateStyles<Names>;
