/*
 * Turns one launch configuration into the settings of all packages and starts them with a single
 * call to the application controller. The synchronous settings are built first, then the analytics
 * settings and the customer's themes are awaited together, and a last question to isWanted decides
 * whether the start still happens. An error on the way rejects the promise, and the controller is
 * then not started.
 */
import { loadCustomerThemes } from '../../app-theme';
import { appController } from '../../controller';
import { getAppOverrideControllers, getNavigationConfig } from '../../overrides';
import type { EnvironmentState, LaunchConfigResult } from '../../types';
import { getHomeConfig } from '../editions/catalog-config';
import type { EnvironmentUtils } from '../environments/environment-utils';
import { getAnalyticsConfig } from './analytics-config';
import { getApiConfig } from './api-config';
import { getDetailsConfig, getPersonalizationConfig } from './package-configs';
import { getPlayerConfig } from './player-config';

/**
 * Configures every package from a launch configuration. The application controller tells when they're ready.
 * `isWanted` is asked before that: a later start may have begun meanwhile.
 */
export const appInit = async (
  launchResult: LaunchConfigResult,
  environment: EnvironmentState,
  environmentUtils: EnvironmentUtils,
  dataZoomConfigId?: string,
  isWanted = () => true,
): Promise<void> => {
  // Built before the first await, thus while runConfiguration has yet to put the new configuration
  // into the store: these builders must take it from launchResult.
  const packageConfigs = {
    apiConfig: getApiConfig(launchResult, environmentUtils),
    catalogConfig: getHomeConfig(environment.customerKey),
    playerConfig: getPlayerConfig(launchResult, environment, environmentUtils, dataZoomConfigId),
    personalizationConfig: getPersonalizationConfig(environmentUtils),
    detailsConfig: getDetailsConfig(launchResult),
  };
  const [analyticsConfig] = await Promise.all([
    getAnalyticsConfig(launchResult, environment, environmentUtils),
    loadCustomerThemes(environment.customerKey), // nothing is drawn in the edition's look before
  ]);
  // An outdated run resolves quietly here, without an error for its caller.
  if (!isWanted()) return;
  appController.init({
    ...packageConfigs,
    analyticsConfig,
    navigationConfig: getNavigationConfig(launchResult, environment, environmentUtils),
    appOverrideControllers: getAppOverrideControllers(),
    umsProvider: 'evergent',
    environment,
    anonymousModeEnabled: false,
    ratingsWithoutPin: environmentUtils.getRatingsWithoutPin(),
  });
};
