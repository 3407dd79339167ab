import { useCallback, useEffect, useLayoutEffect, useReducer, useRef } from 'react';
import { useAskAgain } from '../../store';
import type { ContainerRecord, GetCardStyle } from '../../types';
import { APISDKInstance } from '../client/api-sdk';
import type { PageArguments } from '../endpoints/resource-list-reply';
import type { CatalogResponse } from '../model/catalog';
import { ActionType, initialState, type PaginatedStorefrontState, reducer } from './storefront-state';

export interface PaginatedStorefrontResult extends PaginatedStorefrontState {
  loadMore: () => Promise<void>;
  reload: () => Promise<void>;
  clear: () => void;
}

/** The part of a tab that a reply brought, and whether the service holds more after it. */
function readPage({ catalog }: CatalogResponse, tabId: string, page: number, containersHeld: number) {
  const tab = catalog.tabs.find(({ id }) => id === tabId);
  const { pageSize = 0, totalItems = 0 } = catalog.pagination ?? {};
  const heldBefore = page > 1 ? containersHeld : 0;
  const containers = tab?.containers ?? [];
  // a page without anything is the end, whatever the service has promised
  return { containers, hasMore: containers.length > 0 && heldBefore + pageSize < totalItems };
}

/**
 * Pages the rails of a storefront tab. `paging.pageNumber` is the first page that it asks for, by itself when `fetch`
 * holds. A page that failed stays the next one, and is asked for again.
 */
export function usePaginatedStorefrontApi(
  sfid: string,
  tid: string,
  paging: PageArguments,
  fetch = true,
  getCardStyle: GetCardStyle,
  initialContainers?: ContainerRecord[],
): PaginatedStorefrontResult {
  const [trigger] = APISDKInstance.catalogApi.useGetCatalogFacadeMutation();
  const startOfTab = (): PaginatedStorefrontState => ({
    ...initialState,
    storefrontId: sfid,
    tabId: tid,
    containers: initialContainers ?? [],
    pageNumber: paging.pageNumber || 1,
  });
  const [state, dispatch] = useReducer(reducer, undefined, startOfTab);

  const now = { state, startOfTab, sfid, tid, pageSize: paging.pageSize, getCardStyle, trigger };
  const latest = useRef(now);
  useLayoutEffect(() => {
    latest.current = now;
  });
  /** Counts the lists that this function has begun: a reply for an earlier one is dropped. */
  const list = useRef(0);

  const request = useCallback(async (page: number, containersHeld: number) => {
    const { sfid, tid, pageSize, getCardStyle, trigger } = latest.current;
    const requestedFor = list.current;
    dispatch({ type: ActionType.pending });
    try {
      const { data } = await trigger({ cPageNumber: page, cPageSize: pageSize, getCardStyle, sfid, tid });
      if (requestedFor !== list.current) return;
      if (data) {
        const { containers, hasMore } = readPage(data, tid, page, containersHeld);
        dispatch({ type: ActionType.loaded, data: { containers, hasMore, pageNumber: page + 1 } });
      } else {
        dispatch({ type: ActionType.error });
      }
    } catch {
      if (requestedFor === list.current) dispatch({ type: ActionType.error });
    }
  }, []);

  // another tab, or the permission to fetch, starts a request; everything else is only read when it's made
  const shownTab = useRef(tid);
  useLayoutEffect(() => {
    const start = latest.current.startOfTab();
    let held = latest.current.state.containers;
    if (shownTab.current !== tid) {
      shownTab.current = tid;
      list.current++;
      held = start.containers;
      dispatch({ type: ActionType.tabChange, data: start });
    }
    if (fetch) request(start.pageNumber, held.length);
  }, [tid, fetch, request]);

  useEffect(
    () => () => {
      list.current++;
    },
    [],
  );

  const loadMore = useCallback(() => {
    const { pageNumber, containers } = latest.current.state;
    return request(pageNumber, containers.length);
  }, [request]);
  const reload = useCallback(() => request(1, 0), [request]);
  const clear = useCallback(() => {
    list.current++;
    dispatch({ type: ActionType.reset });
  }, []);

  useAskAgain({ error: state.error, isLoading: state.loading, askAgain: loadMore });
  return { ...state, loadMore, reload, clear };
}
