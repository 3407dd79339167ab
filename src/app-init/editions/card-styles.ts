import type { CardStyleParams } from '../../api';
import type { CardStyle } from '../../components';
import { ContainerType } from '../../types';

/** Looks by the kind of container, for the editions that draw every screen class alike. */
interface EditionLooks {
  hero: CardStyle;
  /** Banners further down the page; without one they're drawn like other containers. */
  banner?: CardStyle;
  continueWatching: CardStyle;
  roundCollections: CardStyle;
  collections: CardStyle;
  rounded: CardStyle;
  regularLandscape?: CardStyle;
  other: CardStyle;
}

const cardStyleFrom =
  (looks: EditionLooks) =>
  (params: CardStyleParams): CardStyle => {
    const isBanner = params.containerLayout === 'banner';
    const isRounded = params.styleType === 'rounded';
    const look = () => {
      if (isBanner && params.containerIndex === 0) return looks.hero;
      if (isBanner && looks.banner) return looks.banner;
      if (params.containerType === ContainerType.CONTINUE_WATCHING) return looks.continueWatching;
      if (params.resourceContainerType === 'Collection') return isRounded ? looks.roundCollections : looks.collections;
      if (isRounded) return looks.rounded;
      const isRegularLandscape = params.styleType === 'regular' && params.aspectRatio === '0-16x9';
      return (isRegularLandscape && looks.regularLandscape) || looks.other;
    };
    return { ...look() };
  };

const card = (cardTemplate: string, noOfCardsVisible: number, hasFocusBorder = true): CardStyle => ({
  cardTemplate,
  noOfCardsVisible,
  hasFocusBorder,
});
const withoutPreview = (style: CardStyle): CardStyle => ({ ...style, enableCatalogPreview: false });

export const getZirvoCardStyle = cardStyleFrom({
  hero: withoutPreview(card('cardTemplate1', 3, false)),
  banner: withoutPreview(card('cardTemplate1', 3.2)),
  continueWatching: card('cardTemplate3', 5.3),
  roundCollections: withoutPreview(card('cardTemplate2', 7)),
  collections: withoutPreview(card('cardTemplate1', 7)),
  rounded: card('cardTemplate2', 7),
  other: card('cardTemplate1', 7),
});

export const getVYCardStyle = cardStyleFrom({
  hero: card('cardStyle4', 3, false),
  banner: withoutPreview(card('cardStyle4', 3.2)),
  continueWatching: card('cardStyle3', 8),
  roundCollections: withoutPreview(card('cardStyle2', 9)),
  collections: withoutPreview(card('cardStyle7', 9)),
  rounded: card('cardStyle2', 9),
  regularLandscape: card('cardStyle1', 5.6),
  other: card('cardStyle1', 9),
});

export const getBrelCardStyle = cardStyleFrom({
  hero: withoutPreview(card('cardStyle4', 3, false)),
  continueWatching: card('cardStyle3', 8),
  roundCollections: card('cardStyle2', 7.5),
  collections: card('cardStyle7', 7.5),
  rounded: card('cardStyle2', 7.5),
  other: card('cardStyle1', 7.5),
});
