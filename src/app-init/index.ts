export { getAdTracking } from './ad-tracking/ad-tracking';
export { ATTStatus, appTrackingManager } from './ad-tracking/app-tracking-manager';
export { AppInitSDK, AppInitSDKInstance } from './app-init-sdk';
export { AppConfiguration } from './configuration/AppConfiguration';
export {
  AppStartAnalyticsManager,
  appStartAnalyticsManager,
} from './configuration/app-start-analytics';
export { KsUIAppInit } from './configuration/KsUIAppInit';
export { CustomerSelector } from './customer-selector/CustomerSelector';
export { CustomerTiles } from './customer-selector/CustomerTiles';
export { getHomeConfig } from './editions/catalog-config';
export { EnvironmentUtils, getCurrentEdition } from './environments/environment-utils';
export { environments, envsMapping } from './environments/environments';
export { configureSplashVideoEarly, SplashVideoManager, useSplashVideo } from './splash/splash-video';
