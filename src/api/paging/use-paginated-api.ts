import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { ExtraParams, PageArguments } from '../endpoints/resource-list-reply';
import { type ListReply, PagedList, type PagedListState } from './paged-list';
import { useSameContents } from './same-contents';

export interface PaginatedApiResult<Reply extends ListReply, Args extends PageArguments>
  extends PagedListState<Reply>,
    Pick<PagedList<Reply, Args>, 'doRequest' | 'loadMore' | 'reload' | 'clear'> {}

/** Extra parameters that come apart from the request's own go into the argument that endpoints read them from. */
function withExtraParams<Args extends PageArguments>(params: Args, extraParams: ExtraParams | undefined): Args {
  if (!extraParams) return params;
  return { ...params, extraParams: { ...extraParams, ...(params as { extraParams?: ExtraParams }).extraParams } };
}

/**
 * A list that is requested page by page. While `shouldMakeApiCall` holds it asks for its first page by itself, and
 * again when the parameters have other contents; a new record with the same contents changes nothing. `initialData`
 * counts as the first page, which is then asked for only with `forceReload`.
 */
export function usePaginatedApi<Reply extends ListReply, Args extends PageArguments>(
  fetch: (args: Args) => Promise<Reply>,
  params: Args,
  shouldMakeApiCall = true,
  extraParams?: ExtraParams,
  forceReload = false,
  initialData?: Reply,
): PaginatedApiResult<Reply, Args> {
  const request = withExtraParams(params, extraParams);
  const [list] = useState(() => new PagedList(fetch, request, initialData));
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);

  const contents = useSameContents(request);
  const listContents = useRef(contents);
  const seededContents = useRef(initialData && !forceReload ? contents : undefined);

  // before the screen is painted, so that it never shows an empty list that is about to load
  useLayoutEffect(() => list.configure(fetch, request));
  useLayoutEffect(() => {
    if (!shouldMakeApiCall) return;
    const isSeeded = seededContents.current === contents;
    seededContents.current = undefined;
    if (isSeeded) return;
    // the items of other parameters don't belong to this list
    if (listContents.current !== contents) list.clear();
    listContents.current = contents;
    list.doRequest();
  }, [list, shouldMakeApiCall, contents]);

  const { doRequest, loadMore, reload, clear } = list;
  return { ...state, doRequest, loadMore, reload, clear };
}
