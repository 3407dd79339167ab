import type { ApiConfig } from '../client/types';
import { setUpAuthEvergentApi } from './auth-endpoints';
import { setUpDeviceManagementEvergentApi } from './device-management-endpoints';
import { setUpEntitlementsEvergentApi } from './entitlements-endpoints';
import { setUpParentalControlEvergentApi } from './parental-control-endpoints';
import { setUpProductsEvergentApi } from './products-endpoints';
import { setUpProfileEvergentApi } from './profile-endpoints';
import type { EvergentAuth } from './request-message';

/** Registers all operations of the subscriber-management service. */
export function setUpEvergentApis(config: ApiConfig) {
  const { umsEndpoint = '', channelPartnerID = '', umsApiKey, umsApiUser, umsApiToken } = config;
  const apiKey = umsApiKey?.trim();
  const credentials: EvergentAuth = apiKey ? { apiKey } : { apiUser: umsApiUser, apiPassword: umsApiToken };
  const service = [umsEndpoint, channelPartnerID, credentials] as const;
  return {
    auth: setUpAuthEvergentApi(...service),
    devicemanagement: setUpDeviceManagementEvergentApi(...service),
    entitlements: setUpEntitlementsEvergentApi(...service),
    profile: setUpProfileEvergentApi(...service),
    products: setUpProductsEvergentApi(...service),
    parentalControl: setUpParentalControlEvergentApi(...service),
  };
}
