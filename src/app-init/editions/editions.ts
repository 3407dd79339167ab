import type { DetailsSDKConfig } from '../../details';
import type { NavigationConfig } from '../../navigation';
import {
  getWexaDeepLinkNavigationConfig,
  handleWexaDetailsOrPlayerDeepLink,
  wexaCustomDeepLinkHandler,
} from '../../overrides';
import type { PlayerSDKConfig, ReportingMode } from '../../player';
import { type EditionKey, getEditionKey } from '../../utils';
import { getAdAttributes, getChromeCastAdAttributes } from './ad-attributes';
import * as wexaDetails from './details/wexa';
import * as zirvoDetails from './details/zirvo';
import { getAdPolicy } from './player-options';
import { type GetPolicy, getVYPolicy, getWEXAPolicy, getZirvoPolicy } from './policies';
import { getCastAnalyticsConfigWEXA, getCastImagePropsWEXA } from './wexa-cast';
import { buildPlaybackAnalyticsDataWEXA } from './wexa-playback-analytics';
import { getMediaTailorReportingModeConfig } from './wexa-reporting-mode';

/** What an edition does in its own way. An optional member that's missing is a feature that the edition lacks. */
export interface Edition
  extends Pick<DetailsSDKConfig, 'useDetailsActionButtons' | 'getTabSection'>,
    Pick<
      PlayerSDKConfig,
      | 'enableEpisodeBookmark'
      | 'getInitialUrlParameters'
      | 'getChromeCastInitialUrlParameters'
      | 'getCastVideoAnalyticsParameters'
      | 'getCastImageProps'
      | 'adPolicyConfig'
    >,
    Partial<Pick<NavigationConfig, 'deepLinkGroups' | 'customDeepLinkHandler' | 'resolveUrl'>> {
  getPolicy: GetPolicy;
  /** The path under which subscriber management serves the edition. */
  umsPath: string;
  /** With parental control, every other title asks for the PIN. */
  ratingsWithoutPin: readonly string[];
  getReportingMode?: (configID?: string, asServer?: unknown) => ReportingMode;
  buildPlaybackAnalyticsData?: typeof buildPlaybackAnalyticsDataWEXA;
}

const zirvo: Edition = {
  getPolicy: getZirvoPolicy,
  umsPath: '/zirvo',
  ratingsWithoutPin: ['G', 'PG'],
  enableEpisodeBookmark: false,
  useDetailsActionButtons: zirvoDetails.useDetailsActionButtons,
  getTabSection: zirvoDetails.getTabSection,
};

const editions: Readonly<Record<EditionKey, Edition>> = {
  zirvo,
  vy: { ...zirvo, enableEpisodeBookmark: true, getPolicy: getVYPolicy, umsPath: '' },
  brel: { ...zirvo, enableEpisodeBookmark: true },
  wexa: {
    getPolicy: getWEXAPolicy,
    umsPath: '/wexa',
    ratingsWithoutPin: ['G', 'PG'],
    enableEpisodeBookmark: true,
    useDetailsActionButtons: wexaDetails.useDetailsActionButtons,
    getTabSection: wexaDetails.getTabSection,
    getInitialUrlParameters: getAdAttributes,
    getChromeCastInitialUrlParameters: getChromeCastAdAttributes,
    getCastVideoAnalyticsParameters: getCastAnalyticsConfigWEXA,
    getCastImageProps: getCastImagePropsWEXA,
    adPolicyConfig: getAdPolicy(),
    getReportingMode: getMediaTailorReportingModeConfig,
    buildPlaybackAnalyticsData: buildPlaybackAnalyticsDataWEXA,
    deepLinkGroups: getWexaDeepLinkNavigationConfig(),
    customDeepLinkHandler: wexaCustomDeepLinkHandler,
    resolveUrl: handleWexaDetailsOrPlayerDeepLink,
  },
};

export const editionOf = (customerKey: string | undefined): Edition => editions[getEditionKey(customerKey)];
