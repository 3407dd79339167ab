import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useAskAgain } from '../../store';
import { useSameContents } from '../../utils';
import type { ExtraParams, PageArguments } from '../endpoints/resource-list-reply';
import { hasSameItems, type ListReply, PagedList, type PagedListState } from './paged-list';

export interface PaginatedApiResult<Reply extends ListReply, Args extends PageArguments>
  extends PagedListState<Reply>,
    Pick<PagedList<Reply, Args>, 'doRequest' | 'loadMore' | 'reload' | 'clear'> {}

/** Extra parameters that come apart from the request's own go into the argument that endpoints read them from. */
function withExtraParams<Args extends PageArguments>(params: Args, extraParams: ExtraParams | undefined): Args {
  if (!extraParams) return params;
  return { ...params, extraParams: { ...extraParams, ...(params as { extraParams?: ExtraParams }).extraParams } };
}

/** The last reply that the caller gave; one with the same items changes nothing. */
function useGivenReply<Reply extends ListReply>(reply: Reply | undefined): Reply | undefined {
  const [kept, keep] = useState(reply);
  if (!reply || hasSameItems(kept, reply)) return kept;
  keep(reply);
  return reply;
}

/**
 * A list that is requested page by page. While `shouldMakeApiCall` holds it asks for its first page by itself, and
 * again when the parameters have other contents; a new record with the same contents changes nothing. The former items
 * stay until the reply is in: a caller that would rather begin empty gives the component a `key`. `initialData` counts
 * as the first page, which is then asked for only with `forceReload`. What failed is asked for again.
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
  const givenReply = useGivenReply(initialData);
  /** The reply that the list has begun with, and the parameters that need no request for its sake. */
  const given = useRef({ reply: givenReply, answers: givenReply && !forceReload ? contents : undefined });

  // before the screen is painted, so that it never shows an empty list that is about to load
  const isForced = useRef(forceReload);
  useLayoutEffect(() => {
    list.configure(fetch, request);
    isForced.current = forceReload;
  });
  useLayoutEffect(() => {
    if (givenReply && given.current.reply !== givenReply) {
      list.replace(givenReply);
      given.current = { reply: givenReply, answers: isForced.current ? undefined : contents };
    }
    if (!shouldMakeApiCall) return;
    const isAnswered = given.current.answers === contents;
    given.current.answers = undefined;
    if (!isAnswered) list.doRequest();
  }, [list, shouldMakeApiCall, contents, givenReply]);

  const { doRequest, loadMore, reload, clear, askAgain } = list;
  useAskAgain({ error: list.getFailure(), isLoading: state.loading, askAgain });
  return { ...state, doRequest, loadMore, reload, clear };
}
