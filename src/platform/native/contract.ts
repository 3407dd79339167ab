import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import type { AirplayRouteButtonProps } from '../airplay/types';
import type { NativeAnalytics } from '../analytics/types';
import type { Device } from '../device/types';
import type { GuideViewProps, ProgramListViewProps } from '../guide/types';
import type { MessagingClient, MessagingOptions } from '../messaging/types';
import type { NetworkStatus } from '../network/types';
import type { OrientationLocker } from '../orientation/types';
import type { Permissions } from '../permissions/types';
import type {
  CastConfig,
  ClientSettings,
  NativePlayer,
  NativePlayerConfig,
  PlatformAsset,
  PlatformClient,
  PlatformErrorRecord,
  PlatformSettings,
  PlaybackAuthorization,
  PlaybackViewProps,
  PlayerListener,
} from '../player/types';
import type { SpeechHandlers, SpeechRecognizer } from '../speech/types';
import type { ListCellProps, NativeCatalogItem, NativeCatalogRail } from './lists/types';

// Everything native that the application names, for whoever writes the Android or the iOS application.
//
// An operation that gives a promise answers when it can. One that gives nothing is an ordinary one too: nobody waits for
// it, and Android loads no module with a synchronous operation without an answer. Any other is synchronous: the script
// waits, and what it gives must be there at once. What has a question mark may be missing. Records are plain data, byte
// strings are Base64. A refused call may say why in the `userInfo` of its rejection, a `PlatformErrorRecord`.

/** React's number of a mounted view. */
type ViewTag = number;

/** For editions that use it; the application itself never calls it. */
type EditionCall = (...details: unknown[]) => Promise<unknown>;
type EditionCalls<Names extends string> = { [Name in Names]?: EditionCall };

/** The operations of a player's handle, each with the number of the player first. */
type ByPlayerNumber<Operations> = {
  [Name in keyof Operations]: Operations[Name] extends ((...details: infer Details) => infer Answer) | undefined
    ? (playerID: number, ...details: Details) => Answer
    : never;
};

export interface SplashState {
  status: 'unknown' | 'shown' | 'dismissed' | 'failed';
  /** Which film was shown. */
  splashScreenId?: string;
}
/** Where the film of the launch screen comes from. */
export interface SplashVideoConfig {
  baseURL: string;
  region: string;
  deviceType: string;
  cohort: string;
  profileType: string;
  client: string;
  pageSize: string;
}

/** What the television's player shows about the film. */
export interface PlayerMetadata {
  title?: string;
  /** Below the title: number and name of an episode, the times of an event. */
  lines?: string[];
  contentId?: string;
  description?: string;
  artworkUrl?: string;
  rating?: string;
}
/** A button that it offers during a part of the film. */
export interface ContextualAction {
  title: string;
  /** Seconds. */
  startTime: number;
  endTime: number;
  /** The kind of marker that it skips. */
  type: string;
}

export interface NativeModules {
  // The device and the build

  /** The values that the build was made with, by the names in `build-values`; the secret ones are asked for one by one. */
  BuildValueStore: {
    getConstants(): Record<string, string | undefined>;
    getSecureValue(key: string): string | null;
  };
  DeviceInformation: {
    getConstants(): Pick<Device, 'uniqueId' | 'name' | 'model' | 'appVersion' | 'buildNumber' | 'isTablet'>;
  };
  /** Items under a service and a key, in the system's own encrypted store. */
  SecureKeyStore: {
    getItem(service: string, key: string): Promise<string | null>;
    setItem(service: string, key: string, value: string): Promise<void>;
    removeItem(service: string, key: string): Promise<void>;
  };
  Cryptography: {
    randomBytes(length: number): string;
    /** `data` is the cipher text followed by its tag of 16 bytes. Rejects when the key or the data don't fit. */
    aesGcmDecrypt(key: string, iv: string, data: string): Promise<string>;
    /** SHA-256 for hash and mask, an empty label. */
    rsaOaepEncrypt(publicKeyPem: string, data: string): Promise<string>;
    hmacSha512(key: string, data: string): Promise<string>;
    aesCbcEncrypt(key: string, iv: string, data: string): Promise<string>;
    aesCbcDecrypt(key: string, iv: string, data: string): Promise<string>;
  };
  /** Texts in the system's plain stores, which other parts of the native application may have written. */
  KsNativeUtilsModule: {
    getSharedPreferences(store: string, key: string): Promise<string | null | undefined>;
    setSharedPreferences(store: string, key: string, value: string): Promise<unknown>;
    removeSharedPreferences(store: string, key: string): Promise<unknown>;
    getUserDefaultsForSuite(suite: string, key: string): Promise<string | null | undefined>;
    setUserDefaultsForSuite(suite: string, key: string, value: string): Promise<unknown>;
    removeUserDefaultsForSuite(suite: string, key: string): Promise<unknown>;
    getUserDefaults(key: string): Promise<string | null | undefined>;
    setUserDefaults(key: string, value: string): Promise<unknown>;
    removeUserDefaults(key: string): Promise<unknown>;
  };
  NetworkReachability: { getStatus(): Promise<NetworkStatus> };
  OrientationLocker: OrientationLocker;
  ScreenCaptureGuard: { enable(): void; disable(): void };
  WindowBrightness: {
    /** From 0 to 1. */
    getBrightness(): Promise<number>;
    /** -1 gives the brightness back to the system. */
    setBrightness(level: number): Promise<void>;
  };
  SystemVolume: {
    /** From 0 to 1. */
    getVolume(): Promise<number>;
    setVolume(level: number): Promise<void>;
  };
  /** Keeps the screen on. */
  KeepAwake: { activate(): void; deactivate(): void };
  /** Android's bar with Back and Home. */
  NavigationBar: { show(): void; hide(): void };
  /** React Native's own. */
  Clipboard: { setString(text: string): void };
  RuntimePermissions: Permissions;
  SpeechRecognizer: Omit<SpeechRecognizer, 'setHandlers'>;
  /** Android: waits for the next message that carries a code; rejects where the system doesn't allow it. */
  SmsCodeReader: { startListening(): Promise<void> };
  /** Android: the application's page in the system's settings of notifications. */
  NotificationSettingsModule: { openNotificationSettings(): Promise<void> };
  /** Android's updates from inside the application. */
  InAppUpdates: { startUpdate(kind: 'immediate' | 'flexible'): Promise<void> };

  // The start

  /** The launch screen, which stays until it's hidden. */
  BootSplash: { hide(fade: boolean): Promise<void> };
  /** The film that may play before the application. */
  SplashVideoModule: {
    getSplashState?(): Promise<SplashState>;
    configureSplashVideo(config: SplashVideoConfig): Promise<unknown>;
  };
  /** Times are milliseconds since the launch, as numbers or as their texts. */
  StartupTimeModule: {
    getConstants?(): { timeToSplashMs?: unknown };
    /** The first screen has just been drawn. */
    markFirstScreenRender(): Promise<unknown>;
    getTimeToSplashMs?(): Promise<unknown>;
  };

  // Services

  KsZorAnalytics: NativeAnalytics;
  CrashReporting: {
    init(options: { enableCollection: boolean }): void;
    setUser(user: { userId: string }): void;
    setEdition(customerKey: string): void;
    /** An error that was caught, with its stack. */
    recordError(description: string): void;
  };
  MessagingClient: Omit<MessagingClient, 'initialize'> & {
    initialize(
      apiKey: string,
      options: Omit<MessagingOptions, 'apiKey' | 'onLink' | 'onInAppMessage'>,
    ): Promise<boolean>;
  };
  ATTrackingModule: {
    /** "1" when the viewer has limited tracking. */
    requestPermission?(): Promise<string>;
    getADIDOrIDFA?(): Promise<string | null | undefined>;
  };
  /** iOS and tvOS: the permission to follow viewers across applications. 0 not asked yet, 1 given, 2 anything else. */
  ATTModule: { requestPermission(): Promise<0 | 1 | 2>; getStatus(): Promise<0 | 1 | 2> };

  // The player

  KsZorPlayer: ByPlayerNumber<Omit<NativePlayer, 'getNativeID' | 'addListener' | 'removeListener'>> & {
    /** Gives the player's number, by which views ask for it too. Loading begins with the first `play`. */
    createPlayer(config: NativePlayerConfig): Promise<number>;
  } & EditionCalls<'playShorts'>;
  /** Who watches: the application's credentials, and the viewer's token, which it asks for by an event. */
  KsZorPlatformAuthorizer: {
    /** iOS gets the settings alone; Android also what an edition has to add, which is false and nothing in these. */
    initWithConfig(settings: PlatformSettings, editionFlag?: boolean, editionData?: unknown): Promise<unknown>;
    dispose(): Promise<void>;
    isConfigured(): Promise<boolean>;
    ensureAuthorization(): Promise<unknown>;
    /** Answers "fetchUserAuthorizationToken", with a token or with an error. */
    completeUserAuthTokenFetch(id: string, token: string | null, error: PlatformErrorRecord | null): Promise<void>;
  };
  /** What may be played. */
  KsZorContentAuthorizer: {
    initWithConfig(settings: ClientSettings): Promise<void>;
    dispose(): Promise<void>;
    isConfigured(): Promise<boolean>;
    ensureClientRegistration(): Promise<void>;
    /** The viewer may be another one from now on. */
    invalidateClientToken(): Promise<void>;
    authorizePlayback(asset: PlatformAsset, headers?: Record<string, string>): Promise<PlaybackAuthorization>;
  } & EditionCalls<'authorizePartnerPlayback'>;
  /** Where the player keeps the viewer's place. */
  KsZorBookmarkService: {
    initializeBookmarkService(settings: { bookmarkServiceEndpoint?: string }): Promise<void>;
  } & EditionCalls<
    | 'getBookmark'
    | 'getBookmarks'
    | 'getSeriesBookmarks'
    | 'getPlaylistBookmarks'
    | 'getBookmarkCount'
    | 'putBookmark'
    | 'deleteBookmark'
  >;
  /** Players that move on in a queue of their own. */
  KsZorBookmarksModule: {
    /** Answers "onMediaItemTransition", with how to keep the next item's place or with an error. */
    completeTransitionConfiguration(
      callbackID: string,
      configuration: object | null,
      error: { errorCode: number; message: string } | null,
    ): Promise<void>;
  };
  /** Android: the small window that a film goes on in. */
  KsZorPip: {
    /**
     * Whether the film is in the small window at this moment, which isn't what the name says. Asked when a film begins and
     * after "onResume": while it's true the film shows no controls.
     */
    isPIPEnabled?(): boolean;
    enableAutoPipSwitch?(): void;
    disableAutoPipSwitch?(): void;
    updatePipPlaybackState?(isPlaying: boolean): void;
    updatePipSeekActionsEnabled?(isEnabled: boolean): void;
  };

  // Other displays

  /** The list of cast displays, and which one is connected: 0 there are none, 1 not connected, 2 connecting, 3 connected. */
  Cast: {
    getCastState?(): Promise<{ castState: number; castStateDescription?: string }>;
    isChromeCastButtonAvailable?(): Promise<boolean>;
    showCastDevicePicker?(): Promise<void>;
    startCastControlActivity?(): Promise<void>;
    isConnected?(): Promise<boolean>;
  };
  /** What a connected display plays. */
  KsZorCastAuthorizer: {
    initWithConfig(): Promise<void>;
    isConfigured(): Promise<boolean>;
    /** "Connected", or anything else. */
    getCastState(): Promise<string>;
    authorizeUserData(data: { castDeviceID: string; platformClient: PlatformClient }): Promise<void>;
    attachListener(): Promise<void>;
    detachListener(): Promise<void>;
    castMedia(
      castConfig: CastConfig,
      headers?: object,
      castMetadata?: object,
      castHnAnalyticsData?: object,
      castVideoAnalyticsData?: object,
    ): Promise<void>;
    /** iOS: opens the controls of what the display plays. The flag is always false, and doesn't mean that they close. */
    showExpandedControls(flag: boolean): Promise<void>;
    /** The number of the player that stands for the display's. */
    getPlayerID?(): Promise<number>;
  } & EditionCalls<
    | 'dispose'
    | 'getCastPlaybackState'
    | 'playCast'
    | 'pauseCast'
    | 'stopCast'
    | 'setCastPreferredTrackVariant'
    | 'seek'
    | 'jumpToNextItem'
    | 'getCurrentItem'
    | 'sendCustomMessage'
    | 'getDeviceName'
  >;
  /** iOS: whether there's any other place to play. */
  ExternalPlayback: { isAvailable(): Promise<boolean> };

  // Televisions

  /** The player that has the whole screen, with its bar, its panel and its keys. */
  NativePlayerWrapper: {
    play(playerID: number, isFullScreen: boolean, isLive: boolean): Promise<void>;
    pause(playerID: number): Promise<void>;
    stop(): Promise<void>;
    /** In place of the button before. */
    addContextualAction(action: ContextualAction): Promise<void>;
    removeContextualAction(): Promise<void>;
    updatePlayerMetadata(metadata: PlayerMetadata, playerID: number): Promise<void>;
    /**
     * A tab of the panel, drawn by the root component `name`. It takes the place of the tab that this component draws
     * already, or stands beside it, as each channel's does.
     */
    setCustomComponent(name: string, title: string, props: object, isOnlyOne: boolean, height: number): Promise<void>;
    removeCustomComponent(name: string): Promise<void>;
    clearCustomComponents(): Promise<void>;
    /** The viewer can't wind the film while there's a reason, such as an ad, and it counts for this film. */
    setRequiresLinearPlayback(hasReason: boolean, countsForFilm: boolean): Promise<void>;
    showPlayerTransportBar(isVisible: boolean): Promise<void>;
  };
  PlayerEventEmitter: {
    /** The application asks for a view over the film to go, or for the player. */
    sendEventToNative(message: 'dismissOverlay' | 'dismissPlayer', payload: ''): Promise<void>;
  };
  /**
   * Moves the focus within a mounted `RNFocusableWrapperView` or `RNCatalogWrapperView`; answers whether there was
   * something to move it to.
   */
  RNFocusableWrapperViewManager: {
    focusLastElement(view: ViewTag): Promise<boolean>;
    focusFirstElement(view: ViewTag): Promise<boolean>;
    clearLastFocused(view: ViewTag): void;
    getLastFocusedInfo(view: ViewTag): Promise<unknown>;
  };

  // For editions that use them; the application itself calls none

  KsZorDownloadManager: object;
  KsZorNetworkSpeedDetector: object;
  CastModule: object;
  KsZorAudioService: EditionCalls<'startAudioService'>;
  KsZorAPSService: EditionCalls<'getAmazonPublisherServicesBids'>;
  KsZorBroadpeakSessionManager: EditionCalls<'initWithConfig' | 'dispose' | 'isConfigured'>;
  KsZorConvivaModule: EditionCalls<
    | 'initConviva'
    | 'buildConvivaAnalytics'
    | 'recordConvivaAppBackground'
    | 'recordConvivaAppForeground'
    | 'recordConvivaUserWaitStarted'
    | 'recordConvivaUserWaitEnded'
    | 'recordConvivaSeekStart'
    | 'recordConvivaSeekEnd'
    | 'recordPlaybackStart'
    | 'recordPlaybackError'
    | 'recordPlaybackWarning'
    | 'setMediaUrl'
    | 'updateProgramTitle'
    | 'releaseConvivaState'
  >;
  KsZorDatazoomModule: EditionCalls<'initWithConfig' | 'setSessionMetadata' | 'setPlayerSessionMetadata' | 'report'>;
  KsZorGoogleDAI: EditionCalls<'initialize'>;
  KsZorImmersiveController: EditionCalls<'setupImmersiveMode' | 'revertImmersiveMode'>;
}

/** One of a player's reports: which operation of its listener is called, and with what. */
type PlayerReport = {
  [Name in keyof PlayerListener]-?: {
    playerID: number;
    callback: Name;
    values?: ReportedValues<Parameters<NonNullable<PlayerListener[Name]>>>;
  };
}[keyof PlayerListener];
/** Errors come as plain records. */
type ReportedValues<Values extends unknown[]> = {
  [Place in keyof Values]: Values[Place] extends PlatformErrorRecord ? PlatformErrorRecord : Values[Place];
};

type UnderTheirNames<Values> = { [Name in keyof Values]: { [Key in Name]: Values[Name] } };

/** What each module sends, and what comes with it. */
export interface NativeEvents {
  NetworkReachability: { NetworkStatusChanged: NetworkStatus };
  /** By the device's own buttons too. */
  SystemVolume: { SystemVolumeChanged: number };
  SpeechRecognizer: {
    [Name in keyof SpeechHandlers]-?: Parameters<NonNullable<SpeechHandlers[Name]>>[0];
  };
  SmsCodeReader: { SmsMessageReceived: { message: string } };
  /** A message opens a link, which is left to the application; a message is about to show. */
  MessagingClient: { MessagingLinkOpened: string; MessagingInAppMessageShown: undefined };
  SplashVideoModule: { SplashStatusChanged: SplashState };
  /** Each report in a turn of its own: the application draws every state. */
  KsZorPlayer: { KsZorPlayerReport: PlayerReport };
  KsZorPlatformAuthorizer: { fetchUserAuthorizationToken: { userAuthCallbackID: string } };
  KsZorBookmarksModule: { onMediaItemTransition: { callbackID: string } & Record<string, unknown> };
  /** The window's own doings and buttons, and "onResume" when the application is in front again. */
  KsZorPip: {
    lifecycleEvent:
      | 'pip_requested'
      | 'pip_maximize'
      | 'pip_close'
      | 'pip_rewind'
      | 'pip_play_pause'
      | 'pip_fast_forward'
      | 'onResume';
  };
  Cast: { onCastStateChanged: { castState: number } };
  KsZorCastAuthorizer: {
    castStateChange: { playbackState?: string; bufferingState?: string; seekingState?: string };
    castProgressUpdate: { currentPosition?: number; duration?: number; playerContext?: unknown };
    castError: unknown;
    castTrackVariantChanged: unknown;
    castTrackAvailabilityChanged: unknown;
    castPreloadStatusUpdated: unknown;
    /** The display has registered this device. */
    castSessionDeviceRegSuccess: undefined;
    castSessionDeviceRegErr: unknown;
    castSessionStarted: { castDeviceID: string };
    castSessionStartFailed: unknown;
    castSessionEnded: undefined;
    castSessionEndedError: unknown;
    castCustomMessageReceived: unknown;
  };
  ExternalPlayback: { ExternalPlaybackAvailabilityChanged: boolean };
  /** A record that holds the value under the event's own name. */
  PlayerEventEmitter: UnderTheirNames<{
    playbackStarted: unknown;
    didFinishPresentAd: unknown;
    dismissPlayer: unknown;
    /** The player has closed: by Back, or because it was asked to. */
    dismissedPlayer: unknown;
    /** A view of the application has the keys over the film: only then does the countdown to the next episode begin. */
    overlayShown: unknown;
    /** Only when a view was there: nothing more is offered at the end of the film then. */
    dismissedOverlay: unknown;
    /** Back while a view of the application lies over the film; otherwise the player answers the key itself. */
    remoteBackPress: unknown;
    playerControlsVisible: boolean;
    tvRemoteNavigationEvent: unknown;
    /** The `type` of the button that was pressed. */
    skipAction: string;
  }>;
}

export interface NativeEvent<Payload> {
  nativeEvent: Payload;
}
type Handler<Payload> = (event: NativeEvent<Payload>) => void;

/** What a view has beside the properties of every view, and its commands. Its events are the properties with "on". */
export interface NativeViews {
  // The player

  /** The picture of a player. */
  KsZorPlaybackView: { properties: PlaybackViewProps };
  /** The system's button that lists the cast displays. */
  KsZorMediaRouteBtnView: { properties: { tintColor?: string } };
  /** iOS: the system's button that lists the other places to play. */
  AirplayRouteButton: { properties: AirplayRouteButtonProps };

  // Everywhere

  /** All channels, with time across. */
  EPGView: { properties: GuideViewProps; commands: { scrollToCurrentTime(): void } };
  /** The programmes of one channel. */
  EPGProgramListView: { properties: ProgramListViewProps };
  /** A web page. */
  RNCWebView: {
    properties: {
      source: { uri: string };
      javaScriptEnabled: boolean;
      domStorageEnabled: boolean;
      startInLoadingState: boolean;
    };
  };

  // Televisions

  /**
   * Rails under each other; "CollectionViewCell" draws a card. As every view, native lists tell by `onFocus` and `onBlur`
   * when one of their cards gets the focus or loses it.
   *
   * Their data change while they are on the screen, each minute and after each film. The focus goes with its card, wherever
   * that `id` stands then; where it's gone, the card that takes its place gets the focus, and is told by `onFocused`.
   */
  RNCatalogView: {
    properties: {
      data: readonly NativeCatalogRail[];
      cardSpacing: number;
      titleToCarouselSpacing: number;
      /**
       * The height of what is told about the focused record, above the rails. The application leaves that room by placing
       * the whole list below it. The list itself leaves none: its first rail would be pushed off the screen.
       */
      previewHeight: number;
      /** A hero has the page, and only the edge of the first rail shows: a mouse frames its cards, and moves none. */
      isBelowHero?: boolean;
      onFocused: Handler<{ resource: { id: string }; containerIndex: number; containerId: string }>;
      onItemPress: Handler<{ sectionIndex: number; movie: { id: string }; section: { id: string } }>;
    };
  };
  /** The same cards in columns. */
  RNGridView: {
    properties: {
      data: readonly NativeCatalogItem[];
      columns: number;
      cardSpacing: number;
      margin: number;
      topPadding: number;
      /** As above: the application leaves that room. */
      previewHeight: number;
      onFocused: Handler<{ resource: { id: string }; itemIndex: number }>;
      onItemPress: Handler<{ item: { id: string }; itemIndex: number }>;
    };
    commands: { scrollToTop(): void };
  };
  /** Sends the focus that arrives to the element that had it last. */
  RNCatalogWrapperView: {
    properties: { enableFocusGuide?: boolean; focusGuideWidth?: number; onFocusRedirect?: Handler<unknown> };
  };
  /** A focus group that remembers its last focused item. */
  RNFocusableWrapperView: {
    properties: {
      /** The item that takes the focus when none had it before. */
      defaultFocusIndex?: number;
      /** The focus has entered the group, left it, or gone back to its last item. */
      onWrapperFocus?: () => void;
      onWrapperBlur?: () => void;
      onLastElementFocused?: () => void;
    };
  };
  /** An item that draws its own focus and grows with it. */
  RNFocusableElement: {
    properties: {
      focusable?: boolean;
      hasTVPreferredFocus?: boolean;
      /** Lays `focusedStyle` over `style` while focused; on unless false. */
      enableFocusStyle?: boolean;
      focusedStyle?: StyleProp<ViewStyle>;
      /** Lets the item grow while focused; on unless false. */
      enableScaleAnimation?: boolean;
      scaleValue?: number;
      /** Seconds. */
      animationDuration?: number;
      /** Marks the current one of a menu. */
      isSelected?: boolean;
      /** The one that its focus group focuses first. */
      isDefaultFocusableElement?: boolean;
      /** Gives the focus up after a press. */
      clearFocusOnPress?: boolean;
      onPress?: (event: unknown) => void;
      onFocus?: (event: unknown) => void;
      onBlur?: (event: unknown) => void;
    };
  };
  /** A text field behind the face that its content draws: it opens the television's keyboard. */
  KsKeyboardTrigger: {
    properties: {
      value: string;
      placeholder?: string;
      keyboardType?: TextInputProps['keyboardType'];
      /** The television's keyboard shows dots in place of what is typed. */
      secureTextEntry?: boolean;
      maxLength?: number;
      /** Closes the keyboard at `maxLength`. */
      closeOnFilled?: boolean;
      textProcessingType: 'none' | 'custom';
      /** What the whole text has to match, for "custom". */
      customRegexPattern?: string;
      hasTVPreferredFocus?: boolean;
      onTextChange?: Handler<{ text: string }>;
      onInputFilled?: (event: unknown) => void;
      onDonePress?: (event: unknown) => void;
      onFocus?: (event: unknown) => void;
      onBlur?: (event: unknown) => void;
    };
    commands: {
      focus(): void;
      blur(): void;
      clear(): void;
      /** Empties the field without "onTextChange". */
      clearNativeOnly(): void;
    };
  };
  /**
   * The keys of the search, and its content: what the text finds. The application lays the content out from the top of
   * this view. Keys in lines stand above it: then this view moves the content down by their height. Keys in a full grid
   * stand beside it, and it stays where it is.
   */
  KsKeyboardView: {
    properties: {
      placeholder?: string;
      onTextChange?: Handler<{ text: string }>;
      /** Whether the keys stand in a full grid. */
      onGridLayout?: Handler<{ gridLayout: boolean }>;
      onBackPress?: Handler<{ backPress: boolean }>;
    };
  };
  /** The picture of the player that `NativePlayerWrapper` shows. */
  KsInlinePlaybackView: { properties: { playerID: number; hidden?: boolean } };
  /** Lies over the film with its content, and has the keys. */
  KsPlayerOverlayView: { properties: { showOverlay: boolean } };
  /** What the application itself has to say about the film. */
  KsPlayerMetaDataView: { properties: { show: boolean } };

  // For editions that use them

  KsZorAirplayView: { properties: object };
  KsZorBannerView: { properties: object };
  MicrodramaView: { properties: object };
}

/**
 * What native views draw by name: root components of the application, with the properties that each needs. The panel of
 * the television's player draws others too, by the names and properties of `setCustomComponent`.
 */
export interface HostedRoots {
  /** A card of `RNCatalogView` or `RNGridView`. */
  CollectionViewCell: ListCellProps;
  /** The ground of a rail. */
  RNContainerBackground: object;
  /** An icon of the edition. */
  KsIconNative: { iconName: string; size: number /** A colour of the theme. */; color: string };
  /** An animation, as the JSON text of its document. */
  KsLottieNative: { source: string; size: number };
}
