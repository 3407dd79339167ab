/*
 * Adds a single request for the programme guide to the shared `vantelAPI`. The caller's parameters
 * go out as the query without defaults or renaming, and the reply is reduced from its envelope to
 * a list of adapted channels.
 */
import type { EpgChannel } from '../../types';
import { AuthGroups } from '../client/auth-groups';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { adaptEpgChannel, type RawEpgChannel } from '../model/epg-channel';
import { recordsOf } from '../model/lists';

const epgEndpoints = {
  GET_EPG: { url: '/content/epg', method: 'get' },
} as const satisfies EndpointTable;

/** The channels of the guide with their airings between two times. */
export const setUpEpgApi = (baseUrl: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    // The key's value is the endpoint's public name, so callers start it as `getEpg`.
    endpoints: (build) => ({
      [AuthGroups.GET_EPG]: build.mutation<EpgChannel[], Record<string, string>>({
        query: (params) => ({ url: baseUrl + epgEndpoints.GET_EPG.url, method: epgEndpoints.GET_EPG.method, params }),
        // A reply without data gives an empty list, not a failure.
        transformResponse: ({ data }: ContentServiceEnvelope<RawEpgChannel[]>) => recordsOf(data).map(adaptEpgChannel),
      }),
    }),
  });
