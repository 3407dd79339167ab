import type { RawResource } from '../../types';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptNoSearchResources } from '../model/container';
import { isText, recordsOf } from '../model/lists';
import type { ResourceClass } from '../model/resource-class';
import {
  adaptResourceListReply,
  type ExtraParams,
  type PageArguments,
  type ResourceListReply,
} from './resource-list-reply';

const searchEndpoints = {
  SEARCH: { url: '/content/search', method: 'get' },
  NO_SEARCH: { url: '/content', method: 'get' },
} as const satisfies EndpointTable;

export interface SearchArguments extends PageArguments {
  term: string;
  cty?: string;
  extraParams?: ExtraParams;
}

export interface SearchReply extends ResourceListReply {
  /** The kinds under which matches were found. */
  facet?: { field?: string; terms?: { term: string; count?: number }[] };
}

const adaptSearchReply = ({
  facet,
  ...reply
}: ContentServiceEnvelope<RawResource[]> & Pick<SearchReply, 'facet'>): SearchReply => ({
  ...adaptResourceListReply(reply),
  ...(facet && { facet: { ...facet, terms: recordsOf(facet.terms).filter(({ term }) => isText(term)) } }),
});

export const setUpSearchApi = (baseUrl: string, client: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getSearchResults: build.mutation<SearchReply, SearchArguments>({
        query: ({ term, cty, pageNumber = 1, pageSize = 50, extraParams }) => ({
          url: baseUrl + searchEndpoints.SEARCH.url,
          method: searchEndpoints.SEARCH.method,
          params: {
            term,
            mode: 'detail',
            st: 'published',
            ipr: true,
            itvod: true,
            pageNumber,
            pageSize,
            client,
            cty: cty || undefined,
            ...extraParams,
          },
        }),
        transformResponse: adaptSearchReply,
      }),
      /** What the search screen shows while nothing has been typed. */
      getNoSearchResults: build.mutation<ResourceClass[], { ids?: string; page?: number; pageSize?: number }>({
        query: ({ ids, page = 1, pageSize = 50 }) => ({
          url: baseUrl + searchEndpoints.NO_SEARCH.url,
          method: searchEndpoints.NO_SEARCH.method,
          params: { ids, ipr: true, itvod: true, pageNumber: page, pageSize },
        }),
        transformResponse: (reply: ContentServiceEnvelope<RawResource[]>) => adaptNoSearchResources(reply.data),
      }),
    }),
  });
