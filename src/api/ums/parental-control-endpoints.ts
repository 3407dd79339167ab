import type { EndpointTable } from '../client/types';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import type { EvergentAuth } from './request-message';
import type { UmsReply } from './types';

const parentalControlEndpoints = {
  GET_PARENTAL_CONTROL_DETAILS: { url: '/getParentalControlDetails', method: 'post' },
  UPDATE_PARENTAL_CONTROL_DETAILS: { url: '/updateParentalControl', method: 'post' },
  VALIDATE_PARENTAL_CONTROL_PIN: { url: '/validateParentalControlPIN', method: 'post' },
} as const satisfies EndpointTable;

export function setUpParentalControlEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getParentalControlDetails: build.mutation<UmsReply, object | void>(
        evergentOperation(
          service,
          parentalControlEndpoints.GET_PARENTAL_CONTROL_DETAILS,
          'GetParentalControlDetailsRequestMessage',
          'GetParentalControlDetailsResponseMessage',
        ),
      ),
      updateParentalControl: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          parentalControlEndpoints.UPDATE_PARENTAL_CONTROL_DETAILS,
          'UpdateParentalControlRequestMessage',
          'UpdateParentalControlResponseMessage',
        ),
      ),
      /** The reply's `status` is "SUCCESS" when the PIN is accepted. */
      validateParentalControlPIN: build.mutation<UmsReply, { parentalControlPin: string }>(
        evergentOperation(
          service,
          parentalControlEndpoints.VALIDATE_PARENTAL_CONTROL_PIN,
          'ValidateParentalControlPINRequestMessage',
          'ValidateParentalControlPINResponseMessage',
        ),
      ),
    }),
  });
}
