export type * from './action-buttons';
export { DetailsSDK, DetailsSDKInstance } from './details-sdk';
export {
  alertPropertiesInitialState,
  type DetailsAlert,
  type DetailsStore,
  setDefaultSeasonNumber,
  setSeasonList,
  useDetailsStore,
} from './details-store';
export { CastCrewSectionWidget } from './sections/CastCrewSectionWidget';
export { EpisodesSectionWidget } from './sections/EpisodesSectionWidget';
export { MoreLikeThisSectionWidget } from './sections/MoreLikeThisSectionWidget';
export type * from './types';
export { useDetailsAnalytics } from './use-details-analytics';
export { DescriptionWidget, HeroCard, TitleWidget } from './widgets';
