import type { GetCardStyle } from '../../types';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptCollections, type CollectionRecord, type RawCollection } from '../model/collection';

const storefrontEndpoints = {
  GET_STOREFRONT_LIST: { url: '/storefront/list', method: 'get' },
} as const satisfies EndpointTable;

export interface StorefrontListArguments {
  ids: string;
  /** The answer's level of detail. */
  mode?: string;
  getCardStyle: GetCardStyle;
}

/** Collections by their identifiers. */
export const setUpStorefrontApi = (baseUrl: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getStorefrontList: build.mutation<ContentServiceEnvelope<CollectionRecord[]>, StorefrontListArguments>({
        query: ({ ids, mode }) => ({
          url: baseUrl + storefrontEndpoints.GET_STOREFRONT_LIST.url,
          method: storefrontEndpoints.GET_STOREFRONT_LIST.method,
          params: { ids, mode },
        }),
        transformResponse: (reply: ContentServiceEnvelope<RawCollection[]>, _, { getCardStyle }) => ({
          ...reply,
          data: adaptCollections(reply.data, getCardStyle),
        }),
      }),
    }),
  });
