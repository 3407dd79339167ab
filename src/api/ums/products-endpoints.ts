import type { EndpointTable } from '../client/types';
import { evergentApi } from './evergent-api';
import { evergentOperation } from './operation';
import type { EvergentAuth } from './request-message';
import type { EntitlementsReply, ProductsReply } from './types';

const productsEndpoints = {
  GET_PRODUCTS: { url: '/getProducts', method: 'post' },
  GET_UPGRADABLE_PRODUCTS: { url: '/getUpgradablePlans', method: 'post' },
  ADD_SUBSCRIPTION: { url: '/addSubscription', method: 'post' },
  GET_ACTIVE_SUBSCRIPTIONS: { url: '/getActiveSubscriptions', method: 'post' },
  REMOVE_SUBSCRIPTION: { url: '/removeSubscription', method: 'post' },
  CHECK_SKUI: { url: '/skuEligibilityCheck', method: 'post' },
  GET_SAVED_PAYMENT_METHODS: { url: '/getSavedPaymentMethods', method: 'post' },
  REMOVE_SAVED_CARD: { url: '/removeCard', method: 'post' },
  ADD_TVOD_ORDER: { url: '/addTVODOrder', method: 'post' },
} as const satisfies EndpointTable;

export interface ProductsRequest {
  dmaID: string;
  returnAppChannels: 'T' | 'F';
  returnAttributes: 'T' | 'F';
}

export interface SubscriptionsRequest {
  returnProductAttributes: boolean;
  returnUpgradableFlag: boolean;
}

/** Registers the product catalogue and the active subscriptions. */
export function setUpProductsEvergentApi(baseUrl: string, channelPartnerID: string, credentials: EvergentAuth) {
  const service = { baseUrl, channelPartnerID, credentials };
  return evergentApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getProducts: build.mutation<ProductsReply, ProductsRequest>(
        evergentOperation(
          service,
          productsEndpoints.GET_PRODUCTS,
          'GetProductsRequestMessage',
          'GetProductsResponseMessage',
        ),
      ),
      getActiveSubscriptions: build.mutation<EntitlementsReply, SubscriptionsRequest>(
        evergentOperation(
          service,
          productsEndpoints.GET_ACTIVE_SUBSCRIPTIONS,
          'GetActiveSubscriptionsRequestMessage',
          'GetActiveSubscriptionsResponseMessage',
        ),
      ),
    }),
  });
}
