export { BookmarkFetchSource } from '../api';
export type * from './action-buttons';
export { useDetailsAnalytics } from './actions/use-details-analytics';
export { useFavorite } from './actions/use-favorite';
export { useGetTrailers } from './actions/use-get-trailers';
export { usePlaybackButtons } from './actions/use-playback-buttons';
export { useShare } from './actions/use-share';
export { DetailsSDK, DetailsSDKInstance } from './details-sdk';
export {
  alertPropertiesInitialState,
  type DetailsAlert,
  type DetailsStore,
  setDefaultSeasonNumber,
  setSeasonList,
  useDetailsStore,
} from './details-store';
export { TVBrowseFocusInfoViewWidget } from './focus-info/TVBrowseFocusInfoViewWidget';
export type { FocusInfoViewProps } from './focus-info/types';
export { VideoPreview } from './preview';
export { useGetContentByIds } from './recommendations/use-get-content-by-ids';
export { useMoreLikeThis, useMorePopularShows } from './recommendations/use-recommendation-queries';
export { fetchResource } from './resource/find-playable';
export { type ResourceDetails, UseGetResourceDetailsError } from './resource/types';
export { type ResourceDetailsOptions, useGetResourceDetails } from './resource/use-get-resource-details';
export { BOOKMARK_DELAY_MS, getPageTitle, type PageTitle, usePageTitle } from './resource/use-page-title';
export { adaptEpisodesList } from './seasons/adapt-episodes-list';
export { useGetEpisodes } from './seasons/use-get-episodes';
export {
  type SeasonsAndEpisodesOptions,
  UseSeasonsAndEpisodesError,
  useSeasonsAndEpisodes,
} from './seasons/use-seasons-and-episodes';
export { CastCrewSectionWidget } from './sections/CastCrewSectionWidget';
export { EpisodesSectionWidget } from './sections/EpisodesSectionWidget';
export { MoreLikeThisSectionWidget } from './sections/MoreLikeThisSectionWidget';
export { followTitle } from './sections/open-similar';
export type * from './types';
export { DescriptionWidget, HeroCard, TitleWidget } from './widgets';
