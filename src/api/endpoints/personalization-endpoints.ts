/*
 * Adds one request for a viewer's personal rails to the shared `vantelAPI`. The requested `tags`
 * serve twice: joined by commas in the query, and again in `transformResponse` to build the result
 * when the reply has no data.
 */
import { AuthGroups } from '../client/auth-groups';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';
import { requireList } from '../model/lists';
import {
  emptyPersonalizationAdapter,
  type PersonalizationMap,
  personalizationAdapter,
  type RawPersonalRail,
} from '../model/personal-rails';
import type { ExtraParams } from './resource-list-reply';

const personalizationEndpoints = {
  GET_PERSONALISATION: { url: '/catalog/user/content', method: 'get' },
} as const satisfies EndpointTable;

export interface PersonalizationArguments {
  tags: string[];
  userId?: string;
  profileId?: string;
  becauseYouWatchedLimit?: number;
  extraParams?: ExtraParams;
}

/** A viewer's own rails: what is being watched, favourites, and titles related to them. */
export const setUpPersonalizationApi = (baseUrl = '') =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.GET_PERSONALISATION]: build.mutation<PersonalizationMap, PersonalizationArguments>({
        // `extraParams` comes last and so overrides a named field with the same key. The tags
        // `favorite` and `recommended` go out as `favorite,recommended`.
        query: ({ tags, userId, profileId, becauseYouWatchedLimit, extraParams }) => ({
          url: baseUrl + personalizationEndpoints.GET_PERSONALISATION.url,
          method: personalizationEndpoints.GET_PERSONALISATION.method,
          params: { tags: tags.join(','), userId, profileId, becauseYouWatchedLimit, ...extraParams },
        }),
        // Without data, each requested tag gets an empty rail: `['favorite']` gives `{ favorite: {
        // resources: [] } }`. An empty array is truthy and still goes through
        // `personalizationAdapter`, while data that isn't a list is refused by `requireList`.
        transformResponse: ({ data }: ContentServiceEnvelope<RawPersonalRail[] | undefined>, _, { tags }) =>
          data ? personalizationAdapter(requireList(data)) : emptyPersonalizationAdapter(tags),
      }),
    }),
  });
