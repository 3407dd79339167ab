import type { CatalogConfig } from '../controller';
import { localizationSlice } from '../localization';
import { storage } from '../platform/storage';
import {
  appConfigSlice,
  browseSlice,
  dynamicTagColorsSlice,
  myPassesSlice,
  productsSlice,
  profileAvatarsSlice,
  StoreInitializer,
  store,
} from '../store';
import { getHomeConfig } from './editions/catalog-config';
import { getEpisodeActions, getTabsList } from './editions/details/tabs';

/** The application's own slices. None of them outlives a start. */
const slices = {
  localization: localizationSlice.reducer,
  appConfig: appConfigSlice.reducer,
  browse: browseSlice.reducer,
  products: productsSlice.reducer,
  myPasses: myPassesSlice.reducer,
  dynamicTagColors: dynamicTagColorsSlice.reducer,
  profileAvatars: profileAvatarsSlice.reducer,
};

export class AppInitSDK {
  private appVersion = '';
  readonly getEpisodeActions = getEpisodeActions;
  readonly getTabsList = getTabsList;

  /** To be called before the store is persisted or provided. */
  init(appVersion: string): void {
    this.appVersion = appVersion;
    StoreInitializer(slices, storage, []).init();
  }

  getAppVersion(): string {
    return this.appVersion;
  }

  getCustomerKey(): string | undefined {
    return store.getState().environment.customerKey;
  }

  /** The storefront configuration of the current edition. */
  getHomeScreenConfig(isVariant2 = false): CatalogConfig {
    return getHomeConfig(this.getCustomerKey(), isVariant2);
  }
}

export const AppInitSDKInstance = new AppInitSDK();
