export { askEarlyForRails, forgetEarlyRails } from './early-rails';
export { fillProfileName } from './fill-profile-name';
export { PersonalizationRail, type PersonalizationRailProps } from './PersonalizationRail';
export {
  getPersonalizationContainer,
  getPersonalizationRails,
  type PersonalRailRequest,
  type PersonalRailResult,
} from './personal-rails';
export { PersonalizationSDK, PersonalizationSDKInstance } from './personalization-sdk';
export { SubscriptionButton } from './television/SubscriptionButton';
export { TvOSPersonalizedProfilePage } from './television/TvOSPersonalizedProfilePage';
export type * from './types';
export { useGetPersonalizationRails } from './use-personal-rails';
export { type PersonalizationOptions, usePersonalization } from './use-personalization';
