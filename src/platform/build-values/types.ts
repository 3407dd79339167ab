/**
 * The values that are fixed when the application is built. Those under "indispensable" a build can't do without; a value
 * that's missing elsewhere only switches off what it's for.
 */
export const ConfigKeys = {
  // Indispensable
  /** The address of the configuration service, from which the application learns all others. */
  APP_CONFIG_ENDPOINT: 'APP_CONFIG_ENDPOINT',
  /** The address of the public key for that service's encrypted answers. */
  SECURE_CONFIG_RSA_PUBLIC_KEY_URL: 'SECURE_CONFIG_RSA_PUBLIC_KEY_URL',
  /** The broadcaster's website without a scheme: televisions tell viewers to type it, and its addresses open pages here. */
  WEBSITE_DOMAIN: 'WEBSITE_DOMAIN',

  // The application
  /** The edition, "wexa", "zirvo", "vy" or "brel": it wins over one that was chosen on the device. */
  CUSTOMER_KEY: 'CUSTOMER_KEY',
  /** "prod" in production; anything else counts as a stage for trying things out. */
  ENVIRONMENT: 'ENVIRONMENT',
  /** The title of the page; the edition's name without it. */
  APP_NAME: 'APP_NAME',
  /** The version, "1.4.0"; that of package.json without it. */
  APP_VERSION: 'APP_VERSION',
  /** The number of the build, shown beside the version. */
  APP_BUILD: 'APP_BUILD',
  /** The identifier of the iOS application. */
  BUNDLE_ID: 'BUNDLE_ID',
  /** The identifier of the Android application. */
  PACKAGE_ID: 'PACKAGE_ID',

  // Pages and services outside
  /** The help centre, for as long as the configuration service names none. */
  HELP_CENTER_URL: 'HELP_CENTER_URL',
  /** Answers `{"version": "1.4.0"}`, the newest version. */
  STORE_VERSION_URL: 'STORE_VERSION_URL',
  /** The application's page in the store of iOS devices. */
  APP_STORE_URL: 'APP_STORE_URL',
  /** Takes analytics events and crash reports. */
  ANALYTICS_EVENTS_URL: 'ANALYTICS_EVENTS_URL',

  // Keys of those services
  ANDROID_SEGMENT_API_KEY: 'ANDROID_SEGMENT_API_KEY',
  IOS_SEGMENT_API_KEY: 'IOS_SEGMENT_API_KEY',
  /** The messaging service's. */
  ITERABLE_API_KEY: 'ITERABLE_API_KEY',
  /** The playback analytics'. */
  NEW_RELIC_APP_TOKEN: 'NEW_RELIC_APP_TOKEN',
  /** Reports of advertisements, on iOS. */
  DATA_ZOOM_CONFIG_ID_IOS: 'DATA_ZOOM_CONFIG_ID_IOS',
  /** The same on Android. */
  DATA_ZOOM_CONFIG_ID_ANDROID: 'DATA_ZOOM_CONFIG_ID_ANDROID',
} as const;
export type ConfigKey = (typeof ConfigKeys)[keyof typeof ConfigKeys];

export const INDISPENSABLE_KEYS = [
  ConfigKeys.APP_CONFIG_ENDPOINT,
  ConfigKeys.SECURE_CONFIG_RSA_PUBLIC_KEY_URL,
  ConfigKeys.WEBSITE_DOMAIN,
] as const satisfies readonly ConfigKey[];

export interface BuildValues {
  /** A public value; undefined when the build has none. */
  get(key: ConfigKey): string | undefined;
  /** A value that devices keep in their secure key store. Never log it. */
  getSecure(key: ConfigKey): string | undefined;
}
