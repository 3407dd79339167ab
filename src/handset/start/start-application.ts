import {
  AppInitSDKInstance,
  appStartAnalyticsManager,
  prefetchConfiguration,
  type StartupTimeModule,
} from '../../app-init';
import { device } from '../../platform/device';
import { nativeModule } from '../../platform/native';
import { type Persistence, shareSession, startPersistence } from '../../store';
import { preloadFirstScreens } from '../navigator/first-route';
import { getConfigurationService } from './configuration-service';

/** What takes time is on its way before anything is drawn. */
const fetchAhead = () => {
  prefetchConfiguration(getConfigurationService());
  preloadFirstScreens();
};

let persistence: Persistence | undefined;

/** Prepares the central store, once for all roots: its last slices first, then what earlier starts have kept. */
export const startApplication = (): Persistence => {
  if (!persistence) {
    AppInitSDKInstance.init(device.appVersion);
    appStartAnalyticsManager.setStartupTimeModule(nativeModule<StartupTimeModule>('StartupTimeModule'));
    persistence = startPersistence();
    persistence.subscribe(fetchAhead);
    shareSession();
  }
  return persistence;
};
