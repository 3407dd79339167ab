import { scale } from '../../components';
import type { CatalogConfig, HomeScreenProps } from '../../controller';
import { AspectRatio } from '../../types';
import { type EditionKey, getEditionKey } from '../../utils';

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

const homeScreenProps: Readonly<Record<EditionKey, () => HomeScreenProps>> = {
  zirvo: getCommonProps,
  vy: getVYProps,
  brel: getCommonProps,
  wexa: () => getWexaProps(75),
};

/** The layout of an edition's home page, for templates that choose their own look. */
export const getHomeScreenProps = (customerKey?: string): HomeScreenProps =>
  homeScreenProps[getEditionKey(customerKey)]();

type CatalogScreenProps = Pick<CatalogConfig, 'homeScreenProps' | 'gridCollectionsScreenProps'>;

const alike = (getProps: () => HomeScreenProps) => (): CatalogScreenProps => ({
  homeScreenProps: getProps(),
  gridCollectionsScreenProps: getProps(),
});

/** The layouts of an edition's home page, which may have a second variant, and of its collection grids. */
export const catalogScreenProps: Readonly<Record<EditionKey, (isVariant2: boolean) => CatalogScreenProps>> = {
  zirvo: alike(getCommonProps),
  vy: alike(getVYProps),
  brel: alike(getCommonProps),
  wexa: (isVariant2) => ({
    homeScreenProps: isVariant2
      ? { ...getWexaProps(0), aspectRatioOverrideForHero: undefined, templateId: 'catalogTemplate2' }
      : { ...getWexaProps(95), templateId: 'catalogTemplate1' },
    gridCollectionsScreenProps: { ...getWexaProps(0), templateId: 'catalogTemplate1' },
  }),
};
