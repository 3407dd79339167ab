/*
 * Adapts zirvo's templates to this edition's own records. Overlays name `gradients4` and
 * `gradients5`, the numbers under which this edition holds zirvo's third and fourth gradients, and
 * the episode card points to `cardStyle6` in its own cards. Several cards and the `upNext` and
 * `collections` templates are set to undefined.
 */
import type { TemplateStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { templates as zirvoTemplates } from '../zirvo/templates';
import type { Names } from './tokens';

export const templates = withDifferences(zirvoTemplates, {
  details: {
    gradientOverlay: 'gradients5',
    episodeCard: { cardTemplate: undefined, cardStyleKey: 'cardStyle6', hasFocusBorder: undefined },
    moreLikeThisCard: undefined,
    popularShowsCard: undefined,
    castAndCrewCard: undefined,
  },
  browse: {
    catalogTemplate1: {
      gradientOverlay: 'gradients4',
      catalogYPositionFraction: 0.3,
      defaultCatalogYPostionFraction: undefined,
      largeContentYPostionFraction: undefined,
      cardSpacing: undefined,
      titleToCarouselSpacing: undefined,
    },
  },
  categories: { categoriesTemplateStyle: { overlayGradientToken: 'gradients5' } },
  upNext: undefined,
  collections: undefined,
} as const satisfies Differences<TemplateStyles<Names>>) satisfies TemplateStyles<Names>;
