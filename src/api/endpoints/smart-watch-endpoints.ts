import { AuthGroups } from '../client/auth-groups';
import type { EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptResourceListReply, type ResourceListReply } from './resource-list-reply';

const smartWatchEndpoints = {
  SMART_WATCH_INFO: { url: '/user/smartwatch/', method: 'get' },
} as const satisfies EndpointTable;

/** What a play button starts for an item, and where: for a series this is one of its episodes. */
export const setUpSmartWatchApi = (baseUrl: string, client: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.SMART_WATCH_INFO]: build.mutation<ResourceListReply, { contentId: string; contentType: string }>({
        query: ({ contentId, contentType }) => ({
          url:
            baseUrl +
            smartWatchEndpoints.SMART_WATCH_INFO.url +
            [contentType, contentId].map(encodeURIComponent).join('/'),
          method: smartWatchEndpoints.SMART_WATCH_INFO.method,
          params: { client },
        }),
        transformResponse: adaptResourceListReply,
      }),
    }),
  });
