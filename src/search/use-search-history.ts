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

  const addRecentSearch = useCallback(
    async (entered: string) => {
      const text = entered.trim();
      if (!text) return;
      const entries = held.current ?? [];
      const former = entries.find((entry) => isSameText(entry.text, text));
      change([{ text }, ...entries.filter((entry) => !isSameText(entry.text, text))]);
      if (former?.itemId) await deleteEntry(former.itemId).unwrap().catch(ignoreFailure);
      await createEntry({ text }).unwrap().catch(ignoreFailure);
    },
    [change, createEntry, deleteEntry],
  );
  const removeRecentSearch = useCallback(
    async ({ text, itemId }: RecentSearchEntry) => {
      change((held.current ?? []).filter((entry) => !isSameText(entry.text, text)));
      if (itemId) await deleteEntry(itemId).unwrap().catch(ignoreFailure);
    },
    [change, deleteEntry],
  );
  /** Fails when the service can't be reached. */
  const clearRecentSearches = useCallback(async () => {
    change([]);
    await deleteEntry().unwrap();
  }, [change, deleteEntry]);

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
