/** What a content record is. */
export const ResourceType = Object.freeze({
  Movie: 'movie',
  TVSeries: 'tvseries',
  TVSeason: 'tvseason',
  TVEpisode: 'tvepisode',
  TVBonus: 'tvbonus',
  WebSeries: 'webseries',
  WebSeason: 'webseason',
  WebEpisode: 'webepisode',
  ShortVideo: 'shortvideo',
  Trailer: 'trailer',
  Audio: 'audio',
  Music: 'music',
  NewsClip: 'newsclip',
  Channel: 'channel',
  LiveChannel: 'livechannel',
  LiveEvent: 'liveevent',
  Live: 'live',
  Airing: 'airing',
  Program: 'program',
  Event: 'event',
  Sport: 'sport',
  SportShow: 'sportshow',
  SportClip: 'sportclip',
  SportHighlight: 'sporthighlight',
  Competition: 'competition',
  League: 'league',
  Category: 'category',
  Collection: 'collection',
  None: 'none',
} as const);
export type ResourceType = (typeof ResourceType)[keyof typeof ResourceType];

/** The image kinds; the number is the prefix of an image-ratio key ("0-16x9"). */
export const ImageType = Object.freeze({
  Poster: 0,
  Cover: 1,
  Banner: 2,
  Logo: 3,
  LogoSponsor: 4,
  LogoHeader: 5,
  Background: 6,
  PosterV2: 11,
  Title: 12,
  TitleV2: 13,
} as const);
export type ImageType = (typeof ImageType)[keyof typeof ImageType];

/** Width divided by height. Values stay exact quotients: the ratio text is found by comparing for equality. */
export const AspectRatio = Object.freeze({
  _1by1: 1,
  _2by1: 2,
  _3by1: 3,
  _4by1: 4,
  _2by3: 2 / 3,
  _4by3: 4 / 3,
  _9by16: 9 / 16,
  _12by5: 12 / 5,
  _16by7: 16 / 7,
  _16by9: 16 / 9,
  _21by9: 21 / 9,
  _85by64: 85 / 64,
});
export type AspectRatio = (typeof AspectRatio)[keyof typeof AspectRatio];

/** Where the records of a rail come from. */
export const ContainerType = Object.freeze({
  CONTINUE_WATCHING: 'continue_watching',
  RECOMMENDED: 'recommended',
  REGULAR: 'regular',
  FAVORITE: 'favorite',
  ONGOING_AIRING: 'ongoing_airing',
  UPCOMING_AIRING: 'upcoming_airing',
  FAVORITE_CHANNEL: 'favorite_channel',
  USER_APPS: 'user_apps',
  USER_PASSES: 'user_passes',
  EVENT_LIVE_AND_UP_NEXT: 'event_live_and_upnext',
  EVENT_REPLAY: 'event_replay',
} as const);
export type ContainerType = (typeof ContainerType)[keyof typeof ContainerType];

/** Where a rail's see-all link leads: to the rail's full list, or to a navigation address. */
export const ContainerSeeAllType = Object.freeze({
  Grid: 'grid',
  Navigation: 'navigation',
} as const);
export type ContainerSeeAllType = (typeof ContainerSeeAllType)[keyof typeof ContainerSeeAllType];

/** The decorations of a rail or hero. */
export const ContentDecoratorType = Object.freeze({
  Default: 'default',
  CategoryTitleRail: 'category_title_rail',
  RoundedRail: 'rounded_rail',
  FeaturedRail: 'featured_rail',
  ReplayHighlightsRail: 'replay_highlights_rail',
  DefaultHeroBanner: 'default_hero_banner',
  FeaturedHeroBanner: 'featured_hero_banner',
  PreviewSelectedRail: 'preview_selected_rail',
  RankRail: 'rank_rail',
  PosterSummaryRail: 'poster_summary_rail',
  PosterTitleRail: 'poster_title_rail',
  DurationRail: 'duration_rail',
  DetailRail: 'detail_rail',
  ProgressRail: 'progress_rail',
  SponsoredRail: 'sponsored_rail',
  LogoWithText: 'logo_with_text',
  /** As a container's last decoration: its records fill rows below each other. */
  Grid: 'grid',
} as const);
export type ContentDecoratorType = (typeof ContentDecoratorType)[keyof typeof ContentDecoratorType];

export const ContentSponsorTagType = Object.freeze({
  Content: 'content',
  Collection: 'collection',
} as const);
export type ContentSponsorTagType = (typeof ContentSponsorTagType)[keyof typeof ContentSponsorTagType];

/** Where a content badge is shown. */
export const ContentBadgeContext = Object.freeze({
  HeroCard: 'hero-card',
  Details: 'details',
  Other: 'other',
} as const);
export type ContentBadgeContext = (typeof ContentBadgeContext)[keyof typeof ContentBadgeContext];

/** The devices that a catalog entry is meant for. */
export const CatalogDeviceType = Object.freeze({
  Default: 'default',
  All: 'all',
  Mobile: 'mobile',
  Tablet: 'tablet',
  TV: 'tv',
  Browser: 'browser',
} as const);
export type CatalogDeviceType = (typeof CatalogDeviceType)[keyof typeof CatalogDeviceType];

/** Flags that the content services send as texts. */
export const BooleanEnum = Object.freeze({
  True: 'true',
  False: 'false',
} as const);
export type BooleanEnum = (typeof BooleanEnum)[keyof typeof BooleanEnum];

export const SmartWatchActionType = Object.freeze({
  Play: 'play',
  Subscribe: 'subscribe',
} as const);
export type SmartWatchActionType = (typeof SmartWatchActionType)[keyof typeof SmartWatchActionType];

/** What a marker on a record's timeline offers. */
export const PlayerMarkerType = Object.freeze({
  SkipIntro: 'skipintro',
  SkipSong: 'skipsong',
  SkipCredit: 'skipcredit',
  SkipRecap: 'skiprecap',
  PostPlay: 'postplay',
} as const);
export type PlayerMarkerType = (typeof PlayerMarkerType)[keyof typeof PlayerMarkerType];

/** What an airing shows. */
export const ProgramType = Object.freeze({
  Movie: 'movie',
  Series: 'series',
  Event: 'event',
} as const);
export type ProgramType = (typeof ProgramType)[keyof typeof ProgramType];

export const EpisodeSortBy = Object.freeze({
  EpisodeNumber: 'epnum',
} as const);
export type EpisodeSortBy = (typeof EpisodeSortBy)[keyof typeof EpisodeSortBy];

export const SortOrder = Object.freeze({
  Asc: 'asc',
  Desc: 'desc',
} as const);
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

/** The tags under which a profile's own rails are stored. */
export const PersonalizationTag = Object.freeze({
  Favorite: ContainerType.FAVORITE,
  ContinueWatching: ContainerType.CONTINUE_WATCHING,
  UserPasses: ContainerType.USER_PASSES,
} as const);
export type PersonalizationTag = (typeof PersonalizationTag)[keyof typeof PersonalizationTag];

/** Placeholders in the titles of personal rails. */
export const PersonalizationRailTitlePlaceholder = Object.freeze({
  SELECTED_PROFILE_NAME: '~profile~',
} as const);
export type PersonalizationRailTitlePlaceholder =
  (typeof PersonalizationRailTitlePlaceholder)[keyof typeof PersonalizationRailTitlePlaceholder];

/** The width of a slot in the guide grid. */
export const TimeSlotType = Object.freeze({
  HALF_HOUR: 'half_hour',
} as const);
export type TimeSlotType = (typeof TimeSlotType)[keyof typeof TimeSlotType];
