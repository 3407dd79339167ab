import type { TemplateStyles } from '../../components';
import type { Names } from './tokens';

export const templates = {
  details: {
    templateId: 'ks-tabbed-details',
    allowFullScreenPreview: false,
    previewWidthFraction: 0.88,
    progressStyleKey: 'progressBarStyle1',
    gradientOverlay: 'gradients4',
    actionButtonsContainer: {
      actionButtonsStyle: { flexDirection: 'row', gap: 'sm', margin: ['xl', 'zero', 'zero', 'zero'] },
    },
    episodeCard: {
      cardTemplate: 'cardTemplate4',
      noOfCardsVisible: 5,
      resourceSeparatorWidth: 6,
      hasFocusBorder: true,
    },
    moreLikeThisCard: { cardTemplate: 'cardTemplate1', hasFocusBorder: true },
    popularShowsCard: { cardTemplate: 'cardTemplate1', hasFocusBorder: true },
    castAndCrewCard: { cardTemplate: 'cardTemplate5', hasFocusBorder: true },
  },
  browse: {
    catalogTemplate1: {
      heroCardStyle: 'heroStyle1',
      gradientOverlay: 'gradients3',
      gradientOverlayWidthFraction: 1,
      catalogYPositionFraction: 0.48,
      defaultCatalogYPostionFraction: 0.85,
      largeContentYPostionFraction: 0.15,
      previewWidthFraction: 0.85,
      heroBackground: 'appBackgroundStyle1',
      defaultBackground: 'appBackgroundStyle1',
      cardSpacing: 'sm',
      titleToCarouselSpacing: 'sm',
    },
  },
  categories: { categoriesTemplateStyle: { overlayGradientToken: 'gradients4' } },
  upNext: [
    {
      enableTemplate: ['webepisode', 'tvepisode'],
      templateId: 'ks-up-next-1',
      cardStyle: { cardTemplate: 'upNextCardTemplate', noOfCardsVisible: 1, resourceSeparatorWidth: 'lg' },
    },
  ],
  collections: {
    'ks-collections-grid-1': { enableBackButton: false, backbuttonStyles: { iconSize: 'msm' } },
    'ks-collections-linear-1': { enableBackButton: true, backbuttonStyles: { iconSize: 'msm' } },
  },
} as const satisfies TemplateStyles<Names>;
