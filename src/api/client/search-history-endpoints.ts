import { isText, recordsOf } from '../model/lists';
import { AuthGroups } from './auth-groups';
import type { ContentServiceEnvelope, EndpointTable } from './types';
import { vantelAPI } from './vantel-api';

const searchHistoryEndpoints = {
  CREATE_SEARCH_HISTORY: { url: '/user/search/create', method: 'put' },
  GET_SEARCH_HISTORY: { url: '/user/search/list', method: 'get' },
  REMOVE_SEARCH_HISTORY: { url: '/user/search/delete', method: 'delete' },
} as const satisfies EndpointTable;

export interface SearchHistoryEntry {
  text: string;
  itemId: string;
}

const isAccepted = (reply?: ContentServiceEnvelope) => reply?.header?.code === 0;

/** Registers the requests for the viewer's recent searches. */
export const setUpSearchHistoriesApi = (baseUrl: string, client: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.GET_SEARCH_HISTORIES]: build.mutation<
        ContentServiceEnvelope<SearchHistoryEntry[]>,
        { pageNumber?: number; pageSize?: number }
      >({
        query: ({ pageNumber = 1, pageSize = 50 }) => ({
          url: `${baseUrl}${searchHistoryEndpoints.GET_SEARCH_HISTORY.url}`,
          method: searchHistoryEndpoints.GET_SEARCH_HISTORY.method,
          params: { pageNumber, pageSize, client },
        }),
        transformResponse: (reply: ContentServiceEnvelope<SearchHistoryEntry[]>) => ({
          ...reply,
          data: recordsOf(reply.data).filter(({ text }) => isText(text)), // nothing else can be searched for again
        }),
      }),
      [AuthGroups.CREATE_SEARCH_HISTORY]: build.mutation<boolean, { text: string }>({
        query: (body) => ({
          url: `${baseUrl}${searchHistoryEndpoints.CREATE_SEARCH_HISTORY.url}`,
          method: searchHistoryEndpoints.CREATE_SEARCH_HISTORY.method,
          params: { client },
          body,
        }),
        transformResponse: isAccepted,
      }),
      /** Without an identifier the whole history goes. */
      [AuthGroups.DELETE_SEARCH_HISTORY]: build.mutation<boolean, string | number | void>({
        query: (itemId) => {
          const entry = String(itemId ?? '');
          return {
            url: `${baseUrl}${searchHistoryEndpoints.REMOVE_SEARCH_HISTORY.url}${entry && `/${encodeURIComponent(entry)}`}`,
            method: searchHistoryEndpoints.REMOVE_SEARCH_HISTORY.method,
            params: { client },
          };
        },
        transformResponse: isAccepted,
      }),
    }),
  });
