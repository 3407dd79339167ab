import type { ResourceRecord } from '../../types';
import { AuthGroups } from '../client/auth-groups';
import { asFailure } from '../client/failures';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { recordsOf, requireList } from '../model/lists';
import type { DataStoreApi } from './data-store-endpoints';
import { lookUpResources } from './look-up-resources';

const bookmarksEndpoints = {
  GET_BOOKMARK: { url: '/user/bookmark/lookup', method: 'get' },
  GET_BOOKMARK_LIST: { url: '/user/bookmark/list', method: 'get' },
  GET_SERIES_BOOKMARK: { url: '/user/bookmark/series/{0}/episodes', method: 'get' },
  DELETE_BOOKMARK: { url: '/user/bookmark/delete', method: 'delete' },
} as const satisfies EndpointTable;

/** Where a viewer stopped. Without an offset the item was watched to its end. */
export interface Bookmark {
  itemId: string;
  /** Set for an episode; `itemId` is its series then. */
  episodeId?: string;
  /** Milliseconds. */
  offset?: number;
}

export interface BookmarkListReply extends ContentServiceEnvelope<Bookmark[]> {
  /** Absent when the records couldn't be fetched. */
  adaptedResources?: ResourceRecord[];
}

const assetIdOf = ({ episodeId, itemId }: Bookmark) => episodeId || itemId;

/** The viewer's resume positions. */
export const setUpBookmarksApi = (baseUrl: string, dataStoreApi: DataStoreApi) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.GET_BOOKMARK]: build.mutation<ContentServiceEnvelope<Bookmark>, { id: string }>({
        query: ({ id }) => ({
          url: `${baseUrl}${bookmarksEndpoints.GET_BOOKMARK.url}/${encodeURIComponent(id)}`,
          method: bookmarksEndpoints.GET_BOOKMARK.method,
        }),
      }),
      [AuthGroups.GET_BOOKMARK_LIST]: build.mutation<
        BookmarkListReply,
        { sortBy?: string; sortOrder?: string; contentInfo?: string }
      >({
        async queryFn({ sortBy, sortOrder, contentInfo }, { dispatch }, _, send) {
          try {
            const page = await send({
              url: baseUrl + bookmarksEndpoints.GET_BOOKMARK_LIST.url,
              method: bookmarksEndpoints.GET_BOOKMARK_LIST.method,
              params: { sortBy, sortOrder, contentInfo, pageNumber: 1, pageSize: 15 },
            });
            if (page.error) return { error: page.error };
            const reply = page.data as ContentServiceEnvelope<Bookmark[]>;
            const bookmarks = recordsOf(requireList(reply.data));
            const offsets = new Map(bookmarks.map((bookmark) => [assetIdOf(bookmark), bookmark.offset]));
            const resources = await lookUpResources(dataStoreApi, dispatch, bookmarks.map(assetIdOf));
            return {
              data: {
                ...reply,
                adaptedResources: resources?.map((resource) => ({
                  ...resource,
                  progressOffset: offsets.get(resource.id),
                })),
              },
            };
          } catch (error) {
            return asFailure(error);
          }
        },
      }),
      [AuthGroups.GET_SERIES_BOOKMARK]: build.mutation<
        ContentServiceEnvelope<Bookmark[]>,
        { id: string; includeWatchHistory?: boolean }
      >({
        query: ({ id, includeWatchHistory = false }) => ({
          url: (baseUrl + bookmarksEndpoints.GET_SERIES_BOOKMARK.url).replace('{0}', () => encodeURIComponent(id)),
          method: bookmarksEndpoints.GET_SERIES_BOOKMARK.method,
          params: { includeWatchHistory },
        }),
      }),
      [AuthGroups.DELETE_BOOKMARK]: build.mutation<ContentServiceEnvelope, { id: string }>({
        query: ({ id }) => ({
          url: `${baseUrl}${bookmarksEndpoints.DELETE_BOOKMARK.url}/${encodeURIComponent(id)}`,
          method: bookmarksEndpoints.DELETE_BOOKMARK.method,
        }),
      }),
    }),
  });
