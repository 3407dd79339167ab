import { loadCustomerThemes } from '../../app-theme';
import { store } from '../../store';
import type { EnvironmentState, LaunchConfigResult } from '../../types';
import { firstChoice } from '../customer-selector/choose-deployment';
import { ClientAPISDKInstance } from '../launch-config/client-api-sdk';

/** How the configuration service is reached. */
export interface ServiceOptions {
  /** A prefix that takes the place of "https://", to lead a developer's requests through a proxy. */
  proxy?: { url: string };
  /** Where the configuration service publishes its key for encrypted answers. */
  secureConfigRsaPublicKeyUrl?: string;
  enableAppConfigEncryption?: boolean;
}

const ask = async (
  { appConfigEndpoint, clientParam, deviceParam }: EnvironmentState,
  { proxy, secureConfigRsaPublicKeyUrl, enableAppConfigEncryption = false }: ServiceOptions,
): Promise<LaunchConfigResult> => {
  if (!appConfigEndpoint) throw new Error('This deployment has no configuration service');
  const secureHandshake = { enabled: enableAppConfigEncryption, rsaPublicKeyUrl: secureConfigRsaPublicKeyUrl };
  ClientAPISDKInstance.init({ appConfigUrl: appConfigEndpoint, secureHandshake }, proxy?.url);
  const { getAppConfig } = ClientAPISDKInstance.appConfig.endpoints;
  return store.dispatch(getAppConfig.initiate({ device: deviceParam, client: clientParam })).unwrap();
};

let early: { environment: EnvironmentState; answer: Promise<LaunchConfigResult> } | undefined;

/** Asks for what the first run needs while the application is still being drawn. */
export const prefetchConfiguration = (options: ServiceOptions): void => {
  const stored = store.getState().environment;
  const environment = stored.customerKey ? stored : firstChoice;
  loadCustomerThemes(environment.customerKey).catch(() => undefined);
  const answer = ask(environment, options);
  answer.catch(() => undefined); // the run tells of it
  early = { environment, answer };
};

/** The launch configuration of an environment. */
export const fetchConfiguration = (
  environment: EnvironmentState,
  options: ServiceOptions,
): Promise<LaunchConfigResult> => {
  const asked = early;
  early = undefined;
  const isSame = (['appConfigEndpoint', 'clientParam', 'deviceParam'] as const).every(
    (field) => asked?.environment[field] === environment[field],
  );
  return asked && isSame ? asked.answer : ask(environment, options);
};
