import { type PlaybackAuthorization, preparePlayer } from '../platform/player';
import { setSelectedResource, store } from '../store';
import { PlayerEvents } from '../types';
import { createEmitter } from '../utils';
import type { PlayerConfiguration } from './configuration/configure-player';
import type { NativeConfigRequest } from './configuration/native-config';
import { PlayerGlobalEventsType, type PlayerResourceChangePayload } from './events';
import { applyPlayerMutedOutput } from './playback/muted-output';
import { LivePlayers } from './playback/player-instances';
import { initializePlayerAnalyticsTracking } from './store/analytics-tracking';
import { playerStore, updatePlayerState } from './store/player-store';
import type {
  PlayerCreationRequest,
  PlayerDisposal,
  PlayerInstances,
  PlayerSDKConfig,
  PreviewPlayerRequest,
  UserAuthDelegate,
} from './types';
import { PlayerWidgets } from './widget-table';

// Every start of the application needs this file. What only a playback needs loads with the first one.
const loadCreation = () => import('./playback/creation');
const loadConfiguring = () => import('./configuration/configure-player');
const loadNativeConfig = () => import('./configuration/native-config');

const ignoreFailure = () => undefined;

/** The one way to everything that plays. */
export class PlayerSDK {
  private config?: PlayerSDKConfig;
  private playerConfiguration: PlayerConfiguration | null = null;
  private delegate?: UserAuthDelegate;
  private configuring: Promise<unknown> = Promise.resolve();
  private readonly widgets = PlayerWidgets;
  private readonly playerLocalEventEmitter = createEmitter();
  private readonly players = new LivePlayers(() =>
    this.getEventEmitter()?.emit(PlayerEvents.PLAYER_INSTANCE_CHANGED, this.getPlayerInstances()),
  );

  /** On televisions nobody asks: the shell shows the player. */
  isActivePlayerContainerViewId(viewId: unknown): boolean {
    return typeof viewId === 'number' && Boolean(playerStore.getState().activePlayerViewIds?.includes(viewId));
  }

  init(config: PlayerSDKConfig): void {
    this.config = config;
    playerStore.getState().setPlayerControls(config.PlayerControls);
    initializePlayerAnalyticsTracking();
  }

  getPlayerController() {
    return this.config?.playerController;
  }

  getPlayerLocalEventEmitter() {
    return this.playerLocalEventEmitter;
  }

  getBrowseController() {
    return this.config?.browseController;
  }

  getEventEmitter() {
    return this.config?.eventEmitter;
  }

  setPlayerAuthType(authType: PlayerSDKConfig['authType']): void {
    if (this.config) this.config.authType = authType;
  }

  getWidgets(): PlayerWidgets {
    return this.widgets;
  }

  /** Fetches what only a playback needs, as soon as somebody is about to watch. */
  prepare(): void {
    preparePlayer().catch(ignoreFailure);
    loadCreation().catch(ignoreFailure);
  }

  /** Takes the place of every other player, unless the request says otherwise. Completes once the work is queued. */
  async createPlayer(request: PlayerCreationRequest): Promise<void> {
    const { identifier = request.resource.id, isMultiplayer } = request;
    if (!isMultiplayer) this.disposeAll(identifier);
    playerStore.getState().addActivePlayerIdentifier(identifier);
    this.players.create(identifier, async (creation) => {
      const { createContentPlayer } = await loadCreation();
      await createContentPlayer({ ...request, identifier }, creation);
    });
  }

  async createPreviewPlayer(request: PreviewPlayerRequest): Promise<void> {
    this.disposeAll();
    this.players.create(request.identifier, async (creation) => {
      const { createPreviewPlayer } = await loadCreation();
      await createPreviewPlayer(request, creation);
    });
  }

  /** Completes once the work is queued. */
  async disposePlayer({ resourceId }: PlayerDisposal = {}): Promise<void> {
    playerStore.getState().removeActivePlayerIdentifier(resourceId);
    this.players.dispose(resourceId);
  }

  /** The session of a record that only begins anew goes on. */
  private disposeAll(restarted?: string) {
    playerStore.getState().removeActivePlayerIdentifier();
    this.players.dispose(undefined, restarted);
  }

  async getMediaTailorSessionConfiguration(authorization: PlaybackAuthorization, viewId?: number, debug?: unknown) {
    const { getMediaTailorSessionConfiguration } = await loadNativeConfig();
    return getMediaTailorSessionConfiguration(this.config, authorization, viewId, debug);
  }

  async platformAssetToPlayerConfig(request: NativeConfigRequest) {
    return (await loadNativeConfig()).platformAssetToPlayerConfig(request);
  }

  getConfig() {
    return this.config;
  }

  setConfig(config: Partial<PlayerSDKConfig>): void {
    this.config = { ...this.config, ...config } as PlayerSDKConfig;
  }

  toggleAudio(identifier: string): void {
    this.muteAudio(identifier, !playerStore.getState().muted);
  }

  muteAudio(identifier: string, muted = true): void {
    const entry = this.players.entries.get(identifier);
    if (!entry) return;
    playerStore.getState().updateIsMuted(muted);
    applyPlayerMutedOutput(entry.player, muted).catch(ignoreFailure);
  }

  /**
   * From now on the delegate answers for the viewer whenever something is to be played. One configuration waits for the
   * other, so that a failing one can't overrule one that has succeeded.
   */
  configurePlayer(delegate: UserAuthDelegate): Promise<PlayerConfiguration | undefined> {
    this.delegate = delegate;
    if (!this.playerConfiguration) updatePlayerState('CONFIGURING');
    const run = async () => {
      try {
        return await (await loadConfiguring()).configurePlayer(delegate);
      } catch (error) {
        if (!this.playerConfiguration) updatePlayerState('ERROR');
        throw error;
      }
    };
    const completion = this.configuring.then(run);
    this.configuring = completion.catch(ignoreFailure);
    return completion;
  }

  /** After a failure: nobody else would try before the viewer's next token. */
  configureAgain(): void {
    if (this.delegate) this.configurePlayer(this.delegate).catch(ignoreFailure);
  }

  getPlayerConfiguration() {
    return this.playerConfiguration;
  }

  /** The live record itself, not a copy. */
  getPlayerInstances(): PlayerInstances {
    return this.players.entries;
  }

  setPlayerConfiguration(configuration: PlayerConfiguration): void {
    this.playerConfiguration = configuration;
  }

  /** Announces another record to the mounted player, which has it played. */
  changePlayingResource(payload: PlayerResourceChangePayload): void {
    const { resource, forceRestart, autoPreview, mutedOnStart, livePlaybackMode } = payload;
    const { resource: previousResource } = playerStore.getState();
    const playing = previousResource && this.players.entries.get(previousResource.id);
    playing?.player.pause().catch(ignoreFailure);
    const emitter = this.getEventEmitter();
    emitter?.emit(PlayerGlobalEventsType.ON_CHANGE_PLAYING_CONTENT, { previousResource, newResource: resource });
    store.dispatch(setSelectedResource(resource));
    emitter?.emit(PlayerGlobalEventsType.SetPlayerResource, {
      resource,
      forceRestart,
      autoPreview,
      mutedOnStart,
      livePlaybackMode,
    });
  }
}

export const PlayerSDKInstance = new PlayerSDK();
