import { APISDKInstance } from '../../api';
import { loadCustomerThemes } from '../../app-theme';
import {
  changeAppState,
  hideSplash,
  isNetworkAvailable,
  setClientParamsConfig,
  setGeoLocation,
  setPolicy,
  showSplash,
  store,
  updateAppConfig,
  updateAppConfigState,
} from '../../store';
import { AppConfigureFailureReason, AppConfigureState, type LaunchConfigResult } from '../../types';
import { getEditionKey } from '../../utils';
import { EnvironmentUtils } from '../environments/environment-utils';
import { GEO_BLOCKED_ERROR_CODE } from '../launch-config/app-config-api';
import { clientApiParamConfig } from '../launch-config/client-api-params';
import { ClientAPISDKInstance } from '../launch-config/client-api-sdk';
import { appInit } from './app-init';

export interface ConfigurationOptions {
  /** A prefix that takes the place of "https://", to lead a developer's requests through a proxy. */
  proxy?: { url: string };
  mediaTailorDataZoomConfigID?: string;
  /** Where the configuration service publishes its key for encrypted answers. */
  secureConfigRsaPublicKeyUrl?: string;
  enableAppConfigEncryption?: boolean;
  /** `cause` is what the reason leaves open. */
  onAppConfigureFailure?: (reason: AppConfigureFailureReason, cause?: unknown) => void;
}

/** Fetches the launch configuration of the stored environment and hands it to every package. The answer ends the run. */
export const runConfiguration = (options: ConfigurationOptions): (() => void) => {
  const { dispatch } = store;
  const { environment, appConfig } = store.getState();
  const { customerKey = '', appConfigEndpoint, clientParam, deviceParam } = environment;
  let isWanted = true;

  const fail = (error: unknown) => {
    if (!isWanted) return;
    isWanted = false;
    dispatch(updateAppConfigState(AppConfigureState.FAILED));
    if ((error as { error?: unknown } | undefined)?.error === GEO_BLOCKED_ERROR_CODE) {
      dispatch(changeAppState({ isRegionRestricted: true, appConfigureState: AppConfigureState.CONFIGURED }));
      dispatch(hideSplash());
      options.onAppConfigureFailure?.(AppConfigureFailureReason.GeoRestrictionNeedToApply);
      return;
    }
    const { AppConfigFetchFailed, NetworkError } = AppConfigureFailureReason;
    options.onAppConfigureFailure?.(isNetworkAvailable() ? AppConfigFetchFailed : NetworkError, error);
  };

  const applyResult = ({ appConfig: configs, geoConfig }: LaunchConfigResult) => {
    if (!configs) throw new Error('The configuration service answered without a configuration');
    // Not awaited: the application controller announces when the packages are ready, after what follows here.
    appInit(
      { appConfig: configs, geoConfig },
      environment,
      new EnvironmentUtils(customerKey),
      options.mediaTailorDataZoomConfigID,
      () => isWanted,
    ).catch(fail);
    APISDKInstance.init({ loggingEnabled: true, xClientId: configs.xClientId as string | undefined });
    dispatch(updateAppConfig({ configs }));
    if (!geoConfig) throw new Error('The configuration service answered without a place');
    const { countryCode: country, city, group, region, zip } = geoConfig;
    dispatch(setGeoLocation({ city, country, group, region, zip }));
  };

  const run = async () => {
    dispatch(updateAppConfigState(AppConfigureState.CONFIGURING));
    // The customer selector has taken the loader away, for those who choose.
    dispatch(showSplash());
    APISDKInstance.init({ loggingEnabled: true, xClientId: appConfig.configs?.xClientId as string | undefined });
    if (!appConfigEndpoint) throw new Error('This deployment has no configuration service');
    ClientAPISDKInstance.init(
      {
        appConfigUrl: appConfigEndpoint,
        secureHandshake: {
          enabled: options.enableAppConfigEncryption ?? false,
          rsaPublicKeyUrl: options.secureConfigRsaPublicKeyUrl,
        },
      },
      options.proxy?.url,
    );
    loadCustomerThemes(customerKey).catch(() => undefined); // beside the request: it's awaited after the answer
    dispatch(setPolicy({ client: clientParam }));
    dispatch(setClientParamsConfig({ ...clientApiParamConfig[getEditionKey(customerKey)] }));
    const { getAppConfig } = ClientAPISDKInstance.appConfig.endpoints;
    const result = await dispatch(getAppConfig.initiate({ device: deviceParam, client: clientParam })).unwrap();
    if (isWanted) applyResult(result);
  };
  run().catch(fail);

  return () => {
    isWanted = false;
  };
};
