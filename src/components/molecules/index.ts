export { KsCollapsibleAnimatedText } from './collapsible-animated-text/KsCollapsibleAnimatedText';
export { KsOtpInput, type KsOtpInputProps } from './otp-input/KsOtpInput';
export { KsRatingMetadata } from './rating-metadata/KsRatingMetadata';
export * from './resource-card';
export { KsTVResourceInfoView, type TVResourceInfoHandle } from './tv-resource-info/KsTVResourceInfoView';
