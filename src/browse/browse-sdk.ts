import { LargeGrid, later } from '../components';
import type { PersonalRailRequest } from '../personalization';
import type { PersonalizationState } from '../types';
import { type BrowseSDKConfig, browseConfig } from './browse-config';

// Rails and grids are a large part of the application: a viewer who has yet to sign in doesn't wait for them.
const BrowseCatalog = later(() => import('./BrowseCatalog').then((file) => file.BrowseCatalog));
const CollectionsGridTemplate = later(() =>
  import('./collections/CollectionsGridTemplate').then((file) => file.CollectionsGridTemplate),
);
const TvHomeScreen = later(() => import('./television/TvHomeScreen').then((file) => file.TvHomeScreen));
const TvCollectionsContainerTemplate = later(() =>
  import('./television/TvCollectionsContainerTemplate').then((file) => file.TvCollectionsContainerTemplate),
);
const TvCollectionsGridTemplate = later(() =>
  import('./television/TvCollectionsGridTemplate').then((file) => file.TvCollectionsGridTemplate),
);

/** Hands out the components with which pages lay out what a viewer browses. */
export class BrowseSDK {
  init(config: BrowseSDKConfig): void {
    browseConfig.current = config;
  }

  get getBrowseController() {
    return browseConfig.current?.browseController;
  }

  get getPlayerController() {
    return browseConfig.current?.playerController;
  }

  get getFocusEffectHook() {
    return browseConfig.current?.useFocusEffect;
  }

  // Whoever asks for a component will draw it soon.
  getComponent = () => {
    BrowseCatalog.prepare();
    return BrowseCatalog;
  };

  getCollectionsGridComponent = () => {
    CollectionsGridTemplate.prepare();
    LargeGrid.prepare();
    return CollectionsGridTemplate;
  };

  getTVComponent = () => {
    TvHomeScreen.prepare();
    return TvHomeScreen;
  };

  getTvCollectionsComponent = () => {
    TvCollectionsContainerTemplate.prepare();
    return TvCollectionsContainerTemplate;
  };

  getTvCollectionsGridComponent = () => {
    TvCollectionsGridTemplate.prepare();
    LargeGrid.prepare();
    return TvCollectionsGridTemplate;
  };

  getPersonalizationHook = () => browseConfig.current?.usePersonalization;

  getPersonalizationRails(rail: PersonalRailRequest, data: PersonalizationState['data'], profileId?: string) {
    return browseConfig.current?.getPersonalizationRails(rail, data, profileId);
  }
}

export const BrowseSDKInstance = new BrowseSDK();
