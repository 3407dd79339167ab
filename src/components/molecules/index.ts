export { KsCollapsibleAnimatedText } from './collapsible-animated-text/KsCollapsibleAnimatedText';
export { KsOtpInput, type KsOtpInputProps } from './otp-input/KsOtpInput';
export { KsProfileAvatar } from './profile-avatar/KsProfileAvatar';
export type { AvatarAnimation, KsProfileAvatarProps } from './profile-avatar/types';
export { KsRatingMetadata } from './rating-metadata/KsRatingMetadata';
export * from './resource-card';
export { KsSettingsCard } from './settings-card/KsSettingsCard';
export type { KsSettingsCardProps } from './settings-card/types';
export { KsTVResourceInfoView, type TVResourceInfoHandle } from './tv-resource-info/KsTVResourceInfoView';
