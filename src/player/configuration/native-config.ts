import { APISDKInstance, type ResourceRecord } from '../../api';
import { device } from '../../platform/device';
import {
  ImaAdUiOption,
  type Keyframe,
  type LivePlaybackMode,
  type MediaTailorSessionConfiguration,
  type NativePlayerConfig,
  type PlatformError,
  type PlaybackAuthorization,
} from '../../platform/player';
import { isLive } from '../../utils';
import { type PlayerConfiguration, playerContext } from '../context';
import { PlayerNetworkStack } from '../enums';
import { playerStore, updateLivePlaybackMode } from '../store/player-store';
import { getLanguagePreferences } from '../tracks/kept-tracks';
import type { PlayerSDKConfig } from '../types';
import { resourceToPlatformAsset } from './playback-request';
import { getBookmarkConfig, getHeartbeatConfig, getPlayerProperties } from './playback-settings';

export interface NativeConfigRequest {
  resource: ResourceRecord;
  /** Seconds on iOS, milliseconds elsewhere; absent for the live edge. */
  initialPlaybackTime?: number;
  livePlaybackMode?: LivePlaybackMode;
  playerContainerViewId?: number;
  repeatPlaybackOnStreamEnd?: boolean;
  headers?: Record<string, string>;
  isCast?: boolean;
}

const STACKS = Object.values(PlayerNetworkStack);

/** A launch configuration names the stack or gives its number. */
export const parsePlayerNetworkStack = (value: unknown): PlayerNetworkStack =>
  (typeof value === 'number' ? STACKS[value] : STACKS.find((stack) => stack === value)) ?? PlayerNetworkStack.BUILT_IN;

/** The service names the sprite of small pictures; its address is the image service's. */
export const formKeyFrameUrl = (
  keyframe: Keyframe | undefined,
  resource: ResourceRecord,
  imageResizeURL = '',
): Keyframe | undefined =>
  keyframe && {
    ...keyframe,
    name: `${imageResizeURL}/image/${resource.id}/${keyframe.name}?width=${keyframe.width * keyframe.columns}`,
  };

/** How the server that inserts the advertisements is asked for a session; empty where another one does it. */
export const getMediaTailorSessionConfiguration = (
  config: PlayerSDKConfig | undefined,
  { ssaiAdProvider, custom }: PlaybackAuthorization,
  playerContainerViewId?: number,
  debug: unknown = config?.enableMediaTailorDebugLog,
): MediaTailorSessionConfiguration => {
  if (ssaiAdProvider !== 'mediatailor') return {};
  const reporting = config?.mediatailorReportingModeConfig;
  const hasView = reporting?.mode === 'client' && typeof playerContainerViewId === 'number';
  return {
    ...config?.mediatailorSessionConfig,
    ...(debug ? { logMode: 'DEBUG' } : {}),
    ...(custom?.playerParams && { playerParams: custom.playerParams }),
    reportingMode: { ...reporting, ...(hasView && { playerViewID: playerContainerViewId }) },
  };
};

const getAdTagParameters = (config: PlayerSDKConfig, authorization: PlaybackAuthorization) => {
  const given = authorization.custom?.adParams;
  return given && Object.keys(given).length > 0 ? given : config.adParams?.(authorization);
};

const authorize = async (
  { authorizePlayback, invalidateClientToken }: PlayerConfiguration['contentAuthorizer'],
  ...asked: Parameters<PlayerConfiguration['contentAuthorizer']['authorizePlayback']>
): Promise<PlaybackAuthorization> => {
  try {
    return await authorizePlayback(...asked);
  } catch (failure) {
    // Tokens tell what the viewer had when they were made: another try counts what was bought meanwhile.
    if ((failure as PlatformError).internalError) await invalidateClientToken().catch(() => undefined);
    throw failure;
  }
};

/** Has the content platform authorise a record, and says everything that its player must know. */
export const platformAssetToPlayerConfig = async (request: NativeConfigRequest): Promise<NativePlayerConfig> => {
  const config = playerContext.config;
  const configuration = playerContext.services;
  if (!config || !configuration) throw new Error('Player has not been configured');
  const { resource, livePlaybackMode, initialPlaybackTime, playerContainerViewId } = request;

  const asset = await resourceToPlatformAsset(resource, 'STREAMING', livePlaybackMode, config.getInitialUrlParameters);
  updateLivePlaybackMode(livePlaybackMode);
  await APISDKInstance.config?.getLoggedInUserOvatToken?.();
  const auth = await authorize(configuration.contentAuthorizer, asset, request.headers);
  const languages = await getLanguagePreferences(config.turnOffSubtitleByDefault);

  const { updateAopUrl, setClientStreamId, updateKeyframeAvailableFromPlayer } = playerStore.getState();
  const streamId = auth.streamId ?? '';
  updateAopUrl(auth.custom?.aopUrl);
  setClientStreamId(streamId);
  const keyframe = formKeyFrameUrl(auth.keyframe, resource, config.imageResizeURL);
  if (keyframe) updateKeyframeAvailableFromPlayer(true);

  const isIos = device.system === 'ios';
  return {
    playbackProperties: getPlayerProperties(config, initialPlaybackTime),
    bookmarkConfig: getBookmarkConfig(config, resource),
    contentID: auth.contentID,
    mediaURL: auth.contentURL,
    mediaType: auth.mediaType,
    drmLicenseURL: auth.licenseURL,
    isSSAIEnabled: auth.isSSAIEnabled,
    assetKey: auth.assetKey,
    contentSourceID: auth.contentSourceId,
    videoID: auth.contentID,
    adType: auth.adType,
    mediaTailorSessionURL: auth.custom?.mtSessionUrl,
    mtSessionConfiguration: getMediaTailorSessionConfiguration(config, auth, playerContainerViewId),
    ssaiAdProvider: auth.ssaiAdProvider,
    imaAdUiOption: isLive(resource) ? ImaAdUiOption.NONE : undefined,
    loadMediaTimeout: config.ssaiLoadTimeInterval,
    languageTag: config.appLanguage,
    adTagParameters: getAdTagParameters(config, auth),
    drmLicenseRefreshToken: auth.licenseRefreshToken,
    drmType: auth.drmType,
    fairplayCertificate: auth.fpCertificateUrl || 'fairplayCertificate',
    streamId,
    skd: auth.skd,
    keyframe,
    contentType: isIos && livePlaybackMode === 'CATCHUP' ? 'VOD' : asset.consumptionType,
    enableHeartbeatService: auth.heartbeatFlag,
    heartbeatConfig: auth.heartbeatFlag && auth.heartbeatToken ? getHeartbeatConfig(config, resource, auth) : undefined,
    isConvivaEnabled: config.conviva?.isEnabled,
    convivaOptions: config.conviva?.options,
    useCustomPlayerControls: false,
    repeatPlaybackOnStreamEnd: request.repeatPlaybackOnStreamEnd,
    shouldSupportPIP: !isIos,
    ...config.adPolicyConfig,
    ...languages,
    networkStack: parsePlayerNetworkStack(config.networkStack),
  };
};
