import { commonApi } from './common-api';
import type { ContentServiceEnvelope, EndpointTable } from './types';

const geoLocationEndpoints = {
  GET_GEO_LOCATION: { url: '/device/location/lookup', method: 'get' },
} as const satisfies EndpointTable;

export const setUpGeoLocationApi = (baseUrl: string) =>
  commonApi.injectEndpoints({
    overrideExisting: true,
    endpoints: (build) => ({
      getGeoLocation: build.mutation<unknown, void>({
        query: () => ({
          url: `${baseUrl}${geoLocationEndpoints.GET_GEO_LOCATION.url}`,
          method: geoLocationEndpoints.GET_GEO_LOCATION.method,
        }),
        transformResponse: (reply: ContentServiceEnvelope) => reply?.data,
      }),
    }),
  });
