import { AppRegistry } from 'react-native';
import { loadCustomerThemes } from '../src/app-theme';
import { APP_BASE_DIMENSIONS, MAX_DIMENSION_SCALE_FACTOR } from '../src/application/base-dimensions';
import { localizationSlice } from '../src/localization';
import { buildValues, ConfigKeys } from '../src/platform/build-values';
import { tellSystemTexts } from '../src/platform/system-texts';
import { StoreInitializer } from '../src/store';
import { utilsConfigure } from '../src/utils';
import { Gallery } from './Gallery';

/**
 * Shows a page of components in place of the application, in development builds:
 * `?gallery=<page>&edition=<customer key>&device=phone|tablet|tv&language=<code>&state=<state>`.
 */
export async function runGallery(address: URLSearchParams) {
  const edition = address.get('edition') || 'wexa';
  const services = buildValues.get(ConfigKeys.APP_CONFIG_ENDPOINT);
  utilsConfigure({
    baseDimensions: APP_BASE_DIMENSIONS,
    maxScaleFactor: MAX_DIMENSION_SCALE_FACTOR,
    // Where the local services have their pictures.
    imageResizerEndpoint: services && new URL('/img', services).href,
    imagePath: 'image',
  });
  StoreInitializer({ localization: localizationSlice.reducer }).init();
  tellSystemTexts(localizationSlice.getInitialState().strings.system);
  await loadCustomerThemes(edition);
  AppRegistry.registerComponent('Gallery', () => Gallery);
  AppRegistry.runApplication('Gallery', {
    rootTag: document.getElementById('root'),
    initialProps: {
      page: address.get('gallery') ?? '',
      edition,
      language: address.get('language') || 'en',
      state: address.get('state') || undefined,
    },
  });
}
