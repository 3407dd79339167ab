export { DetailsSDK, DetailsSDKInstance } from './details-sdk';
export type * from './types';
export { useDetailsAnalytics } from './use-details-analytics';
export { DescriptionWidget } from './widgets/DescriptionWidget';
export { HeroCard } from './widgets/HeroCard';
export { TitleWidget } from './widgets/TitleWidget';
