/*
 * Builds the link settings for navigation from the launch configuration, the environment and the
 * edition's own handlers, each of which is fetched once per call.
 */
import type { NavigationConfig } from '../navigation';
import type { EnvironmentState, LaunchConfigResult } from '../types';
import { settingsGroup } from './deep-links/groups';

/** What the edition has of its own for links. */
interface EditionLinks {
  /**
   * May give undefined, which leaves just the settings group. A group named SettingsGroup in the
   * result would replace the common one.
   */
  getDeepLinkNavigationConfig: () => NavigationConfig['deepLinkGroups'] | undefined;
  getDeepLinkCustomHandler: () => NavigationConfig['customDeepLinkHandler'];
  getCustomDeepLinkUrlHandler: () => NavigationConfig['resolveUrl'];
}

/**
 * The configured web address may be one value, a list or absent; this drops the gaps and empty
 * texts.
 */
const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Where links to this edition come from and where they lead. */
export const getNavigationConfig = (
  { appConfig }: LaunchConfigResult,
  { webUrls = [] }: EnvironmentState,
  edition: EditionLinks,
): NavigationConfig => ({
  deepLinkGroups: { SettingsGroup: settingsGroup, ...edition.getDeepLinkNavigationConfig() },
  localScheme: 'vexlink',
  webPrefixes: [...[appConfig?.webURL].flat().filter(isText), ...webUrls],
  customDeepLinkHandler: edition.getDeepLinkCustomHandler(),
  resolveUrl: edition.getCustomDeepLinkUrlHandler(),
  homeRoute: 'Home',
});
