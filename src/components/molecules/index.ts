export { KsCollapsibleAnimatedText } from './collapsible-animated-text/KsCollapsibleAnimatedText';
export { KsRatingMetadata } from './rating-metadata/KsRatingMetadata';
export * from './resource-card';
export { KsTVResourceInfoView, type TVResourceInfoHandle } from './tv-resource-info/KsTVResourceInfoView';
