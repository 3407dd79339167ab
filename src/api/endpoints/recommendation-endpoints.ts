import type { EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptResourceListReply, type PageArguments, type ResourceListReply } from './resource-list-reply';

const recommendationsEndpoints = {
  GET_RECOMMENDATIONS: { url: '/recommend/lookup', method: 'get' },
  GET_RECOMMENDED_CONTENT: { url: '/recommend', method: 'post' },
  GET_RECOMMENDED_COLLECTION: { url: '/recommend/collections', method: 'get' },
  GET_POPULAR: { url: '/recommendation/gateway/popular', method: 'get' },
  GET_TRENDING: { url: '/recommendation/gateway/trending', method: 'get' },
  GET_MORE_LIKE_THIS: { url: '/recommendation/gateway/morelikethis', method: 'get' },
} as const satisfies EndpointTable;

export const setUpRecommendationsApi = (baseUrl: string) => {
  const request = (key: keyof typeof recommendationsEndpoints, params: Record<string, unknown>, path = '') => ({
    url: baseUrl + recommendationsEndpoints[key].url + path,
    method: recommendationsEndpoints[key].method,
    params,
  });

  return vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getRecommendations: build.mutation<ResourceListReply, PageArguments & { query?: string }>({
        query: ({ query, pageSize, pageNumber }) => request('GET_RECOMMENDATIONS', { query, pageSize, pageNumber }),
        transformResponse: adaptResourceListReply,
      }),
      getPopular: build.mutation<ResourceListReply, PageArguments & { filter?: string }>({
        query: ({ filter, pageSize, pageNumber }) => request('GET_POPULAR', { query: filter, pageSize, pageNumber }),
        transformResponse: adaptResourceListReply,
      }),
      getTrending: build.mutation<ResourceListReply, PageArguments & { filter?: string }>({
        query: ({ filter, pageSize, pageNumber }) => request('GET_TRENDING', { query: filter, pageSize, pageNumber }),
        transformResponse: adaptResourceListReply,
      }),
      getMoreLikeThis: build.mutation<ResourceListReply, PageArguments & { id: string }>({
        query: ({ id, pageSize, pageNumber }) =>
          request('GET_MORE_LIKE_THIS', { pageSize, pageNumber }, `/${encodeURIComponent(id)}`),
        transformResponse: adaptResourceListReply,
      }),
    }),
  });
};
