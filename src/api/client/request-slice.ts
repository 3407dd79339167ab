import { type BaseQueryFn, buildCreateApi, coreModule } from '@reduxjs/toolkit/query';
import { createApi, reactHooksModule } from '@reduxjs/toolkit/query/react';
import { asFailure } from './failures';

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

interface Endpoint {
  query?: (arg: unknown) => unknown;
  transformResponse?: (reply: unknown, meta: unknown, arg: unknown) => unknown;
  transformErrorResponse?: (error: unknown, meta: unknown, arg: unknown) => unknown;
  queryFn?: (...args: [arg: unknown, api: unknown, options: unknown, send: BaseQueryFn]) => unknown;
}

/** A reply that can't be read is a failed request like any other, not an error that nobody expects. */
const readableReplies = {
  name: 'readableReplies',
  init: () => ({
    injectEndpoint(_: string, endpoint: Endpoint) {
      const { query, transformResponse: read, transformErrorResponse: readFailure } = endpoint;
      if (!query || !read) return;
      endpoint.query = undefined;
      endpoint.transformResponse = undefined;
      endpoint.queryFn = async (arg, _api, _options, send) => {
        const result = await (send as (request: unknown) => ReturnType<BaseQueryFn>)(query(arg));
        if (result.error) return readFailure ? { error: readFailure(result.error, result.meta, arg) } : result;
        try {
          return { ...result, data: await read(result.data, result.meta, arg) };
        } catch (error) {
          return asFailure(error);
        }
      };
    },
  }),
};

/** Creates a request slice; endpoint groups are registered on it later. */
export const createRequestSlice = buildCreateApi(
  coreModule(),
  reactHooksModule(),
  untrackedStarts as never,
  readableReplies as never,
) as typeof createApi;
