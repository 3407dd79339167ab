import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppConfiguration } from '../../app-init';
import { appController } from '../../controller';
import { buildValues, ConfigKeys } from '../../platform/build-values';
import { CrashlyticsSDKInstance } from '../../platform/crash-reporting';
import { device } from '../../platform/device';
import {
  reloadApp,
  showSplash,
  startAppListening,
  updateAppConfigFailureReason,
  useAppDispatch,
  useAppSelector,
} from '../../store';
import { AppConfigureFailureReason, SupportedScreenOrientation } from '../../types';
import { DimensionsListenerProvider } from '../../utils';
import { APP_BASE_DIMENSIONS, MAX_DIMENSION_SCALE_FACTOR } from '../base-dimensions';
import { FullScreenLoader } from '../components/FullScreenLoader';
import { AppContainer } from '../container/AppContainer';
import { useTellEdition } from '../watchers/edition';
import { useUserSessionFailureHandling } from '../watchers/session-failure';
import { AppStartError } from './AppStartError';
import { type AppStartErrorType, START_ERRORS } from './app-start-error-type';

/** The loader covers the screen before what's under it goes. */
const RELOAD_DELAY_MS = 80;
const RESIZE_SETTLE_MS = 150;
const RESIZE_THRESHOLD = 10;

/** Counts up whenever the application is to be configured anew, and forgets the error that stood in its way. */
const useReloads = (forgetError: () => void) => {
  const dispatch = useAppDispatch();
  const [session, setSession] = useState(0);
  const [isReloading, setIsReloading] = useState(false);
  const latestForget = useRef(forgetError);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stopListening = startAppListening({
      actionCreator: reloadApp,
      effect: () => {
        clearTimeout(timer);
        dispatch(showSplash());
        setIsReloading(true);
        timer = setTimeout(() => {
          setSession((current) => current + 1);
          latestForget.current();
          setIsReloading(false);
        }, RELOAD_DELAY_MS);
      },
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [dispatch]);
  return { session, isReloading };
};

const getDataZoomConfigId = () =>
  buildValues.getSecure(
    device.system === 'ios' ? ConfigKeys.DATA_ZOOM_CONFIG_ID_IOS : ConfigKeys.DATA_ZOOM_CONFIG_ID_ANDROID,
  );

/** They leave no application to show, and all the same the start has done what it should. */
const INTENDED: readonly AppConfigureFailureReason[] = [
  AppConfigureFailureReason.GeoRestrictionNeedToApply,
  AppConfigureFailureReason.AppUpdateRequired,
];

const reportFailure = (reason: AppConfigureFailureReason, cause: unknown) => {
  if (INTENDED.includes(reason)) return;
  const details = cause instanceof Error ? cause.message : JSON.stringify(cause); // requests fail with records
  CrashlyticsSDKInstance.recordError(new Error(`The start failed: ${reason}${details ? ` (${details})` : ''}`));
};

/** The application under its loader, or the reason why there is none. */
export function ConfiguredApp() {
  const dispatch = useAppDispatch();
  const isSplashShown = useAppSelector(({ splash }) => splash.showSplash);
  const [errorType, setErrorType] = useState<AppStartErrorType>();
  const { session, isReloading } = useReloads(() => setErrorType(undefined));
  useTellEdition();
  useUserSessionFailureHandling(); // the service may end a session while the application is still starting

  const handleFailure = (reason: AppConfigureFailureReason, cause?: unknown) => {
    reportFailure(reason, cause);
    // The service has ended the session: it needn't be told.
    if (reason === AppConfigureFailureReason.SessionTokenRefreshFailed) void appController.logout(false);
    const startError = START_ERRORS[reason];
    if (startError) setErrorType(startError);
    dispatch(updateAppConfigFailureReason(reason));
  };

  return (
    <SafeAreaProvider>
      <DimensionsListenerProvider debounceMs={RESIZE_SETTLE_MS} changeThreshold={RESIZE_THRESHOLD}>
        <View style={styles.content}>
          {errorType ? (
            <AppStartError errorType={errorType} />
          ) : (
            <AppConfiguration
              key={`app-config-${session}`}
              appConfigureSession={session}
              baseDimensions={APP_BASE_DIMENSIONS}
              maxDimensionScaleFactor={MAX_DIMENSION_SCALE_FACTOR}
              supportedOrientation={SupportedScreenOrientation.Portrait}
              enableAnonymousSession={false}
              onAppConfigureFailure={handleFailure}
              mediaTailorDataZoomConfigID={getDataZoomConfigId()}
              secureConfigRsaPublicKeyUrl={buildValues.get(ConfigKeys.SECURE_CONFIG_RSA_PUBLIC_KEY_URL)}
              enableAppConfigEncryption
            >
              <AppContainer />
            </AppConfiguration>
          )}
        </View>
      </DimensionsListenerProvider>
      <FullScreenLoader shown={isSplashShown || isReloading} />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, backgroundColor: '#121212' } });
