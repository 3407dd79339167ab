import { registerScreens } from '../../application';

registerScreens({
  ManageProfiles: () => import('./ManageProfilesScreen').then((file) => file.ManageProfilesScreen),
  ProfileSelection: () => import('./ProfileSelectionScreen').then((file) => file.ProfileSelectionScreen),
  ProfileDetails: () => import('./ProfileDetails').then((file) => file.ProfileDetails),
  ProfilePicture: () => import('./ProfilePictureSelection').then((file) => file.ProfilePictureSelection),
  ProfileDelete: () => import('./DeleteProfile').then((file) => file.DeleteProfile),
  ProfileOnBoarding: () => import('./ProfileOnboardingScreen').then((file) => file.ProfileOnboardingScreen),
  Success: () => import('./ProfileSuccess').then((file) => file.ProfileSuccess),
  Logout: () => import('./ProfileLogout').then((file) => file.ProfileLogout),
});
