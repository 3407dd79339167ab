/*
 * Supplies the settings of the personalization and details packages: mostly fixed values, with two
 * templates from the launch configuration and the container props from the environment.
 */
import type { DetailsConfig, PersonalizationConfig } from '../../controller';
import { navigationSDK } from '../../navigation';
import type { LaunchConfigResult } from '../../types';
import type { EnvironmentUtils } from '../environments/environment-utils';

/**
 * Shown on the profile page as they are; the personalization API gets a copy with three more, five
 * in all.
 */
const OWN_RAILS = ['continue_watching', 'favorite'];

export const getPersonalizationConfig = (environmentUtils: EnvironmentUtils): PersonalizationConfig => ({
  // Runs at the press, not while the settings are built, so navigation needn't be ready at that
  // time.
  onNonPlayableResourcePress: (resource) => navigationSDK.navigate('DetailsScreen', { resource }),
  profilePageRails: OWN_RAILS,
  personalizationApiConfig: {
    rails: [...OWN_RAILS, 'because_you_watched_1', 'because_you_watched_2', 'because_you_watched_3'],
    becauseYouWatchedLimit: 10,
    extraParams: {},
  },
  containerProps: environmentUtils.getPersonalizationContainerProps(),
});

export const getDetailsConfig = ({ appConfig }: LaunchConfigResult): DetailsConfig => ({
  showBanner: true,
  drawerWidth: 138,
  mostPopularTemplate: appConfig?.mostPopularTemplate as string | undefined,
  moreLikeThisTemplate: appConfig?.moreLikeThisTemplate as string | undefined,
});
