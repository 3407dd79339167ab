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
  /** Takes what came with the tab, and reads what is held beyond it once more. The old stays until the new is whole. */
  renew: () => Promise<void>;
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

  const fetchPage = useCallback(async (page: number, containersHeld: number) => {
    const { sfid, tid, pageSize, getCardStyle, trigger } = latest.current;
    const { data } = await trigger({ cPageNumber: page, cPageSize: pageSize, getCardStyle, sfid, tid });
    return data && readPage(data, tid, page, containersHeld);
  }, []);

  const request = useCallback(
    async (page: number, containersHeld: number) => {
      const requestedFor = list.current;
      dispatch({ type: ActionType.pending });
      const read = await fetchPage(page, containersHeld).catch(() => undefined);
      if (requestedFor !== list.current) return;
      if (read) dispatch({ type: ActionType.loaded, data: { ...read, pageNumber: page + 1 } });
      else dispatch({ type: ActionType.error });
    },
    [fetchPage],
  );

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
  const renew = useCallback(async () => {
    const renewedFor = list.current;
    const start = latest.current.startOfTab();
    const containers = [...start.containers];
    let { hasMore } = latest.current.state;
    for (let page = start.pageNumber; page < latest.current.state.pageNumber; page++) {
      const read = await fetchPage(page, containers.length).catch(() => undefined);
      if (!read || renewedFor !== list.current) return;
      containers.push(...read.containers);
      hasMore = read.hasMore;
    }
    if (containers.length > 0) dispatch({ type: ActionType.renewed, data: { containers, hasMore } });
  }, [fetchPage]);
  const clear = useCallback(() => {
    list.current++;
    dispatch({ type: ActionType.reset });
  }, []);

  useAskAgain({ error: state.error, isLoading: state.loading, askAgain: loadMore });
  return { ...state, loadMore, reload, renew, clear };
}
