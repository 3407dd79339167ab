/** The routes that analytics knows by name. */
export const PathConstants = Object.freeze({
  HOME_SCREEN: 'HomeScreen',
  DETAILS_SCREEN: 'DetailsScreen',
  PLAYER: 'Player',
  EPG_PLAYER: 'EPGPlayer',
  CollectionsGrid: 'CollectionsGrid',
  StorefrontCollection: 'StorefrontCollection',
  DeepLinkCollection: 'DeepLinkCollection',
  ProgramDetails: 'ProgramDetails',
  EventAccess: 'EventAccess',

  LoginEmail: 'LoginEmail',
  SignInOtpCode: 'SignInOtpCode',
  SignupDetails: 'SignupDetails',
  OnboardingEmailContentPromotion: 'OnboardingEmailContentPromotion',
  PushNotificationPermission: 'PushNotificationPermission',

  ProfileSelection: 'ProfileSelection',
  ProfileDetails: 'ProfileDetails',
  ProfileDelete: 'ProfileDelete',
  /** Not a route: "ProfileDetails" while it makes a new profile. */
  AddProfile: 'AddProfile',
  ManageProfiles: 'ManageProfiles',
  ManageDevices: 'ManageDevices',
  AccountDeleteMenu: 'AccountDeleteMenu',
  Settings: 'Settings',
  Help: 'Help',
  Logout: 'Logout',
} as const);
export type PathConstants = (typeof PathConstants)[keyof typeof PathConstants];

/** The routes whose path tells what content they show. */
const CONTENT_ROUTES: readonly string[] = [
  PathConstants.DETAILS_SCREEN,
  PathConstants.PLAYER,
  PathConstants.EPG_PLAYER,
  PathConstants.CollectionsGrid,
  PathConstants.StorefrontCollection,
  PathConstants.DeepLinkCollection,
  PathConstants.ProgramDetails,
];
export const isContentRoute = (routeName: string): boolean => CONTENT_ROUTES.includes(routeName);

/** Analytics paths by route name, or by the previous route's name, a slash and the route name. */
export const HandsetNavigationRoutePathMapping: Readonly<Record<string, string | undefined>> = Object.freeze({
  LoginEmail: '/sign-in',
  'LoginEmail/SignInOtpCode': '/sign-in/otp',
  Login: '/sign-in',
  SignUp: '/sign-up',
  SignupDetails: '/sign-up/create-account',
  OnboardingContentPreferenceSelector: '/sign-up/content-preferences',
  OnboardingEmailContentPromotion: '/sign-up/email-notifications',
  IOSAppTrackingPermission: '/permission-prompts/app-tracking',
  PushNotificationPermission: '/permission-prompts/push-notifications',
  ForceUpdate: '/app-update',
  'Settings/ManageDevices': '/settings/manage-devices',
  EventAccess: '/payment',
});
