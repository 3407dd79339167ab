import { AuthGroups } from '../client/auth-groups';
import type { ContentServiceEnvelope, EndpointTable } from '../client/types';
import { vantelAPI } from '../client/vantel-api';

const userCohortEndpoints = {
  USER_COHORT: { url: '/user/cohort', method: 'post' },
} as const satisfies EndpointTable;

/** Tells the service which titles a viewer likes and learns the viewer's cohort. */
export const setUpUserCohortEndpoint = (baseUrl: string, client: string) =>
  vantelAPI.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      [AuthGroups.GET_USER_COHORT]: build.mutation<ContentServiceEnvelope<{ cohort?: string }>, { ids: string[] }>({
        query: ({ ids }) => ({
          url: baseUrl + userCohortEndpoints.USER_COHORT.url,
          method: userCohortEndpoints.USER_COHORT.method,
          params: { client },
          body: { ids },
        }),
        transformResponse: (reply: ContentServiceEnvelope<{ cohort?: string }>) => ({ ...reply }),
      }),
    }),
  });
