import { AppInitSDKInstance, appStartAnalyticsManager } from '../../app-init';
import { device } from '../../platform/device';
import { nativeModule } from '../../platform/native';
import { type Persistence, shareSession, startPersistence } from '../../store';
import { preloadFirstScreens } from '../navigator/first-route';
import { initializeCrashlytics } from '../watchers/crash-reporting';

let persistence: Persistence | undefined;

/** Prepares the central store, once for all roots: its last slices first, then what earlier starts have kept. */
export const startApplication = (): Persistence => {
  if (!persistence) {
    initializeCrashlytics();
    AppInitSDKInstance.init(device.appVersion);
    appStartAnalyticsManager.setStartupTimeModule(nativeModule('StartupTimeModule'));
    persistence = startPersistence();
    persistence.subscribe(preloadFirstScreens);
    shareSession();
  }
  return persistence;
};
