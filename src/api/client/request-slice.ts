import { buildCreateApi, coreModule } from '@reduxjs/toolkit/query';
import { createApi, reactHooksModule } from '@reduxjs/toolkit/query/react';

/**
 * A request started through the store hands its result to whoever awaits it, and nobody clears it afterwards. Left
 * tracked, every reply would stay in the store for good. The hooks of screens clear theirs and are still tracked.
 */
const untrackedStarts = {
  name: 'untrackedStarts',
  init: (api: { endpoints: Record<string, { initiate: (arg: unknown, options?: object) => unknown }> }) => ({
    injectEndpoint(name: string) {
      const endpoint = api.endpoints[name];
      const start = endpoint.initiate;
      endpoint.initiate = (arg, options = { track: false }) => start(arg, options);
    },
  }),
};

/** Creates a request slice; endpoint groups are registered on it later. */
export const createRequestSlice = buildCreateApi(
  coreModule(),
  reactHooksModule(),
  untrackedStarts as never,
) as typeof createApi;
