/*
 * Gives the rest of the application one surface for behaviour that differs between editions. The
 * constructor looks the edition up once by its key, and the methods then pass on its values, or
 * shared functions that don't depend on the edition. An instance keeps the edition it was built
 * with; the helper at the end builds a new one from the store's present key at each call.
 */
import { navigationSDK } from '../../navigation';
import { store } from '../../store';
import { getEpisodeActions, getTabsList } from '../editions/details/tabs';
import { type Edition, editionOf } from '../editions/editions';
import { getPersonalizationContainerPropsZirvo } from '../editions/personal-rails';
import { getPlayerAdditionalOptions } from '../editions/player-options';
import { getUserCategories } from '../editions/policies';

/** The behaviour of the edition with the given key, as the configuration of a start needs it. */
export class EnvironmentUtils {
  private readonly edition: Edition;

  constructor(readonly customerKey: string) {
    this.edition = editionOf(customerKey);
  }

  /**
   * Arrow fields keep `this` when a method is handed on by itself. Several return a function
   * without calling it: `getDefaultPolicy()` gives the edition's policy function, so its values
   * are worked out when the caller runs it.
   */
  getDetailsActionButton = () => getEpisodeActions;
  getTabsList = () => getTabsList;
  getHandsetActions = () => this.edition.handsetActions;
  useDetailsActionButtons = () => this.edition.useDetailsActionButtons;
  getTabSection = () => this.edition.getTabSection;
  getPlayerAdditionalOptions = () => getPlayerAdditionalOptions();
  getDefaultPolicy = () => this.edition.getPolicy;

  /** The edition's own address at subscriber management. */
  getUmsEndpoint = ({ UmsURL }: { UmsURL?: unknown }): string => {
    // One trailing slash goes before the path is added. Without a path a second one goes too, so
    // 'base//' becomes 'base', while 'base/' with the path '/x' becomes 'base/x'.
    if (typeof UmsURL !== 'string') throw new Error('The launch configuration names no subscriber management');
    const base = UmsURL.replace(/\/$/, '');
    return this.edition.umsPath ? base + this.edition.umsPath : base.replace(/\/$/, '');
  };

  getRatingsWithoutPin = () => this.edition.ratingsWithoutPin;
  getUserCategories = () => getUserCategories;
  getPersonalizationContainerProps = () => getPersonalizationContainerPropsZirvo();

  getInitialUrlParameters = () => this.edition.getInitialUrlParameters;
  getChromeCastInitialUrlParameters = () => this.edition.getChromeCastInitialUrlParameters;
  getCastVideoAnalyticsParameters = () => this.edition.getCastVideoAnalyticsParameters;
  getCastImageProps = () => this.edition.getCastImageProps;
  getAdPolicy = () => this.edition.adPolicyConfig;
  /**
   * Undefined for an edition without a reporting rule.
   */
  getMediaTailorReportingModeConfig = (configID?: string, asServer?: unknown) =>
    this.edition.getReportingMode?.(configID, asServer);
  getPlaybackAnalyticsDataBuilder = () => this.edition.buildPlaybackAnalyticsData;

  getDeepLinkNavigationConfig = () => this.edition.deepLinkGroups;
  getDeepLinkCustomHandler = () => this.edition.customDeepLinkHandler;
  getCustomDeepLinkUrlHandler = () => this.edition.resolveUrl;
  /** Only an edition that resolves links itself has to know which content the present one is about. */
  setCurrentDeepLinkResource = (id: string | undefined): void => {
    if (this.edition.resolveUrl) navigationSDK.setCurrentDeepLinkResource(id);
  };
}

/** The same for the edition that runs. */
export const getCurrentEdition = () => new EnvironmentUtils(store.getState().environment.customerKey ?? '');
