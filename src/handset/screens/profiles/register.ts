import { registerScreens } from '../../navigator/screens';

registerScreens({
  ManageProfiles: () => import('./ManageProfilesScreen').then((file) => file.ManageProfilesScreen),
  ProfileSelection: () => import('./ProfileSelectionScreen').then((file) => file.ProfileSelectionScreen),
  Success: () => import('./ProfileSuccess').then((file) => file.ProfileSuccess),
  Logout: () => import('./ProfileLogout').then((file) => file.ProfileLogout),
});
