import type { EnvironmentUtils } from '../app-init';
import type { LaunchConfigResult } from '../app-init/types';
import type { NavigationConfig } from '../navigation/types';
import type { EnvironmentState } from '../types';
import { settingsGroup } from './deep-links/groups';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Where links to this edition come from and where they lead. */
export const getNavigationConfig = (
  { appConfig }: LaunchConfigResult,
  { webUrls = [] }: EnvironmentState,
  environmentUtils: EnvironmentUtils,
): NavigationConfig => ({
  deepLinkGroups: { SettingsGroup: settingsGroup, ...environmentUtils.getDeepLinkNavigationConfig() },
  localScheme: 'vexlink',
  webPrefixes: [...[appConfig?.webURL].flat().filter(isText), ...webUrls],
  customDeepLinkHandler: environmentUtils.getDeepLinkCustomHandler(),
  resolveUrl: environmentUtils.getCustomDeepLinkUrlHandler(),
  homeRoute: 'Home',
});
