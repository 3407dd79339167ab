/*
 * Adds the content requests to the shared `vantelAPI`, from single items to series parts, lookups,
 * live lists and system messages. Nearly all of them go through the local `request`, which joins
 * the base address, an entry of the table and an optional path. Replies then take one of two ways:
 * paged lists keep their envelope through `adaptResourceListReply`, while the others are reduced
 * to the adapted records alone. The injected API is also what `lookUpResources` uses to fetch
 * records for other endpoint groups.
 */
import type { RawResource } from '../../types';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptNoSearchResources, adaptResource } from '../model/container';
import { recordsOf } from '../model/lists';
import type { ResourceClass } from '../model/resource-class';
import { adaptSeriesMetadataArray, type RawSeason, type SeriesMetadata } from '../model/season';
import { adaptSystemMessage, type RawSystemMessage, type SystemMessageRecord } from '../model/system-message';
import {
  adaptResourceListReply,
  type ExtraParams,
  type PageArguments,
  type ResourceListReply,
} from './resource-list-reply';

/**
 * Some entries share an address and differ only by the path or parameters added to it. Where an
 * address ends in a slash, the path added must not begin with one; `/content` has none, so
 * `seriesPath` brings its own.
 */
const dataStoreEndpoints = {
  GET_RESOURCE: { url: '/content/urn/resource/catalog/', method: 'get' },
  GET_RESOURCE_TYPE_GROUP: { url: '/content/urn/resource/catalog/', method: 'get' },
  SEASONS: { url: '/content', method: 'get' },
  EPISODES: { url: '/content', method: 'get' },
  CONTENT_IDS_LOOKUP: { url: '/content', method: 'get' },
  CONTENT_UPNEXT_LOOKUP: { url: '/content/upnext', method: 'get' },
  GET_CONTENT_LIVEEVENT: { url: '/content/liveevent', method: 'get' },
  GET_MULTICAM_DATA: { url: '/content/multicam', method: 'get' },
  GET_EPISODE_COUNT: { url: '/count/urn/resource/catalog/tvepisode', method: 'get' },
  GET_RESOURCE_BY_QUERY: { url: '/content/lookup', method: 'get' },
  UP_NEXT_EPG_RESOURCES: { url: '/content/airing/upnext', method: 'get' },
  ONGOING_LIVE_RESOURCES: { url: '/content/airing/live', method: 'get' },
  GET_BUNDLE_RESOURCES: { url: '/content/bundle/', method: 'get' },
  GET_BUNDLES: { url: '/content/bundle/asset/', method: 'get' },
  /** The container gives the whole address. */
  GET_SEE_ALL_RESOURCES: { url: '', method: 'get' },
  BONUS_CONTENTS: { url: '/content/series/', method: 'get' },
  FETCH_LIVE_EVENTS_FEATURED: { url: '/content/liveevent/featured', method: 'get' },
  FETCH_LIVE_EVENTS_REPLAY: { url: '/content/liveevent/replay', method: 'get' },
  GET_SYSTEM_MESSAGES: { url: '/content/notification/active', method: 'get' },
} as const satisfies EndpointTable;

/** Which list of a series is meant: "series" or "webseries", with its "seasons", "episodes" … */
interface SeriesPath {
  seriesId: string;
  contentType: string;
  subContentType: string;
}

export interface SeasonsArguments extends SeriesPath {
  sortOrder?: string;
}

/**
 * The parts from `SeriesPath` end up in the path, and the remaining fields in the query.
 */
export interface EpisodesArguments extends SeriesPath, PageArguments {
  seasonId?: string;
  sortBy?: string;
  sortOrder?: string;
}

export interface UpNextArguments extends PageArguments {
  id: string;
  cty?: string;
  snum?: string;
  epnum?: string;
  /** Joined by commas. */
  genres?: string;
  providerName?: string;
}

/** Who is asking; without them the values of the viewer's policy apply. */
export interface LiveArguments {
  reg?: string;
  dt?: string;
  pf?: string;
  client?: string;
}

export interface SystemMessagesArguments {
  reg?: string;
  deviceType?: string;
  client?: string;
  stage?: string;
  deviceModel?: string;
}

/**
 * Spread into the query of the single resource, seasons, episodes and bonus requests, where it
 * arrives as `ipr=true` and `itvod=true`.
 */
const PURCHASABLE = { ipr: true, itvod: true };

/**
 * The order of the array is the order in the address: `series`, `s` and `seasons` give
 * `/series/s/seasons`. Each part is encoded before the join, so a slash inside an identifier can't
 * add a segment.
 */
const seriesPath = ({ contentType, seriesId, subContentType }: SeriesPath) =>
  `/${[contentType, seriesId, subContentType].map(encodeURIComponent).join('/')}`;

/** Metadata of content: single items, the parts of a series, lists and live programmes. */
export const setUpDataStoreApi = (baseUrl = '') => {
  // `path` is appended as it stands, so the caller has to encode it and match its leading slash to
  // the address in the table.
  const request = (key: keyof typeof dataStoreEndpoints, params: Record<string, unknown>, path = '') => ({
    url: baseUrl + dataStoreEndpoints[key].url + path,
    method: dataStoreEndpoints[key].method,
    params,
  });
  // Copies just these four fields, so other properties on the caller's object don't reach the
  // query.
  const liveParams = ({ reg, dt, pf, client }: LiveArguments) => ({ reg, dt, pf, client });

  return vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getResource: build.mutation<ResourceClass, { id: string; resourceType: string }>({
        // The type goes before the identifier, each encoded on its own: `movie` and `a/b` give
        // `movie/a%2Fb`, which follows the slash that ends the address.
        query: ({ id, resourceType }) =>
          request('GET_RESOURCE', PURCHASABLE, [resourceType, id].map(encodeURIComponent).join('/')),
        transformResponse: (reply: ContentServiceEnvelope<RawResource>) => adaptResource(reply.data),
      }),
      getSeasons: build.mutation<SeriesMetadata[], SeasonsArguments>({
        // The page is fixed at the first 100 seasons; the arguments have no field to ask for
        // another.
        query: (args) =>
          request(
            'SEASONS',
            { ...PURCHASABLE, pageNumber: 1, pageSize: 100, sortOrder: args.sortOrder },
            seriesPath(args),
          ),
        transformResponse: (reply: ContentServiceEnvelope<RawSeason[]>) => adaptSeriesMetadataArray(reply.data),
      }),
      getEpisodes: build.mutation<ResourceListReply, EpisodesArguments>({
        // `...series` collects what the named fields leave over, which is what `seriesPath` needs.
        // A field added to `EpisodesArguments` must be named here and put in the parameters, or it
        // ends up in `series` and is never sent.
        query: ({ seasonId, pageNumber = 1, pageSize = 100, sortBy, sortOrder, ...series }) =>
          request(
            'EPISODES',
            { seasonId, ...PURCHASABLE, pageNumber, pageSize, sortBy, sortOrder },
            seriesPath(series),
          ),
        transformResponse: adaptResourceListReply,
      }),
      getBonusContents: build.mutation<ResourceListReply, PageArguments & { seriesId: string }>({
        // No leading slash here, because the address already ends in one: `s` gives
        // `/content/series/s/bonus`.
        query: ({ seriesId, pageNumber = 1, pageSize = 100 }) =>
          request('BONUS_CONTENTS', { ...PURCHASABLE, pageNumber, pageSize }, `${encodeURIComponent(seriesId)}/bonus`),
        transformResponse: adaptResourceListReply,
      }),
      /** Without a page size the whole lookup fits one page. */
      getContentIdsLookup: build.mutation<
        ResourceListReply,
        PageArguments & { assetIds: string[]; extraParams?: ExtraParams }
      >({
        // `assetIds` must stay ahead of `pageSize` in the pattern, since the default reads its
        // length: two identifiers give a page size of 2. `extraParams` is spread last and wins, so
        // an empty list with `{ pageSize: 5 }` asks for 5 and not 0.
        query: ({ assetIds, pageNumber = 1, pageSize = assetIds.length, extraParams }) =>
          request('CONTENT_IDS_LOOKUP', {
            mode: 'detail',
            st: 'published',
            dst: 'published',
            pageSize,
            pageNumber,
            ids: assetIds.join(','),
            ...extraParams,
          }),
        transformResponse: adaptResourceListReply,
      }),
      getUpNext: build.mutation<ResourceClass[], UpNextArguments>({
        // `genres` is sent as `g` and `providerName` as `pn`. An empty string isn't dropped:
        // `providerName: ''` still sends an empty `pn`.
        query: ({ id, cty, snum, epnum, genres, providerName, pageNumber = 1, pageSize = 10 }) =>
          request('CONTENT_UPNEXT_LOOKUP', {
            g: genres,
            cty,
            id,
            pn: providerName,
            pageNumber,
            pageSize,
            snum,
            epnum,
          }),
        // The caller gets the bare list; the header and paging fields of the envelope are dropped
        // here.
        transformResponse: (reply: ContentServiceEnvelope<RawResource[]>) => adaptNoSearchResources(reply.data),
      }),
      getSeeAllResources: build.mutation<ResourceListReply, PageArguments & { url: string; extraParams?: ExtraParams }>(
        {
          // `baseUrl` is left out because `url` is already complete. Parameters in it are kept
          // beside the paging ones: `/list?rail=7` goes out with `rail` 7, page 1 and page size
          // 24.
          query: ({ url, pageNumber = 1, pageSize = 24, extraParams }) => ({
            url,
            method: dataStoreEndpoints.GET_SEE_ALL_RESOURCES.method,
            params: { pageSize, pageNumber, ...extraParams },
          }),
          transformResponse: adaptResourceListReply,
        },
      ),
      getResourcesByQuery: build.mutation<ResourceListReply, PageArguments & { extraParams?: ExtraParams }>({
        // The filter itself comes in `extraParams`. As it is spread last, a `pageSize` of 5 in it
        // replaces the default 24.
        query: ({ pageNumber = 1, pageSize = 24, extraParams }) =>
          request('GET_RESOURCE_BY_QUERY', { pageSize, pageNumber, ...extraParams }),
        transformResponse: adaptResourceListReply,
      }),
      fetchLiveEventsFeatured: build.mutation<ResourceListReply, LiveArguments | void>({
        // The endpoint may be started without arguments, and `liveParams` would throw when
        // destructuring `undefined`, hence the empty object. The two live requests below do the
        // same.
        query: (args) => request('FETCH_LIVE_EVENTS_FEATURED', liveParams(args ?? {})),
        transformResponse: adaptResourceListReply,
      }),
      getLiveAiring: build.mutation<ResourceListReply, LiveArguments | void>({
        query: (args) => request('ONGOING_LIVE_RESOURCES', liveParams(args ?? {})),
        transformResponse: adaptResourceListReply,
      }),
      fetchLiveEventsReplay: build.mutation<ResourceListReply, LiveArguments | void>({
        query: (args) => request('FETCH_LIVE_EVENTS_REPLAY', liveParams(args ?? {})),
        transformResponse: adaptResourceListReply,
      }),
      getSystemMessages: build.mutation<SystemMessageRecord[], SystemMessagesArguments>({
        // Three fields change their name on the way out: `deviceType` to `ntf_dt`, `stage` to
        // `ntf_stg` and `deviceModel` to `ntf_dm`.
        query: ({ reg, deviceType, client, stage, deviceModel }) =>
          request('GET_SYSTEM_MESSAGES', { reg, ntf_dt: deviceType, client, ntf_stg: stage, ntf_dm: deviceModel }),
        // A reply without data gives an empty list, so having no messages isn't a failure.
        transformResponse: (reply: ContentServiceEnvelope<RawSystemMessage[]>) =>
          recordsOf(reply.data).map(adaptSystemMessage),
      }),
    }),
  });
};

/**
 * Lets other modules take the injected API as an argument with its endpoints fully typed.
 */
export type DataStoreApi = ReturnType<typeof setUpDataStoreApi>;
