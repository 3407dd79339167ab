import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { APISDKInstance, type SearchHistoryEntry, usePaginatedApi } from '../api';

/** `itemId` is the service's name for an entry. One that was added here gets it when the list is loaded again. */
export type RecentSearchEntry = Partial<SearchHistoryEntry>;

interface HistoryOptions {
  getRecentSearchesPageNumber?: number;
  getRecentSearchesPageSize?: number;
}

const ignoreFailure = () => undefined;
const isSameText = (one: string | undefined, other: string | undefined) =>
  one !== undefined && one.toLowerCase() === other?.toLowerCase();

/** What the viewer has searched for, newest first. Every change shows at once and is then told to the service. */
export function useSearchHistory({
  getRecentSearchesPageNumber = 1,
  getRecentSearchesPageSize = 10,
}: HistoryOptions = {}) {
  const { searchHistoryApi } = APISDKInstance;
  const [getHistories] = searchHistoryApi.useGetSearchHistoriesMutation();
  const [createEntry] = searchHistoryApi.useCreateSearchHistoryMutation();
  const [deleteEntry] = searchHistoryApi.useDeleteSearchHistoryMutation();

  const fetch = useCallback(
    (page: { pageNumber?: number; pageSize?: number }) => getHistories(page).unwrap(),
    [getHistories],
  );
  const list = usePaginatedApi(fetch, {
    pageNumber: getRecentSearchesPageNumber,
    pageSize: getRecentSearchesPageSize,
  });

  const [own, setOwn] = useState<{ reply: unknown; entries?: RecentSearchEntry[] }>({ reply: undefined });
  let recentSearches = own.entries;
  // a new list of the service takes the place of what was changed here
  if (list.data !== own.reply && Array.isArray(list.data?.data)) {
    recentSearches = list.data.data;
    setOwn({ reply: list.data, entries: recentSearches });
  }
  const held = useRef(recentSearches);
  useLayoutEffect(() => {
    held.current = recentSearches;
  });
  const change = useCallback((entries: RecentSearchEntry[]) => {
    held.current = entries;
    setOwn(({ reply }) => ({ reply, entries }));
  }, []);

  /** The service hears of one change after the other: an entry that's still on its way to it can't be removed. */
  const lastTold = useRef<Promise<unknown>>(Promise.resolve());
  const tell = useCallback((news: () => Promise<unknown>) => {
    const told = lastTold.current.then(news);
    lastTold.current = told.catch(ignoreFailure);
    return told;
  }, []);
  const forget = useCallback(
    async ({ text, itemId }: RecentSearchEntry) => {
      if (itemId) return deleteEntry(itemId).unwrap();
      const { data } = await getHistories({}).unwrap();
      const entries = data.filter((entry) => isSameText(entry.text, text));
      return Promise.all(entries.map((entry) => deleteEntry(entry.itemId).unwrap()));
    },
    [deleteEntry, getHistories],
  );

  const addRecentSearch = useCallback(
    async (entered: string) => {
      const text = entered.trim();
      if (!text) return;
      const entries = held.current ?? [];
      const former = entries.find((entry) => isSameText(entry.text, text));
      change([{ text }, ...entries.filter((entry) => !isSameText(entry.text, text))]);
      if (former) tell(() => forget(former)).catch(ignoreFailure);
      await tell(() => createEntry({ text }).unwrap()).catch(ignoreFailure);
    },
    [change, createEntry, forget, tell],
  );
  const removeRecentSearch = useCallback(
    async (removed: RecentSearchEntry) => {
      change((held.current ?? []).filter((entry) => !isSameText(entry.text, removed.text)));
      await tell(() => forget(removed)).catch(ignoreFailure);
    },
    [change, forget, tell],
  );
  /** Fails when the service can't be reached. */
  const clearRecentSearches = useCallback(async () => {
    change([]);
    await tell(() => deleteEntry().unwrap());
  }, [change, deleteEntry, tell]);

  return {
    recentSearches,
    recentSearchesLoading: list.loading,
    pageNumber: list.pageNumber,
    hasMore: list.hasMore,
    loadMore: list.loadMore,
    addRecentSearch,
    removeRecentSearch,
    clearRecentSearches,
  };
}
