/** Names of the values that are fixed when the application is built. */
export const ConfigKeys = {
  WEBSITE_DOMAIN: 'WEBSITE_DOMAIN',
  ENVIRONMENT: 'ENVIRONMENT',
  DATA_ZOOM_CONFIG_ID_IOS: 'DATA_ZOOM_CONFIG_ID_IOS',
  DATA_ZOOM_CONFIG_ID_ANDROID: 'DATA_ZOOM_CONFIG_ID_ANDROID',
  APP_NAME: 'APP_NAME',
  APP_VERSION: 'APP_VERSION',
  APP_BUILD: 'APP_BUILD',
  BUNDLE_ID: 'BUNDLE_ID',
  PACKAGE_ID: 'PACKAGE_ID',
  ANDROID_SEGMENT_API_KEY: 'ANDROID_SEGMENT_API_KEY',
  IOS_SEGMENT_API_KEY: 'IOS_SEGMENT_API_KEY',
  ITERABLE_API_KEY: 'ITERABLE_API_KEY',
  SECURE_CONFIG_RSA_PUBLIC_KEY_URL: 'SECURE_CONFIG_RSA_PUBLIC_KEY_URL',
  HELP_CENTER_URL: 'HELP_CENTER_URL',
  APP_CONFIG_ENDPOINT: 'APP_CONFIG_ENDPOINT',
  NEW_RELIC_APP_TOKEN: 'NEW_RELIC_APP_TOKEN',
  ANALYTICS_EVENTS_URL: 'ANALYTICS_EVENTS_URL',
  STORE_VERSION_URL: 'STORE_VERSION_URL',
  APP_STORE_URL: 'APP_STORE_URL',
} as const;
export type ConfigKey = (typeof ConfigKeys)[keyof typeof ConfigKeys];

export interface BuildValues {
  /** A public value; undefined when the build has none. */
  get(key: ConfigKey): string | undefined;
  /** A value that devices keep in their secure key store. Never log it. */
  getSecure(key: ConfigKey): string | undefined;
}
