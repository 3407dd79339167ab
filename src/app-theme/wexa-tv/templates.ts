/*
 * Lays out the page templates: details, browse, categories, collections and search. The browse
 * templates share one base record, and the others are written out in place. Gradients, spacings,
 * typography and card templates are named by key and checked against Names.
 */
import type { BrowseTemplateStyle, TemplateStyles } from '../../components';
import { withDifferences } from '../differences';
import type { Names } from './tokens';

/**
 * Base of all three browse templates, so an edit here reaches the others unless catalogTemplate2
 * overrides that field. Positions and widths are fractions: 0.63 of a height of 1080 is 680.4, and
 * 0.86 is 928.8. gradientOverlayWidthFraction and previewWidthFraction are both 0.833, which keeps
 * the overlay as wide as the preview; change them together.
 */
const catalogTemplate1 = {
  heroCardStyle: 'heroStyle2',
  gradientOverlay: 'gradients3',
  gradientOverlayWidthFraction: 0.833,
  catalogYPositionFraction: 0.63,
  defaultCatalogYPostionFraction: 0.86,
  largeContentYPostionFraction: 0.19,
  previewWidthFraction: 0.833,
  previewContainerBackgroundColorToken: 'background',
  cardSpacing: 'md',
  titleToCarouselSpacing: 'ml',
  sectionTitleConfig: {
    typographyToken: 'display.medium',
    fontSize: 'lg',
    fontWeight: '700',
    lineHeight: 36,
    textColor: 'onSecondary',
  },
  sectionSubtitleConfig: {
    typographyToken: 'body.medium',
    fontSize: 'sm',
    fontWeight: '200',
    lineHeight: 24,
    textColor: 'white35',
  },
  previewImageType: 'Banner',
  collectionLogo: { height: 150, right: 100, bottom: 172 },
} as const satisfies BrowseTemplateStyle<Names>;

/**
 * catalogTemplate2 hands only its differences to withDifferences, so with a height of 1080 its
 * catalogue position is 648 instead of 680.4. catalogTemplate3 is the very same object as
 * catalogTemplate1, not a copy.
 */
export const templates = {
  details: {
    allowFullScreenPreview: true,
    descriptionText: { typographyToken: 'body.large' },
    episodeCard: {
      cardTemplate: 'episodeCardTemplate',
      hasFocusBorder: true,
      noOfCardsVisible: 3.7,
      resourceSeparatorWidth: 'lg',
    },
    moreLikeThisCard: {
      cardTemplate: 'youMightLikeThisTemplate',
      hasFocusBorder: true,
      noOfCardsVisible: 3.7,
      resourceSeparatorWidth: 'zero',
    },
  },
  browse: {
    catalogTemplate1,
    catalogTemplate2: withDifferences(catalogTemplate1, {
      heroCardStyle: 'heroStyle3',
      catalogYPositionFraction: 0.6,
      defaultCatalogYPostionFraction: 0.8,
      sectionSubtitleConfig: undefined,
    }),
    catalogTemplate3: catalogTemplate1,
  },
  categories: {
    templateId: 'ks-categories-1',
    categoriesTemplateStyle: { overlayGradientToken: 'gradients9', centerLineGrdientToken: 'gradients8' },
  },
  collections: {
    'ks-collections-grid-1': { enableBackButton: true, backbuttonStyles: { iconSize: 'msm' } },
    'ks-collections-linear-1': { enableBackButton: true, backbuttonStyles: { iconSize: 'msm' } },
  },
  search: {
    tabsConfiguration: {
      padding: ['zero', 'zero', 'msm', 'zero'],
      justify: 'flex-start',
      gap: 'xs',
      tabItemStyle: 'tabItemStyle5',
    },
  },
} as const satisfies TemplateStyles<Names>;
