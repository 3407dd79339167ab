/*
 * Assembles the player's settings from three sources: values of the launch configuration, fixed
 * choices made here, and what the customer's edition and environment utilities decide. Nothing is
 * fetched or stored, and apart from two defaults a value that the service leaves out reaches the
 * player as undefined.
 */
import type { PlayerConfig } from '../../controller';
import { type EnvironmentState, type LaunchConfigResult, ResourceType } from '../../types';
import { getApiDeviceType, getAppStoreType } from '../../utils';
import { editionOf } from '../editions/editions';
import type { EnvironmentUtils } from '../environments/environment-utils';

/** How long the player waits for a stream into which the server puts advertisements. */
const SSAI_LOAD_TIMEOUT_SECONDS = 8;

const { TVEpisode, WebEpisode, Movie, SportHighlight, SportClip, NewsClip, Event } = ResourceType;
/**
 * Handed to the player as bookmarkSupportedContentTypes; a resource type missing from this list
 * isn't declared as supported.
 */
const BOOKMARKED_KINDS = [TVEpisode, WebEpisode, Movie, SportHighlight, SportClip, NewsClip, Event];

/**
 * The data zoom identifier is used only for the MediaTailor reporting mode, together with the
 * service's enableReportingModeAsServer.
 */
export const getPlayerConfig = (
  { appConfig = {} }: LaunchConfigResult,
  environment: EnvironmentState,
  environmentUtils: EnvironmentUtils,
  dataZoomConfigId?: string,
): PlayerConfig => {
  // The same object under a type that reads its fields as texts. Nothing is converted, so a number
  // sent by the service would stay a number.
  const texts = appConfig as Partial<Record<string, string>>;
  // Intervals pass without conversion: heartBeatSyncInterval becomes heartbeatSyncIntervalMs with
  // the same number. For addInterstitialMarkers, ?? puts true only in place of null or undefined,
  // so a false from the service is kept. The episode bookmark is looked up by customer key in the
  // editions and can't be switched by the service.
  return {
    loggingEnabled: true,
    bookmarkSyncIntervalMs: appConfig.bookmarkSyncIntervalMs,
    bookmarkDeleteThreshold: appConfig.bookmarkDeleteThreshold,
    bookmarkURL: texts.bookmarkURL,
    platformAuthConfig: {
      clientID: texts.clientID,
      clientSecret: texts.clientSecret,
      xClientID: texts.xClientId ?? '',
      endpointURL: texts.oAuthURL,
      headers: { 'X-Device-Type': getApiDeviceType(), 'X-App-Store-Type': getAppStoreType() },
    },
    appLanguage: 'en',
    clientRegURL: texts.clientRegURL,
    contentAuthURL: texts.contentAuthURL,
    licenseRefreshURL: texts.licenseRefreshURL,
    heartbeatServiceEndpoint: texts.heartBeatURL,
    streamConcurrencyServiceEndpoint: texts.strConcurrencyURL,
    heartbeatSyncIntervalMs: appConfig.heartBeatSyncInterval,
    ssaiLoadTimeInterval: SSAI_LOAD_TIMEOUT_SECONDS,
    imageResizeURL: texts.imageResizeURL,
    authType: 'ANONYMOUS',
    initialPlaybackTime: 0,
    enableEpisodeBookmark: editionOf(environment.customerKey).enableEpisodeBookmark,
    playerAdditionalOptions: environmentUtils.getPlayerAdditionalOptions(),
    getInitialUrlParameters: environmentUtils.getInitialUrlParameters(),
    getChromeCastInitialUrlParameters: environmentUtils.getChromeCastInitialUrlParameters(),
    getCastVideoAnalyticsParameters: environmentUtils.getCastVideoAnalyticsParameters(),
    getCastImageProps: environmentUtils.getCastImageProps(),
    bookmarkSupportedContentTypes: BOOKMARKED_KINDS,
    addInterstitialMarkers: appConfig.addInterstitialMarkers ?? true,
    adPolicyConfig: environmentUtils.getAdPolicy(),
    mediatailorReportingModeConfig: environmentUtils.getMediaTailorReportingModeConfig(
      dataZoomConfigId,
      appConfig.enableReportingModeAsServer,
    ),
    monitorLiveStream: appConfig.monitorLiveStream,
    enableMediaTailorDebugLog: appConfig.enableMediaTailorDebugLog,
    networkStack: appConfig.networkStack,
    turnOffSubtitleByDefault: true,
    preferredDRMSessionKeepAliveMs: appConfig.preferredDRMSessionKeepAliveMs,
  };
};
