import type { EndpointTable } from '../client/types';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import type { EvergentAuth } from './request-message';
import type { EntitlementsReply, UmsReply } from './types';

const entitlementsEndpoints = {
  GET_ENTLITEMENTS: { url: '/getEntitlements', method: 'post' },
  GET_ENTLITEMENTS_V2: { url: '/getEntitlementsV2', method: 'post' },
  GET_VOD_CATALOG: { url: '/getVODCatalog', method: 'post' },
  GET_VOD_ENTITLEMENTS: { url: '/getVODEntitlements', method: 'post' },
  GET_STORE_PURCHASE_DETAILS: { url: '/getStorePurchaseDetails', method: 'post' },
  GET_PKGS_AND_PRODS_WITH_PROMOS: { url: '/getPkgsAndProdsWithPromos', method: 'post' },
} as const satisfies EndpointTable;

export interface EntitlementsRequest {
  contactID: string;
  returnProductAttributes: boolean;
  returnUpgradableFlag: boolean;
}

/** Registers what the subscriber may watch, and the content-access token that comes with it. */
export function setUpEntitlementsEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getEntitlements: build.mutation<EntitlementsReply, EntitlementsRequest>(
        evergentOperation(
          service,
          entitlementsEndpoints.GET_ENTLITEMENTS,
          'GetEntitlementsRequestMessage',
          'GetEntitlementsResponseMessage',
        ),
      ),
      getVODCatalog: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          entitlementsEndpoints.GET_VOD_CATALOG,
          'GetVODCatalogRequestMessage',
          'GetVODCatalogResponseMessage',
        ),
      ),
      getVODEntitlements: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          entitlementsEndpoints.GET_VOD_ENTITLEMENTS,
          'GetVODEntitlementsRequestMessage',
          'GetVODEntitlementsResponseMessage',
        ),
      ),
      getStorePurchaseDetails: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          entitlementsEndpoints.GET_STORE_PURCHASE_DETAILS,
          'GetStorePurchaseDetailsRequestMessage',
          'GetStorePurchaseDetailsResponseMessage',
        ),
      ),
      getPkgsAndProdsWithPromos: build.mutation<UmsReply, object>(
        evergentOperation(
          service,
          entitlementsEndpoints.GET_PKGS_AND_PRODS_WITH_PROMOS,
          'PkgsOrProdsV2RequestMsg',
          'PkgsOrProdsV2ResponseMsg',
        ),
      ),
    }),
  });
}
