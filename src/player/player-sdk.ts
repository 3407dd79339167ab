import { type PlaybackAuthorization, preparePlayer } from '../platform/player';
import { configureAgain, configureNow, configurePlayer } from './configuration/configuring';
import type { NativeConfigRequest } from './configuration/native-config';
import { type PlayerConfiguration, playerContext } from './context';
import { playback } from './playback/commands';
import { livePlayers } from './playback/player-instances';
import { loadCreation, playerLifecycle } from './playback/player-lifecycle';
import { initializePlayerAnalyticsTracking } from './store/analytics-tracking';
import { isActiveView, playerStore } from './store/player-store';
import type { PlayerInstances, PlayerSDKConfig } from './types';
import { PlayerWidgets } from './widget-table';

const loadNativeConfig = () => import('./configuration/native-config');
const ignoreFailure = () => undefined;

/** The one way for other rooms to everything that plays. Nothing in this room imports it. */
export class PlayerSDK {
  createPlayer: typeof playerLifecycle.createPlayer = (...request) => playerLifecycle.createPlayer(...request);
  createPreviewPlayer: typeof playerLifecycle.createPreviewPlayer = (...request) =>
    playerLifecycle.createPreviewPlayer(...request);
  disposePlayer: typeof playerLifecycle.disposePlayer = (...request) => playerLifecycle.disposePlayer(...request);
  muteAudio: typeof playback.muteAudio = (...request) => playback.muteAudio(...request);
  toggleAudio: typeof playback.toggleAudio = (...request) => playback.toggleAudio(...request);
  changePlayingResource: typeof playback.changePlayingResource = (...request) =>
    playback.changePlayingResource(...request);
  goOnWith = playback.goOnWith;
  configurePlayer = configurePlayer;
  configureAgain = configureAgain;
  /** On televisions nobody asks: the shell shows the player. */
  isActivePlayerContainerViewId = isActiveView;

  init(config: PlayerSDKConfig): void {
    playerContext.config = config;
    playerStore.getState().setPlayerControls(config.PlayerControls);
    initializePlayerAnalyticsTracking();
  }
  getPlayerController = () => playerContext.config?.playerController;
  getPlayerLocalEventEmitter = () => playerContext.localEvents;
  getBrowseController = () => playerContext.config?.browseController;
  getEventEmitter = () => playerContext.config?.eventEmitter;
  setPlayerAuthType(authType: PlayerSDKConfig['authType']): void {
    if (playerContext.config) playerContext.config.authType = authType;
  }
  getWidgets = (): PlayerWidgets => PlayerWidgets;
  /** Fetches what only a playback needs, as soon as somebody is about to watch. */
  prepare(): void {
    configureNow();
    preparePlayer().catch(ignoreFailure);
    loadCreation().catch(ignoreFailure);
  }
  async getMediaTailorSessionConfiguration(authorization: PlaybackAuthorization, viewId?: number, debug?: unknown) {
    const { getMediaTailorSessionConfiguration } = await loadNativeConfig();
    return getMediaTailorSessionConfiguration(playerContext.config, authorization, viewId, debug);
  }
  async platformAssetToPlayerConfig(request: NativeConfigRequest) {
    return (await loadNativeConfig()).platformAssetToPlayerConfig(request);
  }
  getConfig = () => playerContext.config;
  setConfig(config: Partial<PlayerSDKConfig>): void {
    playerContext.config = { ...playerContext.config, ...config } as PlayerSDKConfig;
  }
  getPlayerConfiguration = () => playerContext.services;
  setPlayerConfiguration(configuration: PlayerConfiguration): void {
    playerContext.services = configuration;
  }
  /** The live record itself, not a copy. */
  getPlayerInstances = (): PlayerInstances => livePlayers.entries;
}

export const PlayerSDKInstance = new PlayerSDK();
