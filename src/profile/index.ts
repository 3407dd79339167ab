export { type AvatarItem, KsProfileList, type KsProfileListProps } from './KsProfileList';
export { useProfileImageBuilder, useRetrieveAndUpdateProfileImageUrl } from './profile-images';
export { ProfileSDK, type ProfileSDKConfig, ProfileSDKInstance } from './profile-sdk';
export { type ProfileFormRecord, type ProfileFormState, useProfileStore } from './profile-store';
export { useEditProfile } from './use-edit-profile';
export { useGenderSelection } from './use-gender-selection';
export { useProfileSelection } from './use-profile-selection';
