/*
 * Turns the parameters of a catalog rail into the look of its cards: template, spacing, number
 * across and, for some rules, focus and container settings. Phones and tablets run through one
 * rule chain with different tables, televisions through a chain of their own whose order differs.
 * Each chain returns at its first match, so the order of the tests is the priority among
 * decorators. A rail that no test catches takes its look from a template table and its count from
 * a table of sizes.
 */
import type { CardStyleParams } from '../../api';
import type { CardStyle, CardStyleMap } from '../../components';
import { ContainerType, ContentDecoratorType, ScreenType } from '../../types';
import { getAspectRatioOrientation } from '../../utils';

const {
  CategoryTitleRail,
  RoundedRail,
  FeaturedRail,
  ReplayHighlightsRail,
  SponsoredRail,
  DefaultHeroBanner,
  FeaturedHeroBanner,
  RankRail,
  PosterTitleRail,
  PosterSummaryRail,
  DetailRail,
  DurationRail,
  ProgressRail,
} = ContentDecoratorType;

/**
 * A rail without a decorator list matches nothing: the optional call gives undefined, which `some`
 * takes as false.
 */
const has = ({ contentDecorators }: CardStyleParams, ...wanted: ContentDecoratorType[]) =>
  wanted.some((decorator) => contentDecorators?.includes(decorator));
/**
 * A banner further down the page isn't a hero. It goes on through the ordinary rules, where its
 * count is 1 unless a look with a fixed count catches it first.
 */
const isHero = ({ containerLayout, containerIndex }: CardStyleParams) =>
  containerLayout === 'banner' && containerIndex === 0;

/**
 * The sponsor is tested first, so a rail with both decorators gets the sponsored container. The
 * handheld chain relies on this; on televisions the template table carries that choice.
 */
export const getContainerTemplateMapKey = (params: CardStyleParams): string => {
  if (has(params, SponsoredRail)) return 'sponsoredContainerStyle';
  return has(params, DefaultHeroBanner) ? 'heroContainerStyle' : 'defaultContainerStyle';
};

/**
 * Order matters: a rail that is both featured and sponsored takes the featured card. The replay
 * key has no entry in the template tables, but both chains have returned for such rails before
 * they look there.
 */
const TEMPLATE_KEYS = [CategoryTitleRail, RoundedRail, FeaturedRail, ReplayHighlightsRail, SponsoredRail];
/** The decorator that chooses the card's look; where a rail has several, the first of the list wins. */
export const getCardTemplateMapKey = (params: CardStyleParams): ContentDecoratorType =>
  TEMPLATE_KEYS.find((key) => has(params, key)) ?? ContentDecoratorType.Default;

type CardTemplateMapper = Partial<Record<ContentDecoratorType, CardStyle>>;

export const wexaMobileCardTemplateMapper: CardTemplateMapper = {
  default: { cardTemplate: 'cardTemplate1' },
  category_title_rail: { cardTemplate: 'categoryCardTemplate', resourceSeparatorWidth: 'sm' },
  rounded_rail: { cardTemplate: 'collectionsCardTemplate', resourceSeparatorWidth: 'sm' },
  featured_rail: { cardTemplate: 'portraitMovieLargeCardTemplate' },
  sponsored_rail: { cardTemplate: 'cardTemplate1' },
};
export const wexaTabletCardTemplateMapper: CardTemplateMapper = {
  default: { cardTemplate: 'cardTemplate1', resourceSeparatorWidth: 'xxs' },
  category_title_rail: { cardTemplate: 'categoryCardTemplate', resourceSeparatorWidth: 'xxs' },
  rounded_rail: { cardTemplate: 'collectionsCardTemplate', resourceSeparatorWidth: 'xxs' },
  featured_rail: { cardTemplate: 'portraitMovieLargeCardTemplate' },
  sponsored_rail: { cardTemplate: 'cardTemplate1', resourceSeparatorWidth: 'xxs' },
};
const focusable = { hasFocusBorder: true, enableCatalogPreview: false };
const unframed = { hasFocusBorder: false, enableCatalogPreview: false };
export const wexaTvCardTemplateMapper: CardTemplateMapper = {
  default: { cardTemplate: 'cardTemplate1', ...focusable },
  category_title_rail: { cardTemplate: 'categoryCardTemplate', ...focusable, resourceSeparatorWidth: 'sm' },
  rounded_rail: { cardTemplate: 'cardTemplate6', ...unframed, resourceSeparatorWidth: 'sm' },
  featured_rail: { cardTemplate: 'portraitMovieLargeCardTemplate', ...unframed },
  sponsored_rail: { cardTemplate: 'cardTemplate1', ...focusable, containerTemplate: 'sponsoredContainerStyle' },
};

/** Cards across a rail by the card size that the service names. */
interface CardCounts {
  xlarge: number;
  large: number;
  medium: number;
  small: number;
  xsmall: number;
  other: number;
  /** In place of `other` for rails of collections. */
  collections?: number;
}
/**
 * Looked up by shape first, then by size. Counts can be fractions: 2.2 stands for two cards and a
 * fifth of the next.
 */
type DeviceCounts = Record<'rounded' | 'landscape' | 'portrait', CardCounts>;

const phoneCounts: DeviceCounts = {
  rounded: { xlarge: 4, large: 2.2, medium: 9, small: 10, xsmall: 11, other: 2.2 },
  landscape: { xlarge: 3.5, large: 1.48, medium: 2.55, small: 4.2, xsmall: 5, other: 2.05, collections: 3.13 },
  portrait: { xlarge: 4, large: 2.48, medium: 10.8, small: 11.8, xsmall: 12.8, other: 3.1 },
};
const tabletCounts: DeviceCounts = {
  rounded: { xlarge: 4, large: 3.16, medium: 9, small: 10, xsmall: 11, other: 3.16 },
  landscape: { xlarge: 3.5, large: 3.17, medium: 3.17, small: 4.2, xsmall: 5, other: 3.16, collections: 4.17 },
  portrait: { xlarge: 4, large: 4.17, medium: 10.8, small: 11.8, xsmall: 12.8, other: 4.1 },
};
/**
 * Without a `collections` count here, a landscape rail of collections falls back on `other`, 5.8.
 */
const tvCounts: DeviceCounts = {
  rounded: { xlarge: 4, large: 4.6, medium: 9, small: 10, xsmall: 11, other: 8 },
  landscape: { xlarge: 3.5, large: 4.6, medium: 7.2, small: 8.2, xsmall: 9.2, other: 5.8 },
  portrait: { xlarge: 4, large: 4.7, medium: 10.8, small: 11.8, xsmall: 12.8, other: 6.8 },
};

/**
 * Binds a device's table and gives back the function that counts. Rounded style outranks the
 * aspect ratio. On a phone, a landscape rail of collections with no named size gives 3.13; with
 * the size 'large' it gives 1.48, as a named size returns before collections are considered.
 */
const countFrom = (device: DeviceCounts) => (params: CardStyleParams) => {
  if (params.containerLayout === 'banner') return 1;
  const counts = device[params.styleType === 'rounded' ? 'rounded' : getAspectRatioOrientation(params.aspectRatio)];
  const size = params.containerCardStyle;
  // The comparisons narrow the service's text to the keys that hold sizes; a missing or unknown
  // name drops through to the fallback below.
  if (size === 'xlarge' || size === 'large' || size === 'medium' || size === 'small' || size === 'xsmall') {
    return counts[size];
  }
  return (params.resourceContainerType === 'Collection' && counts.collections) || counts.other;
};
export const getMobileNumberOfVisibleCardsPerRow = countFrom(phoneCounts);
export const getTabletNumberOfVisibleCardsPerRow = countFrom(tabletCounts);
export const getTvNumberOfVisibleCardsPerRow = countFrom(tvCounts);

/**
 * Hero, live and rank looks bring their own count. The details look and the templates leave it
 * out, and the chain fills it in from `getCount`.
 */
interface HandheldLooks {
  hero: CardStyle;
  liveAiring: CardStyle;
  rank: CardStyle;
  withDetails: CardStyle;
  templates: CardTemplateMapper;
  getCount: (params: CardStyleParams) => number;
}

/** Phones and tablets follow the same rules with looks of their own. */
const handheldCardStyle =
  (looks: HandheldLooks) =>
  (params: CardStyleParams): CardStyle => {
    if (isHero(params)) {
      const isFeatured = has(params, FeaturedHeroBanner);
      // A hero without the featured decorator gets the hero container, whether or not it carries
      // the default hero one.
      return { ...looks.hero, containerTemplate: isFeatured ? 'defaultContainerStyle' : 'heroContainerStyle' };
    }
    const containerTemplate = getContainerTemplateMapKey(params);
    // Live airing comes before rank here, so a rail that is both shows live cards; the television
    // chain decides the other way.
    if (params.containerType === ContainerType.ONGOING_AIRING) return { ...looks.liveAiring, containerTemplate };
    if (has(params, RankRail)) return { ...looks.rank, containerTemplate };
    const noOfCardsVisible = looks.getCount(params);
    if (has(params, PosterTitleRail)) {
      return { cardTemplate: 'defaultPosterTitleCardTemplate', noOfCardsVisible, containerTemplate };
    }
    if (has(params, PosterSummaryRail, DetailRail, ReplayHighlightsRail)) {
      return { ...looks.withDetails, noOfCardsVisible, containerTemplate };
    }
    return { ...looks.templates[getCardTemplateMapKey(params)], noOfCardsVisible, containerTemplate };
  };

export const getWEXAMobileCardStyle = handheldCardStyle({
  hero: { cardTemplate: 'heroCardTemplate', resourceSeparatorWidth: 'xs', noOfCardsVisible: 1 },
  liveAiring: { cardTemplate: 'liveAiringCardTemplate', noOfCardsVisible: 1.5 },
  rank: { cardTemplate: 'numberCardTemplate', noOfCardsVisible: 2.1, resourceSeparatorWidth: 'sm' },
  withDetails: { cardTemplate: 'cardDecoratorStyle1' },
  templates: wexaMobileCardTemplateMapper,
  getCount: getMobileNumberOfVisibleCardsPerRow,
});

export const getWEXATabletCardStyle = handheldCardStyle({
  hero: { cardTemplate: 'heroCardTemplate', resourceSeparatorWidth: 'xxs', noOfCardsVisible: 1.028 },
  liveAiring: { cardTemplate: 'liveAiringCardTemplate', noOfCardsVisible: 3.1 },
  rank: { cardTemplate: 'numberCardTemplate', noOfCardsVisible: 3.4, resourceSeparatorWidth: 'zero' },
  withDetails: { cardTemplate: 'cardDecoratorStyle1', ...focusable },
  templates: wexaTabletCardTemplateMapper,
  getCount: getTabletNumberOfVisibleCardsPerRow,
});

/**
 * Differs from handhelds: rank precedes live airing, duration and progress rails get the detail
 * card, and a poster title rail has no rule, so it ends at the template table. Live, rank and
 * detail results carry no container template.
 */
export const getWeXaCardStyle = (params: CardStyleParams): CardStyle => {
  const containerTemplate = 'defaultContainerStyle';
  if (isHero(params)) {
    return has(params, FeaturedHeroBanner)
      ? {
          cardTemplate: 'cardTemplate3',
          noOfCardsVisible: 1,
          ...unframed,
          resourceSeparatorWidth: 'zero',
          containerTemplate,
        }
      : {
          cardTemplate: 'cardTemplate2',
          noOfCardsVisible: 1.057,
          ...focusable,
          resourceSeparatorWidth: 'md',
          containerTemplate,
        };
  }
  if (has(params, RankRail)) {
    return {
      cardTemplate: 'numberCardTemplate',
      noOfCardsVisible: 5.8,
      ...focusable,
      resourceSeparatorWidth: 'zero',
    };
  }
  if (params.containerType === ContainerType.ONGOING_AIRING) {
    return {
      cardTemplate: 'liveAiringCardTemplate',
      noOfCardsVisible: 3.5,
      ...focusable,
      resourceSeparatorWidth: 'zero',
    };
  }
  const noOfCardsVisible = getTvNumberOfVisibleCardsPerRow(params);
  if (has(params, PosterSummaryRail, DurationRail, DetailRail, ProgressRail, ReplayHighlightsRail)) {
    return { cardTemplate: 'cardDecoratorStyle1', noOfCardsVisible, ...focusable };
  }
  // The default container stands first so that the sponsored entry can replace it. A sponsored
  // landscape rail of size 'medium' ends with cardTemplate1, 7.2 cards and
  // sponsoredContainerStyle.
  return { containerTemplate, ...wexaTvCardTemplateMapper[getCardTemplateMapKey(params)], noOfCardsVisible };
};

/** All screen classes at once: a window that changes its class then needs no new request. */
export const getWEXACardStyle = (params: CardStyleParams): CardStyleMap => ({
  [ScreenType.Small]: getWEXAMobileCardStyle(params),
  [ScreenType.Medium]: getWEXATabletCardStyle(params),
  [ScreenType.Large]: getWeXaCardStyle(params),
  [ScreenType.ExtraLarge]: getWeXaCardStyle(params),
});
