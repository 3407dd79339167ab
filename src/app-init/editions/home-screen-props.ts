import { scale } from '../../components';
import type { HomeScreenProps } from '../../controller';
import { AspectRatio } from '../../types';

// Sizes follow the screen, so every set is made when it's asked for.
const getCommonProps = (): HomeScreenProps => ({
  catalogYPositionFraction: 0.5,
  previewWidthFraction: 0.85,
  showPreviewImage: false,
  cardsItemSeparatorWidth: 'zero',
  itemSeparatorHeight: 'md',
  style: { paddingBottom: scale(10) },
});

const getVYProps = (): HomeScreenProps => ({
  catalogYPositionFraction: 0.3,
  previewWidthFraction: 0.85,
  showPreviewImage: false,
  cardsItemSeparatorWidth: 'lg',
  itemSeparatorHeight: 'md',
});

const getWexaProps = (paddingTop: number): HomeScreenProps => ({
  catalogYPositionFraction: 0.45,
  previewWidthFraction: 0.833,
  showPreviewImage: false,
  cardsItemSeparatorWidth: 'md',
  itemSeparatorHeight: 'zero',
  aspectRatioOverrideForHero: AspectRatio._12by5,
  showHeroResourcePreview: false,
  topPositionStyle: { paddingTop: scale(paddingTop) },
});

/** The layout of an edition's home page, for templates that choose their own look. */
export const getHomeScreenProps = (customerKey?: string): HomeScreenProps => {
  if (customerKey === 'wexa') return getWexaProps(75);
  return customerKey === 'vy' ? getVYProps() : getCommonProps();
};

/** The layouts of an edition's home page, which has a second variant, and of its collection grids. */
export const getCatalogScreenProps = (customerKey?: string, isVariant2 = false) => {
  if (customerKey !== 'wexa') {
    return {
      homeScreenProps: getHomeScreenProps(customerKey),
      gridCollectionsScreenProps: getHomeScreenProps(customerKey),
    };
  }
  return {
    homeScreenProps: isVariant2
      ? { ...getWexaProps(0), aspectRatioOverrideForHero: undefined, templateId: 'catalogTemplate2' }
      : { ...getWexaProps(95), templateId: 'catalogTemplate1' },
    gridCollectionsScreenProps: { ...getWexaProps(0), templateId: 'catalogTemplate1' },
  };
};
