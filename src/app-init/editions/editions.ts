/*
 * Holds one table of what each edition does and finds the entry for a customer key. Vy and brel
 * are spread from zirvo, so a change there reaches them unless they override the member, while
 * wexa is written out in full. The table is made once, when the module loads: the ad policy, the
 * deep link groups and the button hooks are created then, and the other functions run when a
 * caller uses them. Callers share the entries, which mustn't be changed.
 */
import type { GetTabSection, HandsetAction, UseDetailsActionButtons } from '../../details';
import type { NavigationConfig } from '../../navigation';
import {
  getWexaDeepLinkNavigationConfig,
  handleWexaDetailsOrPlayerDeepLink,
  wexaCustomDeepLinkHandler,
} from '../../overrides';
import type { PlayerSDKConfig, ReportingMode } from '../../player';
import { type EditionKey, getEditionKey } from '../../utils';
import { getAdAttributes, getChromeCastAdAttributes } from './ad-attributes';
import { getDetailsActionButtonsWexa, getDetailsActionButtonsZirvo, HANDSET_ACTIONS } from './details/action-buttons';
import { createButtonsHook } from './details/create-buttons-hook';
import { getTabSectionWexa, getTabSectionZirvo } from './details/tab-sections';
import { getAdPolicy } from './player-options';
import { type GetPolicy, getVYPolicy, getWEXAPolicy, getZirvoPolicy } from './policies';
import { getCastAnalyticsConfigWEXA, getCastImagePropsWEXA } from './wexa-cast';
import { buildPlaybackAnalyticsDataWEXA } from './wexa-playback-analytics';
import { getMediaTailorReportingModeConfig } from './wexa-reporting-mode';

/** What an edition does in its own way. An optional member that's missing is a feature that the edition lacks. */
export interface Edition
  extends Pick<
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
  /** The buttons of a title's page: on phones and tablets, and on televisions. */
  handsetActions: readonly HandsetAction[];
  /**
   * A hook, so it has to be called while a component renders and not from an event handler.
   */
  useDetailsActionButtons: UseDetailsActionButtons;
  /** What lies over a television's page of a title. */
  getTabSection: GetTabSection;
  /**
   * For wexa a phone on Android with 'zoom' and no asServer gives client mode with that configID.
   */
  getReportingMode?: (configID?: string, asServer?: unknown) => ReportingMode;
  /**
   * Typed after wexa's builder, so a builder for another edition has to fit the same signature.
   */
  buildPlaybackAnalyticsData?: typeof buildPlaybackAnalyticsDataWEXA;
}

/**
 * Kept apart from the table so that vy and brel can spread it. They also share its button hook,
 * which is created once.
 */
const zirvo: Edition = {
  getPolicy: getZirvoPolicy,
  umsPath: '/zirvo',
  ratingsWithoutPin: ['G', 'PG'],
  enableEpisodeBookmark: false,
  handsetActions: HANDSET_ACTIONS,
  useDetailsActionButtons: createButtonsHook(getDetailsActionButtonsZirvo),
  getTabSection: getTabSectionZirvo,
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
    handsetActions: HANDSET_ACTIONS,
    useDetailsActionButtons: createButtonsHook(getDetailsActionButtonsWexa),
    getTabSection: getTabSectionWexa,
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

/**
 * The key goes through getEditionKey first, since indexing with a raw one such as 'constructor'
 * would find an inherited member.
 */
export const editionOf = (customerKey: string | undefined): Edition => editions[getEditionKey(customerKey)];
