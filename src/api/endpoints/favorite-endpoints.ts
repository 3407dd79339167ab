/*
 * Adds the requests that read, change and check a viewer's favourites to the shared `vantelAPI`.
 * The list takes two steps: its own request yields identifiers, and `lookUpResources` then fetches
 * their records through the data store API passed in. The other three send one request each and
 * return the envelope unadapted.
 */
import type { ResourceRecord } from '../../types';
import { AuthGroups } from '../client/auth-groups';
import { asFailure } from '../client/failures';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { recordsOf, requireList } from '../model/lists';
import type { DataStoreApi } from './data-store-endpoints';
import { lookUpResources } from './look-up-resources';
import type { ExtraParams } from './resource-list-reply';

const favoritesEndpoints = {
  GET_WATCH_LIST: { url: '/user/favorite/list', method: 'get' },
  PUT_FAVORITE: { url: '/user/favorite/create', method: 'put' },
  DELETE_FAVORITE: { url: '/user/favorite/delete', method: 'delete' },
  IS_FAVORITE: { url: '/user/favorite/lookup', method: 'get' },
} as const satisfies EndpointTable;

export interface Favorite {
  itemId: string;
}

export interface WatchListReply extends ContentServiceEnvelope<Favorite[]> {
  /** Absent when the records couldn't be fetched. */
  adaptedResources?: ResourceRecord[];
}

export interface PutFavoriteArguments {
  id: string;
  cty?: string;
  err_on_maxlimit?: boolean | string | number;
}

/**
 * The viewer's own list. A reply reaches the caller as it came: a write that the service refuses is a successful
 * request whose `header.code` isn't 0.
 */
export const setFavouritesApi = (baseUrl: string, dataStoreApi: DataStoreApi) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.GET_WATCH_LIST]: build.mutation<WatchListReply, { policy?: ExtraParams }>({
        // `queryFn` takes the place of `query` because the result needs two requests, the second
        // built from the answer to the first.
        async queryFn({ policy }, { dispatch }, _, send) {
          try {
            // `policy` is spread last, so `{ pageSize: 30 }` replaces the default 15 while the
            // other defaults stay.
            const page = await send({
              url: baseUrl + favoritesEndpoints.GET_WATCH_LIST.url,
              method: favoritesEndpoints.GET_WATCH_LIST.method,
              params: { pageNumber: 1, pageSize: 15, appLanguage: 'en', ...policy },
            });
            // `send` reports a failed request in `error` and leaves `data` unset, so this has to
            // come before the reply is read. It also keeps the lookup from starting.
            if (page.error) return { error: page.error };
            const reply = page.data as ContentServiceEnvelope<Favorite[]>;
            // A reply without a list makes `requireList` throw, and the `catch` below turns that
            // into a failure.
            const ids = recordsOf(requireList(reply.data)).map(({ itemId }) => itemId);
            // A failed lookup yields `undefined`, so the favourites still arrive, just without
            // their records. The `await` has to stay inside the `try` for a rejection to be
            // caught.
            return { data: { ...reply, adaptedResources: await lookUpResources(dataStoreApi, dispatch, ids) } };
          } catch (error) {
            return asFailure(error);
          }
        },
      }),
      [AuthGroups.PUT_FAVORITE]: build.mutation<ContentServiceEnvelope, PutFavoriteArguments>({
        query: ({ id, cty, err_on_maxlimit }) => {
          // A falsy value, such as `false`, 0 or an empty string, leaves the parameter out; `true`
          // gives `?err_on_maxlimit=true`. It is added to the address because the body carries
          // only the item.
          const limit = err_on_maxlimit ? `?err_on_maxlimit=${encodeURIComponent(err_on_maxlimit)}` : '';
          return {
            url: baseUrl + favoritesEndpoints.PUT_FAVORITE.url + limit,
            method: favoritesEndpoints.PUT_FAVORITE.method,
            body: { itemId: id, cty },
          };
        },
      }),
      [AuthGroups.DELETE_FAVORITE]: build.mutation<ContentServiceEnvelope, { id: string }>({
        query: ({ id }) => ({
          url: `${baseUrl}${favoritesEndpoints.DELETE_FAVORITE.url}/${encodeURIComponent(id)}`,
          method: favoritesEndpoints.DELETE_FAVORITE.method,
        }),
      }),
      [AuthGroups.IS_FAVORITE]: build.mutation<ContentServiceEnvelope<Partial<Favorite> | undefined>, { id: string }>({
        // The reply isn't adapted, and its type allows `data` or `itemId` to be missing, so
        // callers have to check for both.
        query: ({ id }) => ({
          url: `${baseUrl}${favoritesEndpoints.IS_FAVORITE.url}/${encodeURIComponent(id)}`,
          method: favoritesEndpoints.IS_FAVORITE.method,
        }),
      }),
    }),
  });
