/*
 * Holds the set-up of the configuration service: `init` registers the API slice with the store,
 * then injects the call for the given address.
 */
import { injectApiModule } from '../../store';
import { appConfigApi, setUpAppConfigApi } from './app-config-api';
import type { SecureHandshakeConfig } from './launch-request';

export interface ClientAPISDKConfig {
  /** Base address of the configuration service. */
  appConfigUrl: string;
  secureHandshake?: SecureHandshakeConfig;
}

/** The way to the configuration service. */
export class ClientAPISDK {
  config?: ClientAPISDKConfig;
  /**
   * An empty object until `init` has run, so the call can't be reached through it before.
   */
  appConfig = {} as ReturnType<typeof setUpAppConfigApi>;

  init(config: ClientAPISDKConfig, proxyPrefix?: string): void {
    injectApiModule(appConfigApi);
    this.config = config;
    this.appConfig = setUpAppConfigApi(config.appConfigUrl, proxyPrefix, config.secureHandshake);
  }
}

export const ClientAPISDKInstance = new ClientAPISDK();
