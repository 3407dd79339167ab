import type { DeviceDetails } from '../../types';
import type { EndpointTable } from '../client/types';
import { NoHeaderAuthGroups } from './auth-header-rule';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import type { EvergentAuth } from './request-message';
import type { AccountDevicesReply, ActivationCodeReply, UmsReply } from './types';

const deviceManagementEndpoints = {
  GET_ACCOUNT_DEVICES: { url: '/getAccountDevices', method: 'post' },
  GET_LOGGED_IN_DEVICES: { url: '/getLoggedInDevices', method: 'post' },
  GENERATE_DEVICE_ACTVATION_CODE: { url: '/generateDeviceActivationCode', method: 'post' },
  REMOVE_DEVICE_FOR_ACCOUNT: { url: '/removeDeviceForAccount', method: 'post' },
  REGISTER_DEVICE: { url: '/registerDevice', method: 'post' },
} as const satisfies EndpointTable;

export interface DeviceRemoval {
  serialNo?: string;
  cpCustomerID?: string;
  token?: string;
}

/** Registers the activation code of televisions and the account's devices. */
export function setUpDeviceManagementEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [NoHeaderAuthGroups.GENRATE_DEVICE_ACTIVATE_CODE]: build.mutation<
        ActivationCodeReply,
        { deviceDetails: DeviceDetails }
      >(
        evergentOperation(
          service,
          deviceManagementEndpoints.GENERATE_DEVICE_ACTVATION_CODE,
          'GenerateDeviceActivationCodeRequestMessage',
          'GenerateDeviceActivationCodeResponseMessage',
        ),
      ),
      getLoggedInDevices: build.mutation<AccountDevicesReply, object | void>(
        evergentOperation(
          service,
          deviceManagementEndpoints.GET_LOGGED_IN_DEVICES,
          'GetLoggedInDevicesRequestMessage',
          'GetLoggedInDevicesRespMessage',
        ),
      ),
      removeDeviceForAccount: build.mutation<UmsReply, DeviceRemoval>(
        evergentOperation(
          service,
          deviceManagementEndpoints.REMOVE_DEVICE_FOR_ACCOUNT,
          'RemoveDeviceReqMessage',
          'RemoveDeviceResponseMessage',
        ),
      ),
      registerDevice: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          deviceManagementEndpoints.REGISTER_DEVICE,
          'RegisterDeviceRequestMessage',
          'RegisterDeviceResponseMessage',
        ),
      ),
      getAccountDevices: build.mutation<AccountDevicesReply, object | void>(
        evergentOperation(
          service,
          deviceManagementEndpoints.GET_ACCOUNT_DEVICES,
          'GetAccountDevicesRequestMessage',
          'GetAccountDevicesResponseMessage',
        ),
      ),
    }),
  });
}
