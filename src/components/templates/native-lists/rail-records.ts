/*
 * Turns the containers of a catalog into the plain records that the native list draws. The caller
 * fills one RailContext, with the text styles from `getTitleStyle` and `getSubtitleStyle`, and
 * hands it to `toNativeRails`, which drops banners and empty containers and converts the rest in
 * their order. Each conversion resolves the card style first, because the measures of the rail and
 * the look of its items both follow from it. Nothing is kept between calls.
 */
import { type ContainerRecord, type ResourceRecord, SEE_ALL_ID } from '../../../api';
import type { NativeCatalogItem, NativeCatalogRail, NativeRailTextStyle } from '../../../platform/native';
import {
  ContentDecoratorType,
  ImageType,
  PersonalizationRailTitlePlaceholder,
  type PersonalizationState,
  type ProfileRecord,
  type ScreenType,
} from '../../../types';
import { getSponsorAspectRatioByImageType, type ImageURIPath } from '../../../utils';
import type { ResourceEntitlementStatus } from '../../events';
import { type CardStyle, resolveCardStyleMap } from '../../functions';
import { getSeeAllTemplate } from '../../molecules/resource-card/card-look';
import { getFrameRoom } from '../../molecules/resource-card/footers/footer-style';
import { getTypography, type RailTitleStyle, type ScaledTheme, type SpacingToken } from '../../theme';

const SPONSORED_RAIL_SPACE = 80;
const SPONSOR_LOGO_HEIGHT = 50;
/**
 * Stands in where no card style resolves, so that the code after it can read properties without a
 * check.
 */
const NO_CARD_STYLE: CardStyle = {};

const DEFAULT_TITLE = { fontSize: 28, fontWeight: '500', lineHeight: 36 };
const DEFAULT_SUBTITLE = { fontSize: 16, fontWeight: '300', lineHeight: 24 };
const DEFAULT_TEXT_COLOR = '#FFFFFF';

/**
 * Each value is looked up in the rail's own config, then in its typography, then in the standard.
 * Line height is the exception: the config has no say in it.
 */
const getTextStyle = (
  theme: ScaledTheme,
  config: RailTitleStyle | undefined,
  standard: typeof DEFAULT_TITLE,
): NativeRailTextStyle => {
  const typography = getTypography(config?.typographyToken, theme);
  const textSizes: Readonly<Record<string, number | undefined>> = theme.textSizes;
  // A text is a token and a number counts as it stands. With `sm` at 19 in the theme, "sm" gives
  // 19. A token the theme lacks gives undefined, and the next source is asked.
  const sizeOf = (size?: string | number) => (typeof size === 'string' ? textSizes[size] : size);
  return {
    fontFamily: typography?.fontFamily,
    fontSize: sizeOf(config?.fontSize) ?? sizeOf(typography?.fontSize) ?? standard.fontSize,
    fontWeight: String(config?.fontWeight ?? typography?.fontWeight ?? standard.fontWeight),
    lineHeight: typography?.lineHeight ?? standard.lineHeight,
    textColor: (config?.textColor && theme.colors[config.textColor]) ?? DEFAULT_TEXT_COLOR,
  };
};
export const getTitleStyle = (theme: ScaledTheme, config?: RailTitleStyle) =>
  getTextStyle(theme, config, DEFAULT_TITLE);
export const getSubtitleStyle = (theme: ScaledTheme, config?: RailTitleStyle) =>
  getTextStyle(theme, config, DEFAULT_SUBTITLE);

/** What all rails of a catalog are made with. */
export interface RailContext {
  theme: ScaledTheme;
  screenType: ScreenType;
  /**
   * Becomes 0 in the record when absent.
   */
  leftPadding?: number;
  titleStyle: NativeRailTextStyle;
  subtitleStyle: NativeRailTextStyle;
  /**
   * Without `contactID` no personal title is looked up; without `firstName` the placeholder in a
   * title becomes an empty text.
   */
  profile?: Partial<Pick<ProfileRecord, 'contactID' | 'firstName'>>;
  /**
   * Read by the profile's `contactID` first, then by container type.
   */
  personalRails?: PersonalizationState['data'];
  imageURIPath: ImageURIPath;
  /**
   * Goes into the address of the banner image; the logo is asked for by height instead.
   */
  windowWidth: number;
  /** "See all {0}" */
  seeAllText: string;
  /**
   * Asked once for each resource of each rail, with the rail's container, so the same film may be
   * answered differently in two rails.
   */
  getStatus: (resource: ResourceRecord, container: ContainerRecord) => ResourceEntitlementStatus;
}

/** Of the entry that leads to a rail's full list: its own title, or a general one with the rail's. */
export const getSeeAllTitle = (resource: ResourceRecord, seeAllText: string): string =>
  resource.getTitle?.() || seeAllText.replace('{0}', () => resource.containerExtraData?.containerTitle?.() ?? '');

/**
 * A container without `getTitle` shows its id. The name is put in through a function, since a
 * plain replacement text would have sequences such as "$&" interpreted.
 */
function getRailTitle(container: ContainerRecord, { profile, personalRails }: RailContext): string {
  const title = (container.getTitle ? container.getTitle() : container.id).replace(
    PersonalizationRailTitlePlaceholder.SELECTED_PROFILE_NAME,
    () => profile?.firstName ?? '',
  );
  const { containerType } = container;
  const own = profile?.contactID ? personalRails?.[profile.contactID] : undefined;
  // Just rails of the "because you watched" kind get a second part, and just for a profile that
  // has personal data. "Because you watched" and a stored title "Heat" give "Because you watched
  // Heat"; with no stored title, `trim` removes the space left at the end.
  if (!own || !containerType?.includes('because_you_watched')) return title;
  return `${title} ${own[containerType]?.getTitle?.() ?? ''}`.trim();
}

/** What the texts below the pictures take. Some editions don't say it: there it's the title's line. */
function getFooterHeight(theme: ScaledTheme, footerTemplate?: string): number {
  // A template the theme doesn't describe takes no room. Otherwise a height given by the theme
  // wins, even 0, and the sum of line and frame is just the substitute.
  const footer = footerTemplate ? theme.molecules.cardFooter?.[footerTemplate] : undefined;
  if (!footer) return 0;
  const line = getTypography(footer.titleStyle?.typographyToken, theme)?.lineHeight ?? 0;
  return footer.footerCalculatedHeight ?? line + getFrameRoom(footer);
}

/** How the cards of a template stand in their rail. */
function getCardMeasures(theme: ScaledTheme, cardStyle: CardStyle) {
  const { molecules, atoms, radius, spacings } = theme;
  const { cardTemplate, containerTemplate = 'defaultContainerStyle' } = cardStyle;
  const card = cardTemplate ? molecules.cards?.[cardTemplate] : undefined;
  // `cardTemplate1` lends its corners when no template is named at all. A named template without a
  // radius, or with one that isn't a single token, gets the `zero` radius.
  const corners = molecules.cards?.[cardTemplate ?? 'cardTemplate1']?.borderRadius;
  // No token gives undefined, so card spacing and left padding stay unset in the record. Bottom
  // padding is always a number: a footer of 40 and a container padding of 12 make 52.
  const spacing = (token?: SpacingToken) => (token ? spacings[token] : undefined);
  return {
    paddingBottom:
      getFooterHeight(theme, card?.cardFooterTemplate) +
      (spacing(atoms.containerStyle?.[containerTemplate]?.paddingBottom ?? 'zero') ?? 0),
    borderRadius: radius[typeof corners === 'string' ? corners : 'zero'],
    interCardSpacing: spacing(card?.interCardSpacing),
    containerLeftPadding: spacing(card?.containerLeftPadding),
  };
}

/** A container as the native list takes it. */
function toNativeRail(container: ContainerRecord, context: RailContext): NativeCatalogRail {
  const { theme, screenType, imageURIPath, seeAllText, getStatus } = context;
  const { id, contentDecorators: decorators, sponsoredData, imageAspectRatio, updatedTime } = container;
  const cardStyle = resolveCardStyleMap(container.cardStyle, screenType) ?? NO_CARD_STYLE;
  const has = (decorator: ContentDecoratorType) => !!decorators?.includes(decorator);
  // The decorator alone is enough for the background image. Subtitle and extra room at the top
  // also need `sponsoredData`, and the logo hangs on a decorator of its own plus an active
  // sponsor. So a rail can have a background and still have `isSponsored` false.
  const hasSponsor = has(ContentDecoratorType.SponsoredRail);
  const isSponsored = hasSponsor && !!sponsoredData;
  const hasLogo = has(ContentDecoratorType.LogoWithText) && !!sponsoredData?.isSponsorActive;
  // May come back empty; the addresses below then use 16x9 for the banner and 3x1 for the logo.
  const ratioOf = (type: ImageType) => getSponsorAspectRatioByImageType(container, type);
  const { Banner, Logo } = ImageType;

  // Passes on `rawData` rather than the resource, whose getters are functions and don't belong in
  // a plain record. The entry to the full list is an ordinary item except for its card template
  // and a title, which is empty on all other items.
  const toItem = (resource: ResourceRecord): NativeCatalogItem => {
    const isSeeAll = resource.id === SEE_ALL_ID;
    const { isPremium, isEntitled } = getStatus(resource, container);
    return {
      id: resource.id,
      originalResource: resource.rawData,
      imageAspectRatio,
      isPremium,
      isEntitled,
      cardStyle: {
        ...cardStyle,
        cardTemplate: isSeeAll ? getSeeAllTemplate(decorators) : cardStyle.cardTemplate,
        enableTouch: true,
        decorators,
        hasFocusBorder: cardStyle.hasFocusBorder ?? true,
      },
      seeAllTitle: isSeeAll ? getSeeAllTitle(resource, seeAllText) : '',
    };
  };
  // Missing texts and addresses become empty strings. The measures are spread in after
  // `cardStyle`, as properties of the rail itself and not of the style.
  return {
    id,
    title: getRailTitle(container, context),
    subtitle: (isSponsored && container.getDescription?.()) || '',
    titleStyle: context.titleStyle,
    subtitleStyle: context.subtitleStyle,
    layout: container.layout,
    style: container.style,
    imageAspectRatio,
    containerType: container.containerType,
    cardType: container.cardType,
    containerLayout: container.containerLayout,
    cardStyle,
    ...getCardMeasures(theme, cardStyle),
    paddingTop: isSponsored ? SPONSORED_RAIL_SPACE : 0,
    leftPadding: context.leftPadding || 0,
    isSponsored,
    backgroundImageUrl:
      (hasSponsor &&
        imageURIPath(id, ratioOf(Banner) || '16x9', context.windowWidth, Banner, null, null, updatedTime)) ||
      '',
    logoUrl:
      (hasLogo && imageURIPath(id, ratioOf(Logo) || '3x1', null, Logo, null, SPONSOR_LOGO_HEIGHT, updatedTime)) || '',
    resources: container.resources.map(toItem),
  };
}

/** The containers that a catalog draws. Banners stand in the hero above it. */
export const toNativeRails = (containers: readonly ContainerRecord[], context: RailContext): NativeCatalogRail[] =>
  containers
    .filter(({ resources, layout }) => resources?.length && layout !== 'banner')
    .map((container) => toNativeRail(container, context));
