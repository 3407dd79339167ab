import { useCallback } from 'react';
import type { ExtraParams, PageArguments } from '../endpoints/resource-list-reply';
import type { ListReply } from './paged-list';
import { type PaginatedApiResult, usePaginatedApi } from './use-paginated-api';

/** How a paged list behaves. These stay out of its requests, except that `extraParams` join each query. */
export interface PagedListControls {
  /** Whether the list loads its first page by itself; it does unless told otherwise. */
  shouldMakeApiCall?: boolean;
  extraParams?: ExtraParams;
  forceReload?: boolean;
  /** A label by which the caller names itself. */
  context?: string;
}

type ItemsOf<Reply> = Reply extends { data: infer Items } ? Items : never;

export interface PagedItems<Reply extends ListReply, Args extends PageArguments>
  extends Omit<PaginatedApiResult<Reply, Args>, 'data'> {
  /** The items of all pages, or null while there is no list. */
  data: ItemsOf<Reply> | null;
}

/** What the hook of an endpoint gives: its trigger, and whether that has a request in flight. */
type EndpointHook<Reply, Args> = readonly [
  trigger: (args: Args) => { unwrap: () => Promise<Reply> },
  state: { isLoading: boolean },
];

/** A paged list over one endpoint, with the whole reply beside its items. `initialData` is a reply to start from. */
export function usePagedReply<Reply extends ListReply, Args extends PageArguments>(
  [trigger, { isLoading }]: EndpointHook<Reply, Args>,
  options: Args & PagedListControls & { initialData?: Reply },
): PagedItems<Reply, Args> & { originalData?: Reply } {
  const { shouldMakeApiCall, extraParams, forceReload, initialData, context: _, ...args } = options;
  const fetch = useCallback((request: Args) => trigger(request).unwrap(), [trigger]);
  const list = usePaginatedApi(
    fetch,
    args as unknown as Args,
    shouldMakeApiCall,
    extraParams,
    forceReload,
    initialData,
  );
  return {
    ...list,
    data: Array.isArray(list.data?.data) ? (list.data.data as ItemsOf<Reply>) : null,
    originalData: list.data,
    loading: list.loading || isLoading,
  };
}

export function usePagedItems<Reply extends ListReply, Args extends PageArguments>(
  endpoint: EndpointHook<Reply, Args>,
  options: Args & PagedListControls,
): PagedItems<Reply, Args> {
  const { originalData: _, ...items } = usePagedReply(endpoint, options);
  return items;
}
