/*
 * Builds the analytics settings that appInit gives to the application controller: two reporters,
 * one for Segment and one for New Relic and NPAW together, with the attributes sent beside their
 * events. Values come from the launch configuration, the environment's keys, the device and the
 * store. Most are read once, when the settings are built, while getUserType is also handed over as
 * a function and reads the store again at every call.
 */
import { type AnalyticsConfig, createTesselAnalyticsReporter } from '../../analytics';
import { getPlaybackDimensions } from '../../controller';
import { randomUuid } from '../../platform/crypto';
import { device } from '../../platform/device';
import { SEGMENT_EVENT_SCHEMA, SegmentAnalyticsSDK } from '../../segments-analytics';
import { store } from '../../store';
import { type EnvironmentState, type LaunchConfigResult, UserType } from '../../types';
import type { EnvironmentUtils } from '../environments/environment-utils';

/**
 * Sent both as app_name and as product, whichever customer the environment belongs to.
 */
const PRODUCT = 'WEXA';
const PROGRESS_REPORTING_INTERVAL_MS = 60_000;

const NEW_RELIC_FEATURE_FLAGS = {
  analyticsEventReporting: true,
  nativeReporting: true,
  eventPersistence: true,
  swiftInteractionTracing: false,
  swiftAsyncURLSessionSupport: false,
  crashReporting: true,
  interactionTracing: false,
  networkRequestsEvents: true,
  requestErrorEvents: true,
  httpResponseBodyCapture: true,
  webViewInstrumentation: true,
  logReporting: true,
  offlineStorage: true,
  backgroundReporting: true,
  autoCollectLogs: true,
};

/**
 * Asks for isTV only when the system is 'ios': an Apple TV gives 'tvOS' and 'tvos', an iPhone
 * 'iOS' and 'ios'. Any other system gives 'Android Mobile' and 'android'.
 */
const getPlatform = () => {
  if (device.system !== 'ios') return { platformName: 'Android Mobile', endpoint: 'android' };
  return device.isTV ? { platformName: 'tvOS', endpoint: 'tvos' } : { platformName: 'iOS', endpoint: 'ios' };
};

/**
 * Reads the store at the moment of the call, so a sign-in after the start changes the answer from
 * 'anonymous' to 'registered'.
 */
const getUserType = () => (store.getState().user.userType === UserType.Authenticated ? 'registered' : 'anonymous');

/**
 * Nothing is awaited inside, so the whole body runs during the call; being async, it still turns a
 * thrown error into a rejection, which ends the Promise.all in appInit.
 */
export const getAnalyticsConfig = async (
  { appConfig }: LaunchConfigResult,
  { newRelicKeys }: EnvironmentState,
  environmentUtils: EnvironmentUtils,
): Promise<AnalyticsConfig> => {
  const { platformName, endpoint } = getPlatform();
  const deviceId = device.uniqueId;
  const { appVersion } = device;
  // The userType and display_language inside commonReportingData are fixed here and don't follow
  // later changes in the store. An empty appLanguage becomes 'en' as well, because || is used
  // rather than ??. The engagement session gets a new identifier with every build, while the
  // application session keeps the one held by the Segment SDK instance.
  return {
    adapters: { getUserCategories: environmentUtils.getUserCategories() },
    buildPlaybackAnalyticsData: environmentUtils.getPlaybackAnalyticsDataBuilder(),
    getPlaybackDimensions,
    schema: SEGMENT_EVENT_SCHEMA,
    providers: {
      segment: {
        includeDefaultAttributes: false,
        reporter: SegmentAnalyticsSDK.getInstance().getSegmentReporter(),
      },
      newrelic: {
        includeDefaultAttributes: true,
        reporter: createTesselAnalyticsReporter({
          analyticsConfig: {
            newrelicConfiguration: {
              appToken: newRelicKeys?.appkey ?? '',
              primaryEventType: newRelicKeys?.eventType ?? '',
              newRelicFeatureFlags: NEW_RELIC_FEATURE_FLAGS,
              newRelicEventReportingConfigs: { progressReportingIntervalMs: PROGRESS_REPORTING_INTERVAL_MS },
            },
            npawConfiguration: {
              accountCode: (appConfig?.npawAccountCode as string | undefined) ?? '',
              shouldUseProfileIdAsUserId: true,
            },
          },
          commonReportingData: {
            application: {
              app_name: PRODUCT,
              app_version: appVersion,
              app_build: device.buildNumber,
              product: PRODUCT,
              display_language: store.getState().localization.appLanguage || 'en',
            },
            device: { platformType: 'app', platformName, deviceId },
            user: { userType: getUserType(), silentLogin: false, transactionCode: '' },
          },
        }),
      },
    },
    defaultAttributes: { appVersion, platformName, deviceID: deviceId, umsDeviceID: deviceId, endpoint },
    sessionData: {
      appSessionID: SegmentAnalyticsSDK.getInstance().sessionId,
      engagementSessionID: randomUuid(),
    },
    getUserType,
  };
};
