/** The configuration map that the configuration service returns; every reader interprets its own keys. */
export type LaunchConfig = Record<string, unknown>;

/** The geo record of the launch response. */
export interface GeoConfig {
  countryCode?: string;
  region?: string;
  group?: string;
  city?: string;
  zip?: string;
}

/** One deployment of an edition. */
export interface EnvironmentConfig {
  /** Display name: customer and stage. */
  name: string;
  clientParam?: string;
  deviceParam?: string;
  /** Two-letter region code. */
  regParam?: string;
  /** Language codes whose server texts are fetched. */
  supportedLanguages?: string[];
  trackViewersCount?: boolean;
  /** Base address of the launch-configuration service. */
  appConfigEndpoint?: string;
  /** Address prefixes of the customer's public site, under which deep links arrive. */
  webUrls?: string[];
  newRelicKeys?: { appkey: string; eventType: string };
  deviceID?: string;
}

/** What the configuration service's answer comes down to. */
export interface LaunchConfigResult {
  appConfig?: LaunchConfig;
  geoConfig?: GeoConfig;
}
