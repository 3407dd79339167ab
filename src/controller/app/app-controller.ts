/*
 * Connects the separate packages through one `appController`, made when the module loads and
 * configured by `init`. The packages receive its arrow-function fields as callbacks, and these
 * work on the shared store, where tokens, policy, profiles and storefront tabs live. Because the
 * viewer may change during a request, the methods read the store again after waiting. Overlapping
 * calls for the storefront or for an anonymous token join the one under way. `init` has to come
 * first: until then `umsController` is an empty object and no storefront is loaded.
 */
import { KsAnalyticsInstance } from '../../analytics';
import { APISDKInstance, commonApi, evergentApi, type ResourceRecord, vantelAPI } from '../../api';
import { AuthSDKInstance, TvOsEmailAndPasswordLogin } from '../../auth';
import { BrowseSDKInstance } from '../../browse';
import { KsEpg, KsLoginForm } from '../../components';
import { DetailsSDKInstance } from '../../details';
import { EPGSDKInstance } from '../../live';
import { type BrowseController, navigationSDK, type PlayerController, useFocusEffect } from '../../navigation';
import { getPersonalizationRails, PersonalizationSDKInstance, usePersonalization } from '../../personalization';
import { device } from '../../platform/device';
import { PlayerSDKInstance, type PlayerWidgets } from '../../player';
import { ProfileSDKInstance } from '../../profile';
import {
  addBookmarkRecord,
  injectApiModule,
  isNetworkAvailable,
  setOvatToken,
  setPolicy,
  setProfiles,
  setUserType,
  store,
  updateStorefrontTabs,
} from '../../store';
import { type EnvironmentState, type PolicyState, UserType } from '../../types';
import { createEmitter, getApiDeviceType, utilsConfigure } from '../../utils';
import { useCodeExpiry } from '../session/code-expiry';
import { endSession } from '../session/end-session';
import { isAccepted } from '../ums/evergent/replies';
import type { UmsResult } from '../ums/types';
import { UmsController, type UmsProvider } from '../ums/ums-controller';
import { BrowseControllerImpl } from './browse-controller';
import type { CatalogConfig } from './catalog-config';
import { INIT_STATE_EVENT, READY } from './emitter';
import { mayGoOnWith, playPendingContent, setRatingsWithoutPin } from './parental-control';
import { PlayerControllerImpl } from './player-controller';
import { SearchControllerImpl } from './search-controller';
import type { AppControllerConfig } from './types';

/** The token of a viewer without an account is renewed while it's still good for this long. */
const ANONYMOUS_TOKEN_BUFFER_MS = 3_600_000;

/**
 * Compares the fields of both sides, so one that only a single side has counts too: `{ acl: 'ta'
 * }` against `{}` compares 'ta' with undefined and differs. Values are compared by identity, so
 * two equal but separate arrays or objects count as different.
 */
const isSamePolicy = (one: PolicyState, other: PolicyState) =>
  Object.keys({ ...one, ...other }).every((name) => one[name] === other[name]);

/** Components that the packages lend to the application's screens. */
interface Widgets {
  /**
   * Both parts are missing until `initWidgets` has run.
   */
  Player?: PlayerWidgets;
  Auth?: ReturnType<typeof createLoginWidgets>;
}

/** The forms for e-mail address and password, at work. */
function createLoginWidgets({ loginWithEmail, signupWithEmail, searchAccountWithEmail }: UmsController) {
  // The forms hold on to the functions of the controller passed in. A new `UmsController`
  // therefore needs new forms, which is why `init` ends up here each time.
  const { withLoginWidget, withSignupWidget } = AuthSDKInstance.Widgets;
  return {
    LoginTemplate: withLoginWidget(KsLoginForm, loginWithEmail),
    SignUpTemplate: withSignupWidget(KsLoginForm, signupWithEmail),
    TvOsLoginTemplate: withLoginWidget(TvOsEmailAndPasswordLogin, loginWithEmail, searchAccountWithEmail),
  };
}

/** Joins the packages of the application: configures them, and gives each what it needs of the others. */
class AppController {
  readonly dispatch = store.dispatch;
  readonly getState = store.getState;
  readonly endpoints = APISDKInstance;
  readonly emitter = createEmitter();
  environment: EnvironmentState = {};
  isAnonymousModeEnabled = true;
  /** Stands empty until the first start has come this far. */
  umsController = {} as UmsController;
  umsProvider?: UmsProvider;
  catalogConfig?: CatalogConfig;
  Widgets: Widgets = {};
  private _playerController: PlayerController = new PlayerControllerImpl();
  private browseController: BrowseController = new BrowseControllerImpl();
  private readonly searchController = new SearchControllerImpl();
  /**
   * The renewal under way, undefined when there is none.
   */
  private anonymousOvatRefreshInFlight?: Promise<void>;
  /**
   * The latest storefront request, with the configuration and policy it was made for. Both have to
   * match before another caller may join it.
   */
  private catalogRequest?: { catalogConfig: CatalogConfig; policy: PolicyState; end: Promise<void> };

  constructor() {
    for (const api of [evergentApi, vantelAPI, commonApi]) injectApiModule(api);
  }

  get playerController(): PlayerController {
    return this._playerController;
  }

  /**
   * These read the field at the time of the call, so whoever keeps the function also gets a
   * controller that is put in place later.
   */
  getBrowseController = () => this.browseController;
  getPlayerController = () => this._playerController;
  getSearchController = () => this.searchController;
  getUMSController = () => this.umsController;

  /** Configures everything in one go, so that no package ever sees a half of it. Every start of the application does it. */
  init(config: AppControllerConfig): void {
    this.umsProvider = config.umsProvider;
    this.catalogConfig = config.catalogConfig;
    this.environment = config.environment;
    this.isAnonymousModeEnabled = config.anonymousModeEnabled ?? true;
    // Made anew at each start. The callbacks are arrow-function fields, so they keep their `this`
    // when handed over bare.
    this.umsController = new UmsController(
      config.umsProvider,
      this.dispatch,
      this.endpoints,
      this.getState,
      config.catalogConfig,
      this.updatePlayerAuthType,
      {
        configurePlayer: (delegate) => PlayerSDKInstance.configurePlayer(delegate, true),
        getCatalogFacade: this.getCatalogFacade,
        setAnonmyousSession: this.setAnonmyousSession,
        navigateToStorefront: this.navigateToStorefront,
      },
    );
    // Has to come before the controllers are read below; otherwise the packages would be given the
    // ones that the configuration replaces.
    this.assignAppOverrideControllers(config);
    setRatingsWithoutPin(config.ratingsWithoutPin ?? []);
    const { emitter: eventEmitter, browseController, playerController, umsController: ums } = this;

    // The configuration is spread first, so the fields named after it win over entries of the same
    // name. The same goes for the other packages that are set up with a spread.
    PlayerSDKInstance.init({
      ...config.playerConfig,
      eventEmitter,
      setLocalBookmark: this.setLocalBookmark,
      playerController,
      browseController,
      mayGoOnWith,
    });
    PersonalizationSDKInstance.init({ ...config.personalizationConfig, playerController });
    this.endpoints.initializeEndpoints({
      ...config.apiConfig,
      getLoggedInUserOvatToken: ums.getLoggedInUserOvatToken,
      setAnonmyousSession: this.setAnonmyousSession,
    });
    DetailsSDKInstance.init({
      ...config.detailsConfig,
      eventEmitter,
      browseController,
      playerController,
      onSubscribePress: this.onSubscribePress,
      onUpgradePress: this.onUpgradePress,
      previewPlayerWidget: PlayerSDKInstance.getWidgets().PreviewPlayer,
      goBack: this.detailsGoBack,
      handleSearch: this.searchController.onSearchPress,
    });
    KsAnalyticsInstance.init(config.analyticsConfig).catch(() => undefined); // the application works without reports
    navigationSDK.init(config.navigationConfig);
    // The controller is looked up when the hook runs, so the hook follows a later `init`. The
    // profile functions below belong to the controller of this start and are handed over again by
    // the next one.
    AuthSDKInstance.init({ useCodeExpiry: () => useCodeExpiry(this.umsController) });
    ProfileSDKInstance.init({
      deleteProfile: ums.deleteAccountProfile,
      updateProfile: ums.updateAccountProfile,
      createProfile: ums.createAccountProfile,
      getProfiles: ums.getAccountProfiles,
      setAppProfile: ums.setProfile,
    });
    BrowseSDKInstance.init({
      getPersonalizationRails,
      usePersonalization,
      useFocusEffect,
      browseController,
      playerController,
    });
    EPGSDKInstance.init({ epgComponent: KsEpg });
    // Covers the default browse controller too, which `assignAppOverrideControllers` doesn't pass
    // on to search.
    this.searchController.setDelegateResourceDestinations(browseController);
    utilsConfigure(config.utilsConfig ?? {});
    this.initWidgets();
    // Comes last, so listeners find the packages configured and the widgets made. It doesn't wait
    // for analytics, whose start may still be running or may have failed.
    this.emitter.emit(INIT_STATE_EVENT, READY);
  }

  /**
   * Puts a new object in place instead of changing the old one, so a screen that kept the former
   * object still has the former forms.
   */
  initWidgets(): Widgets {
    this.Widgets = { Player: PlayerSDKInstance.getWidgets(), Auth: createLoginWidgets(this.umsController) };
    return this.Widgets;
  }

  /**
   * A controller that isn't named leaves the present one standing. Search keeps its own link to
   * the browse controller and has to be told of a new one. After `init`, a call here changes what
   * the getters return, but not what the packages have already been handed.
   */
  assignAppOverrideControllers({ appOverrideControllers }: Pick<AppControllerConfig, 'appOverrideControllers'>): void {
    const { browse, player } = appOverrideControllers ?? {};
    if (browse) {
      this.browseController = browse;
      this.searchController.setDelegateResourceDestinations(browse);
    }
    if (player) this._playerController = player;
  }

  /** Loads the storefront with its tabs. What's stored stays when that fails. All who ask meanwhile share one request. */
  readonly getCatalogFacade = async (): Promise<void> => {
    const { catalogConfig, catalogRequest } = this;
    const { policy } = this.getState();
    if (!catalogConfig) return;
    // A caller who comes after a change of policy gets a request of their own, since the one under
    // way would bring the storefront for the old policy.
    if (catalogRequest?.catalogConfig === catalogConfig && isSamePolicy(catalogRequest.policy, policy)) {
      // Those who join share the outcome too, including a rejection.
      return catalogRequest.end;
    }
    const request = { catalogConfig, policy, end: this.fetchCatalog(catalogConfig, policy) };
    // There is no await between making the request and noting it, so a caller who comes later
    // finds it.
    this.catalogRequest = request;
    try {
      await request.end;
    } finally {
      // Only the request still on record may clear the record. If one for 'en' ends after one for
      // 'ta' has replaced it, the newer entry stays and can still be joined.
      if (this.catalogRequest === request) this.catalogRequest = undefined;
    }
  };

  private async fetchCatalog(catalogConfig: CatalogConfig, policy: PolicyState): Promise<void> {
    // A failed query resolves without `data` instead of rejecting, so failure is handled in the
    // branches below. `policy` is the state from before the request; if it has changed since, the
    // answer is dropped, and this promise ends only with the request for the new policy, which
    // `getCatalogFacade` starts or joins.
    const { data } = await this.dispatch(
      this.endpoints.catalogApi.endpoints.getCatalogFacade.initiate({
        getCardStyle: catalogConfig.getCardStyle,
        client: this.environment.clientParam,
        ...catalogConfig.paginationParams,
      }),
    );
    // Another profile watches now, and must not get the former one's storefront.
    if (!isSamePolicy(policy, this.getState().policy)) return this.getCatalogFacade();
    if (data) {
      const { id, tabs, getTitle } = data.catalog;
      this.dispatch(
        updateStorefrontTabs({
          storefrontId: id,
          tabs: tabs.map((tab) => ({ ...tab, name: tab.getTitle?.() ?? '' })),
          storefrontName: getTitle(),
          readAt: Date.now(),
        }),
      );
    } else if (!this.getState().storefrontTabs.storefrontId && !isNetworkAvailable()) {
      // Whoever has a storefront keeps their place in it.
      navigationSDK.reset([{ name: 'NoNetwork' }]);
    }
  }

  /** Lets a viewer without an account watch what's free. The API client knows it by this name. */
  readonly setAnonmyousSession = async (): Promise<void> => {
    // Where viewers need an account, nothing is loaded or stored, not even the storefront.
    if (!this.isAnonymousModeEnabled) return;
    const isSignedIn = () => this.getState().user.userType === UserType.Authenticated;
    // Noted before the request so that the two moments can be compared. Only a sign-in during the
    // request stops the change; a viewer who was already signed in at the start does become
    // anonymous.
    const wasSignedIn = isSignedIn();
    // The storefront loads alongside. Its failure is swallowed because it must not keep the viewer
    // from getting a token.
    this.getCatalogFacade().catch(() => undefined);
    const { data } = await this.dispatch(
      this.endpoints.commonApi.endpoints.getHnHnatToken.initiate({
        deviceName: getApiDeviceType(),
        deviceId: device.uniqueId,
      }),
    );
    // Without a token the store and the player stay as they were.
    if (!data?.data?.token) return;
    // Somebody who has signed in meanwhile stays signed in, with the token of their own.
    if (isSignedIn() && !wasSignedIn) return;
    const { token, expiry } = data.data;
    // Seconds become milliseconds: an `expiry` of 7200 gives 7,200,000, two hours, of which the
    // first is used before the renewal buffer begins. The token is stored before the player is
    // configured, so that `getFreshAnonymousOvatToken` finds it when the player asks.
    this.dispatch(setOvatToken({ ovatToken: token, ovatExpiresIn: expiry * 1000 }));
    this.dispatch(setUserType(UserType.Anonymous));
    this.updatePlayerAuthType('ANONYMOUS');
    await PlayerSDKInstance.configurePlayer({ fetchUserAuthorizationToken: this.getFreshAnonymousOvatToken });
  };

  readonly hasAnonymousOvatBufferTime = (): boolean => {
    const { ovatToken, ovatExpiryTime } = this.getState().tokens;
    // A missing token or expiry time counts as no time left, and so does exactly one hour.
    return Boolean(ovatToken && ovatExpiryTime && ovatExpiryTime - Date.now() > ANONYMOUS_TOKEN_BUFFER_MS);
  };

  /** All who ask at the same time share one renewal. */
  readonly getFreshAnonymousOvatToken = async (): Promise<string> => {
    if (!this.hasAnonymousOvatBufferTime()) {
      // Set before anything is awaited, so callers who follow wait for the same promise. `finally`
      // clears it after a failure as well, which lets the next caller try again.
      this.anonymousOvatRefreshInFlight ??= this.setAnonmyousSession().finally(() => {
        this.anonymousOvatRefreshInFlight = undefined;
      });
      await this.anonymousOvatRefreshInFlight;
    }
    // Read from the store because the renewal itself returns nothing. This may be the old token if
    // no new one came, or the viewer's own if they signed in meanwhile.
    return this.getState().tokens.ovatToken ?? '';
  };

  readonly updatePlayerAuthType = (type: 'ANONYMOUS' | 'LOGGED_IN'): void => PlayerSDKInstance.setPlayerAuthType(type);

  /** The right PIN plays what the viewer had asked for. */
  readonly verifyParentalPIN = async (pin: string): Promise<UmsResult> => {
    const result = await this.umsController.verifyParentalPIN(pin);
    // A PIN that is refused leaves the pending content alone; the caller gets the result either
    // way.
    if (result.success) playPendingContent();
    return result;
  };

  readonly setLocalBookmark = (resource: ResourceRecord): void => {
    // Bookmarks are filed under a profile, so without a selected one the record is dropped.
    const profileId = this.getState().user.selectedProfile?.contactID;
    if (profileId) this.dispatch(addBookmarkRecord({ profileId, resource }));
  };

  readonly onSwitchProfileContentLanguage = async (
    acl: string,
    language: string,
    languageTable: Readonly<Record<string, string>>,
    saveToProfile: boolean,
  ): Promise<void> => {
    // Has to come before the storefront is loaded, because `getCatalogFacade` takes the policy
    // from the store and would otherwise ask for the old language.
    this.dispatch(setPolicy({ acl }));
    await this.getCatalogFacade();
    // Read only after the wait, so the profile is the one selected now.
    const { selectedProfile, userType, profiles } = this.getState().user;
    if (saveToProfile && userType === UserType.Authenticated && profiles.length && selectedProfile) {
      const { firstName, contactID } = selectedProfile;
      // The table leads from code to name: with 'ta' as `acl`, the profile gets 'Tamil'.
      const contentLanguage = languageTable[acl];
      // Saving isn't awaited, so a slow service doesn't hold up the way to the storefront.
      this.umsController
        .updateAccountProfile({
          ...selectedProfile,
          firstName,
          contactID,
          language: languageTable[language],
          contentLanguage,
        })
        .then(({ data }) => {
          if (!isAccepted(data)) return;
          const change = { ...selectedProfile, language, contentLanguage };
          // The list is read afresh when the answer arrives, so changes made meanwhile to other
          // profiles survive; only the entry with this `contactID` is replaced.
          const current = this.getState().user.profiles;
          this.dispatch(setProfiles(current.map((one) => (one.contactID === contactID ? change : one))));
        })
        .catch(() => undefined); // the language holds on this device all the same
    }
    await this.navigateToStorefront();
  };

  /** Ends the session on this device; the subscriber service isn't told. */
  readonly logout = async (reset = true, _removeDevice = false): Promise<void> => {
    // Runs before the first await, so the session has ended when the call returns, even if nobody
    // waits for the promise. With `reset` false that is all that happens.
    endSession();
    if (!reset) return;
    // Awaited so that the storefront opens after the change to an anonymous session, not during
    // it.
    await this.setAnonmyousSession();
    await this.navigateToStorefront();
  };

  /** Only televisions have the route; elsewhere nothing changes. */
  readonly navigateToStorefront = async (): Promise<void> => {
    // Before any tabs are stored, `tabs[0]` is undefined and the route gets no tab.
    const { storefrontId, tabs } = this.getState().storefrontTabs;
    navigationSDK.reset([{ name: 'Drawer', params: { screen: 'Storefront', params: { storefrontId, tab: tabs[0] } } }]);
  };

  readonly detailsGoBack = (): void => {
    if (device.isTV) void this.navigateToStorefront();
    else navigationSDK.goBack();
  };

  readonly onSubscribePress = (): void => navigationSDK.navigate('PlanSelection', {});
  readonly onUpgradePress = (): void => navigationSDK.navigate('UpgradePrompt', {});

  readonly cleanup = (): void => KsAnalyticsInstance.cleanup();
}

export const appController = new AppController();
