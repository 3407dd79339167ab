import type { AccountDevice, ContainerRecord, EpgChannel, ResourceRecord } from '../api';
import type { ProfileRecord, ResourceType } from '../types';
import type { PlayAction, PlayedContainer, PressContext } from './controllers';

/** A rail or grid as routes know it: the record, or its identifier and title alone. */
type RouteContainer = ContainerRecord | Pick<ContainerRecord, 'id' | 'getTitle'> | string;

/** A content record, or what it can be fetched by. */
export interface ContentParams {
  resource?: ResourceRecord;
  resourceId?: string;
  resourceType?: ResourceType | (string & {});
  container?: RouteContainer;
}

/** What a new viewer has entered before the code that confirms it. */
export interface ConfirmOtpPayload {
  firstName?: string;
  privacyParams?: { paramName: string; paramValue?: string }[];
  contactParams?: { paramName: string; paramValue?: string }[];
  [field: string]: unknown;
}

/** The devices of an account that has reached its limit, with what removing one of them takes. */
export interface DeviceManagementDetails {
  loggedInDevices: AccountDevice[];
  cpCustomerID?: string;
  token?: string;
  isFromLoginOtp: boolean;
}

export interface ErrorScreenParams {
  title?: string;
  description?: string;
  errorCode?: string;
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  showLogo?: boolean;
  isTransparent?: boolean;
}

/** Opens a screen inside a screen: `{ screen: 'MyHub' }`, or deeper with `params` of the same form. */
export interface NestedParams {
  screen?: string;
  params?: object;
  initial?: boolean;
}

/** Every route of the root stack with its parameters. */
// A type, because the navigation library wants one with an index.
export type RootRoutes = {
  Welcome: undefined;
  IOSAppTrackingPermission: undefined;
  PushNotificationPermission: undefined;
  Login: undefined;
  SignUp: undefined;
  Home: NestedParams | undefined;
  GeoRestriction: undefined;
  NoNetwork: undefined;
  Player: Omit<ContentParams, 'container'> & {
    container?: PlayedContainer;
    action?: PlayAction;
    context?: PressContext;
    playbackSource?: string;
    /** What the player has gone on to since it was opened. */
    played?: Pick<ContentParams, 'resourceId' | 'resourceType'>;
  };
  ParentalPin: undefined;
  OnboardingContentPreferenceSelector: { userDetails?: ConfirmOtpPayload } | undefined;
  OnboardingEmailContentPromotion: { resources?: ResourceRecord[] } | undefined;
  ForceUpdate: undefined;

  ManageProfiles: undefined;
  ProfileDetails: { profile?: Partial<ProfileRecord>; addKidsShortcut?: boolean } | undefined;
  ProfilePicture: { onProfilePictureSelected?: (url: string) => void; selectedAvatarUrl?: string };
  ProfileDelete: { profile: ProfileRecord };
  AccountDeleteMenu: undefined;
  AccountDelete: undefined;
  DeleteAccountOtpScreen: undefined;
  Logout: undefined;
  Success: { message?: string; onwardFlow?: () => void };
  ProfileOnBoarding: undefined;
  ProfileSelection: { forceReload?: boolean; userDetails?: ConfirmOtpPayload } | undefined;
  ManageDevices: { deviceDetails?: DeviceManagementDetails } | undefined;

  Settings: undefined;
  Help: undefined;
  WebView: { title?: string; url?: string };

  Search: undefined;

  LoginEmail: { email?: string } | undefined;
  LoginPassword: { email?: string };
  ForgotPassword: { email?: string } | undefined;
  ForgotPasswordConfirmation: { email?: string };
  SignupEmail: undefined;
  SignupPassword: undefined;
  /** `typed` holds the fields of the form. */
  SignupDetails: { email?: string; typed?: object } | undefined;
  SignInOtpCode: {
    email: string;
    confirmOtpPayload?: ConfirmOtpPayload;
    isSignup?: boolean;
    /** The fields of the form that has led here. */
    typed?: object;
    /** Given where the code has been sent before a reload: when the notice of another one ends, as a time stamp, or 0. */
    noticeEnd?: number;
  };

  DetailsScreen: ContentParams;

  CollectionsGrid: { resource: ResourceRecord; container?: RouteContainer; containerId?: string };
  /** A collection for which the service names no layout. */
  Collections: RootRoutes['CollectionsGrid'];
  StorefrontCollection: {
    resource?: ResourceRecord;
    deepLinkType?: string;
    container?: RouteContainer;
    containerId?: string;
  };
  DeepLinkCollection: { collectionNu: string; deepLinkType?: string };

  ProgramDetails: { channel?: EpgChannel; resource: ResourceRecord; onBeforeNavigateToDetails?: () => void };

  EventAccess: { resource: ResourceRecord };

  ErrorScreen: ErrorScreenParams;
  AppConfigureError: undefined;
  SystemMessage: undefined;
};
export type RouteName = keyof RootRoutes;

/** The bottom tabs of "Home". */
export type TabRoutes = {
  HomeBottomNavigation: NestedParams | undefined;
  MyHub: undefined;
  Categories: undefined;
  Channels: undefined;
  More: undefined;
};

export interface HomeScreenParams {
  /** The URL name of the top tab to go to, or its title in lower case. */
  tab?: string;
  /** Back to the first top tab, at its top. */
  resetStack?: boolean;
}

/** The stack within the first bottom tab. */
export type HomeStackRoutes = { HomeScreen: HomeScreenParams | undefined } & Pick<
  RootRoutes,
  'StorefrontCollection' | 'CollectionsGrid'
>;

/** Every route that has a screen of its own, wherever it's shown. */
export type ScreenRoutes = RootRoutes & TabRoutes & HomeStackRoutes;

/** A route name with the parameters that belong to it; the parameters may be left out where the route allows it. */
export type RouteArguments<Name extends string> = Name extends RouteName
  ? undefined extends RootRoutes[Name]
    ? [name: Name, params?: RootRoutes[Name]]
    : Partial<RootRoutes[Name]> extends RootRoutes[Name]
      ? [name: Name, params?: RootRoutes[Name]]
      : [name: Name, params: RootRoutes[Name]]
  : [name: Name, params?: object];

/** One route of a whole stack. */
export type RouteEntry = {
  [Name in RouteName]: { name: Name; params?: RootRoutes[Name] };
}[RouteName];
