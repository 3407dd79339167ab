/*
 * Adds three read requests to the shared `vantelAPI`: two for a storefront's catalogue and one for
 * the containers of a collection. The storefront pair builds its query with `catalogParams` and
 * hands the reply to `adaptCatalogResponse`, while the collection request adapts its containers in
 * place. `getCardStyle` travels with the arguments but isn't sent; `transformResponse` reads it
 * back from them to shape the reply.
 */
import type { ContainerRecord, ContainerType, GetCardStyle, RawContainer } from '../../types';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptCatalogResponse, type CatalogResponse, type RawCatalog } from '../model/catalog';
import { adaptContainer } from '../model/container';
import { recordsOf, requireList } from '../model/lists';
import type { PageArguments } from './resource-list-reply';

const catalogEndpoints = {
  STOREFRONT_CATALOG_FACADE: { url: '/catalog/storefront/landingscreen', method: 'get' },
  STOREFRONT_CATALOG: { url: '/catalog/storefront/', method: 'get' },
  CATALOG_COLLECTIONS: { url: '/catalog/collection/', method: 'get' },
} as const satisfies EndpointTable;

export interface CatalogArguments {
  tid?: string;
  sfid?: string;
  /** The page of containers, from 1. */
  cPageNumber?: number;
  cPageSize?: number;
  getCardStyle: GetCardStyle;
}

export interface CollectionContainersArguments extends PageArguments {
  collectionsId: string;
  getCardStyle: GetCardStyle;
  /**
   * Counts as true when left out; the default is set where the reply is adapted.
   */
  appendSeeAllResource?: boolean;
}

export interface CollectionContainersReply extends ContentServiceEnvelope<ContainerRecord[]> {
  _meta?: { c_src_ty_list?: ContainerType[] };
}

/**
 * Picking the fields by name keeps `getCardStyle` out of the query. The defaults stand in only for
 * `undefined`, so a call with just `sfid: 's'` asks for page 1 with 10 containers.
 */
const catalogParams = ({ cPageNumber = 1, cPageSize = 10, tid, sfid }: CatalogArguments) => ({
  cPageNumber,
  cPageSize,
  tid,
  sfid,
});

/** Storefronts with their tabs, and the rails of a collection. */
export const setUpCatalogApi = (baseUrl = '') =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getCatalog: build.mutation<CatalogResponse, CatalogArguments>({
        query: (args) => ({
          url: baseUrl + catalogEndpoints.STOREFRONT_CATALOG.url,
          method: catalogEndpoints.STOREFRONT_CATALOG.method,
          params: catalogParams(args),
        }),
        transformResponse: (reply: ContentServiceEnvelope<RawCatalog>, _, { getCardStyle }) =>
          adaptCatalogResponse(reply, getCardStyle),
      }),
      getCatalogFacade: build.mutation<CatalogResponse, CatalogArguments & { client?: string }>({
        query: (args) => ({
          url: baseUrl + catalogEndpoints.STOREFRONT_CATALOG_FACADE.url,
          method: catalogEndpoints.STOREFRONT_CATALOG_FACADE.method,
          params: { ...catalogParams(args), client: args.client },
        }),
        transformResponse: (reply: ContentServiceEnvelope<RawCatalog>, _, { getCardStyle }) =>
          adaptCatalogResponse(reply, getCardStyle),
      }),
      getCollections: build.mutation<CollectionContainersReply, CollectionContainersArguments>({
        // Encoding keeps the identifier within one path segment: `a/b` gives
        // `/catalog/collection/a%2Fb/containers`.
        query: ({ collectionsId, pageNumber = 1, pageSize = 10 }) => ({
          url: `${baseUrl}${catalogEndpoints.CATALOG_COLLECTIONS.url}${encodeURIComponent(collectionsId)}/containers`,
          method: catalogEndpoints.CATALOG_COLLECTIONS.method,
          params: { pageNumber, pageSize },
        }),
        // The reply is spread first so that its other fields, such as `_meta`, survive while
        // `data` is replaced. `requireList` makes a reply without a list a failure instead of an
        // empty collection. `position` starts at 0 in each reply, so it is a place on the page and
        // not in the whole collection.
        transformResponse: (
          reply: ContentServiceEnvelope<RawContainer[]>,
          _,
          { getCardStyle, appendSeeAllResource = true },
        ) => ({
          ...reply,
          data: recordsOf(requireList(reply.data)).map((container, position) =>
            adaptContainer(container, getCardStyle, position, appendSeeAllResource),
          ),
        }),
      }),
    }),
  });
