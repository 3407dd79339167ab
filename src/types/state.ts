import type { ActiveScreen, AppConfigureState } from './app';
import type { CatalogTab } from './catalog';
import type { EnvironmentConfig, LaunchConfig } from './configuration';
import type { EpgChannel, EpgDateRange } from './guide';
import type {
  PersonalizationRecord,
  ProfileAvatarConfig,
  ProfileRecord,
  SystemMessageAction,
  TagColorMap,
  UserAccount,
  UserEntitlement,
} from './records';
import type { ResourceRecord } from './resource-record';
import type { LocalizationState } from './texts';
import type { UserType } from './user';

/** The service tokens. Times are milliseconds; `accessTokenExpiresIn` alone is in seconds, as the service sends it. */
export interface TokensState {
  /** The platform token. */
  hnAuthToken?: string;
  expiresIn?: number;
  hnAuthExpiryTime?: number;
  /** The content-access token. */
  ovatToken?: string;
  ovatExpiresIn?: number;
  ovatExpiryTime?: number;
  /** The subscriber token. */
  accessToken?: string;
  accessTokenExpiresIn?: number | string;
  accessTokenExpiryTime?: number;
}

export interface RefreshState {
  refreshToken?: string;
}

export interface UserState {
  userType: UserType;
  userAccount?: UserAccount;
  profiles: ProfileRecord[];
  selectedProfile?: ProfileRecord;
  selectedProfileId?: string;
  userEntitlements?: UserEntitlement[];
  silentLogin?: boolean;
}

export type PolicyValue = string | number | boolean | undefined;

/** Query parameters that every catalog request carries. */
export type PolicyState = Record<string, PolicyValue>;

/** Query flags by endpoint name. */
export type ClientApiParamsConfigState = Record<string, Record<string, boolean>>;

export interface NetworkState {
  isInternetReachable: boolean | null;
  networkType?: string;
  /** Brings up the network-failure notice. */
  showNetworkFailure: boolean;
}

/** The chosen deployment with the edition's key; empty until one is chosen. */
export type EnvironmentState = Partial<EnvironmentConfig> & { customerKey?: string };

export interface GeoLocationState {
  city?: string;
  country?: string;
  group?: string;
  region?: string;
  zip?: string;
}

export interface AppState {
  isRegionRestricted: boolean;
  appConfigureState: AppConfigureState;
  appConfigureFailureReason?: string;
}

export interface SplashState {
  showSplash: boolean;
  isAppReady: boolean;
}

export interface PersistUtilsState {
  isFirstLaunch: boolean;
  allowedCellularDataUsageForPlayback: boolean;
}

export interface SystemMessagesState {
  showSystemMessage: boolean;
  title?: string;
  description?: string;
  ctaList?: SystemMessageAction[];
  isDismissible?: boolean;
  lastDisplayedMessageId?: string;
  viewedTimes: number;
  lastSeenDate?: string;
}

export interface ResourcesState {
  selectedResource?: ResourceRecord;
  focusedResource?: ResourceRecord;
  nowPlayingResource?: ResourceRecord;
}

export interface StorefrontTabsState {
  storefrontId: string;
  storefrontName?: string;
  tabs: CatalogTab[];
  /** When the service has told this, in milliseconds since the epoch. */
  readAt?: number;
}

export interface PersonalizationState {
  /** By profile id, then by rail tag. */
  data: Record<string, Record<string, PersonalizationRecord>>;
  lastUpdated: number;
  isError: boolean;
  isLoading: boolean;
  previousProfileId?: string;
  shouldRefreshBookmark?: boolean;
}

export interface PlayerPreviewState {
  previewWidthFraction: number;
  isBannerActive?: boolean;
  previewImageUrl?: string;
  activeScreen?: ActiveScreen;
  enablePreview: boolean;
  enableVideoPreview: boolean;
}

export interface EpgState {
  /** The channels of the selected day. */
  data: EpgChannel[];
  /** The channels in which the programmes on air now are looked up. */
  liveData: EpgChannel[];
  loading: boolean;
  error: boolean;
  selectedChannelId?: string;
  epgDates: EpgDateRange[];
  selectedDate: EpgDateRange;
  currentLiveProgram?: ResourceRecord;
}

export interface AppConfigState {
  /** Absent until the first launch configuration has arrived. */
  configs?: LaunchConfig;
}

export interface BrowseState {
  showAppHeader: boolean;
  showAppBottomTabs: boolean;
  isPlayerFullscreen: boolean;
}

export interface ProductsState {
  products: unknown[];
  loading: boolean;
  error?: string;
  /** Milliseconds since the epoch. */
  lastFetched?: number;
}

export interface MyPassesState {
  subscriptions: unknown[];
  passesContent: ResourceRecord[];
  isLoading: boolean;
  error?: string;
}

export interface DynamicTagColorsState {
  dynamicTagColors?: TagColorMap;
  loading: boolean;
  error?: string;
}

export interface ProfileAvatarsState {
  config?: ProfileAvatarConfig;
  loading: boolean;
  error?: string;
}

/** The central store's whole state. Request slices add theirs under their own names. */
export interface RootState {
  tokens: TokensState;
  refresh: RefreshState;
  user: UserState;
  policy: PolicyState;
  clientApiParamsConfig: ClientApiParamsConfigState;
  network: NetworkState;
  environment: EnvironmentState;
  geoLocation: GeoLocationState;
  appState: AppState;
  splash: SplashState;
  persistUtils: PersistUtilsState;
  systemMessages: SystemMessagesState;
  resources: ResourcesState;
  storefrontTabs: StorefrontTabsState;
  personalization: PersonalizationState;
  playerPreview: PlayerPreviewState;
  epg: EpgState;
  appConfig: AppConfigState;
  browse: BrowseState;
  products: ProductsState;
  myPasses: MyPassesState;
  dynamicTagColors: DynamicTagColorsState;
  profileAvatars: ProfileAvatarsState;
  localization: LocalizationState;
}
