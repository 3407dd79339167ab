/*
 * Builds the launch configuration that `routes.ts` sends plain or encrypted. Default entries are
 * made from the service address and the settings, then overlaid with the entries in
 * `settings.config`, and finally turned into a list of key and value pairs. It is built anew at
 * each call, so a changed setting shows in the next answer.
 */
import type { Services } from '../context';
import type { Settings } from '../settings';

/**
 * Encodes the whole text, placeholders included, so a marker such as %id% can be filled in only
 * after decoding. For example, 'kind' becomes 'a2luZA=='.
 */
const template = (text: string) => Buffer.from(text).toString('base64');

/** The launch configuration: service addresses, credentials, intervals and switches by key. */
const entries = (url: string, { maxDevices, beatSeconds }: Settings): Record<string, unknown> => ({
  catalogURL: `${url}/cp`,
  vodMetaDataURL: `${url}/cp`,
  recommendURL: `${url}/cp`,
  searchURL: `${url}/cp`,
  personalisationURL: `${url}/cp`,
  searchHistoryURL: `${url}/cp`,
  bookmarkURL: `${url}/cp`,
  favoriteURL: `${url}/cp`,
  geoLocationURL: `${url}/cp`,
  userCohortURL: `${url}/cp`,
  smartWatchServiceURL: `${url}/cp`,
  storefrontURL: `${url}/cp`,
  guestHnatURL: `${url}/cp`,
  UmsURL: `${url}/ums`,
  oAuthURL: `${url}/oauth/token`,
  imageResizeURL: `${url}/img`,
  clientRegURL: `${url}/player/register`,
  contentAuthURL: `${url}/player/authorize`,
  licenseRefreshURL: `${url}/player/license`,
  heartBeatURL: `${url}/player/heartbeat`,
  strConcurrencyURL: `${url}/player/concurrency`,
  localizationURL: `${url}/strings/%.json`,
  contentTagColorsConfigUrl: `${url}/tags.json`,
  profileAvatarConfigUrl: `${url}/avatars.json`,

  webURL: `${url}/web`,
  helpCenterURL: `${url}/web/help`,
  helpCenterURLForLoginAndRegistration: `${url}/web/help-signing-in`,
  houseRulesUrl: `${url}/web/house-rules`,
  privacyPolicyURL: `${url}/web/privacy`,
  accountDetailsUpdateUrl: `${url}/web/account`,
  updateMarketingEmailSubscriptionLink: `${url}/web/newsletter`,

  xClientId: 'wexa-local',
  clientID: 'wexa-local',
  clientSecret: 'wexa-local',
  channelPartnerID: 'wexa-local',
  umsDMAId: 'wexa-local',
  npawAccountCode: 'wexa-local',
  oauthGrantType: 'client_credentials',
  umsApiKey: 'local-key',
  defaultCohortValue: 'Cluster_1',

  mostPopularTemplate: template('kind=popular&id=%id%&cty=%cty%&reg=%region%&dt=%deviceType%&acl=%cataloguetype%'),
  moreLikeThisTemplate: template('kind=similar&id=%id%&cty=%cty%&reg=%region%&dt=%deviceType%&log=%log%'),
  topPickQueryTemplate: 'cty=newsclip&sortBy=newest',
  onboardingContentSelectionQueryTemplate: 'cty=tvseries,webseries,movie&sortBy=popular',
  wexaPassesPage: 'passes',
  noSearchResultsURL: 'trending',

  bookmarkSyncIntervalMs: 60_000,
  resendOTPTimeout: 30_000,
  heartBeatSyncInterval: beatSeconds * 1000,
  refreshCarouselsInterval: 60_000,
  preferredDRMSessionKeepAliveMs: 300_000,
  heroAutoScrollDelay: 6_000,
  maxPollingTimeout: 60_000,
  bookmarkDeleteThreshold: 95,
  upNextPercentageThreshold: 95,
  maxDeviceLimit: maxDevices,
  // Each lets one more of the clip's qualities through; see `media/reels.ts`.
  preferredPeakBitRate_High: 250_000,
  preferredPeakBitRate_Medium: 125_000,
  preferredPeakBitRate_Low: 85_000,
  networkStack: 'BUILT_IN',

  showUpgrade: false,
  forceUpgrade: false,
  addInterstitialMarkers: false,
  enableReportingModeAsServer: false,
  monitorLiveStream: false,
  enableMediaTailorDebugLog: false,
  enableAirPlay: false,
  enableKeyFrames: true,
});

export function launchConfig({ url, settings }: Services) {
  // The overlay comes last, so it wins over the defaults and can add keys of its own. A null
  // removes the entry, while false, 0 and '' stay: { showUpgrade: true, webURL: null } switches
  // the first on and leaves the second out. Overlaid values are sent as given, so
  // `heartBeatSyncInterval` must be in milliseconds there, although `beatSeconds` is multiplied by
  // 1000.
  const config = Object.entries({ ...entries(url, settings), ...settings.config })
    .filter(([, value]) => value !== null)
    .map(([key, value]) => ({ key, value }));
  // Without a `geo` setting the member is left out altogether, not sent as null; the handshake
  // test checks for its absence.
  return settings.geo ? { config, geo: settings.geo } : { config };
}
