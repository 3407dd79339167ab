import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import {
  APISDKInstance,
  type Bookmark,
  fetchSeriesBookmarks,
  isMissing,
  type ResourceRecord,
  type SeriesMetadata,
  useGetAllEpisodes,
  useLoad,
} from '../../api';
import { store } from '../../store';
import type { EpisodeSortBy, SortOrder } from '../../types';
import { getSeriesResourceId, isEpisode, isSeries } from '../../utils';
import { setSeasonList, useDetailsStore } from '../details-store';
import { getEpisodeSubContentType, getSeriesSubContentType, getSeriesType } from './series-words';

export const UseSeasonsAndEpisodesError = Object.freeze({
  ResourceIdOrTypeMissing: 'ResourceIdOrTypeMissing',
  SeriesIdNotFound: 'SeriesIdNotFound',
  SeriesMetadataFetchFailed: 'SeriesMetadataFetchFailed',
  FetchEpisodesListNotFound: 'FetchEpisodesListNotFound',
} as const);
export type UseSeasonsAndEpisodesError = (typeof UseSeasonsAndEpisodesError)[keyof typeof UseSeasonsAndEpisodesError];

export interface SeasonsAndEpisodesOptions {
  /** A series or an episode of one. */
  resource?: ResourceRecord;
  pageSize?: number;
  pageNumber?: number;
  sortBy?: EpisodeSortBy;
  sortOrder?: SortOrder;
  seasonsOrder?: SortOrder;
  /** Loads the seasons, and the episodes of the season where the viewer is. */
  shouldMakeInitialApiCall?: boolean;
  bookmarkIncludeWatchHistory?: boolean;
  /** Loads a long season to its end, for lists that never ask for more. */
  loadsWholeSeason?: boolean;
}

interface SeasonsRequest {
  seriesId: string;
  contentType: string;
  subContentType: string;
  sortOrder?: SortOrder;
}

function fetchSeasons(request: SeasonsRequest): Promise<SeriesMetadata[]> {
  const { getSeasons } = APISDKInstance.dataStoreApi.endpoints;
  return store.dispatch(getSeasons.initiate(request)).unwrap();
}

async function fetchBookmarks({ id, withHistory }: { id: string; withHistory: boolean }) {
  const { value, error } = await fetchSeriesBookmarks(id, withHistory);
  if (error) throw error;
  return value;
}

function addProgress(episode: ResourceRecord, bookmarks: Bookmark[] = []): ResourceRecord {
  const bookmark = bookmarks.find(({ episodeId }) => episodeId === episode.id);
  const offset = bookmark?.offset ?? undefined;
  return { ...episode, progressOffset: offset ?? 0, isFullyWatched: !!bookmark && offset === undefined };
}

/** Everything that has been true since the page was opened. */
function useCollected<Name extends string>(now: Partial<Record<Name, boolean>>): Name[] {
  const [known, setKnown] = useState<Name[]>([]);
  const added = (Object.keys(now) as Name[]).filter((name) => now[name] && !known.includes(name));
  if (added.length > 0) setKnown([...known, ...added]);
  return known;
}

interface Selection {
  seriesId?: string;
  id: string;
  /** The list after whose arrival a season was chosen. */
  from?: SeriesMetadata[];
  /** Nobody knew yet where the viewer is, nor have they chosen one themselves. */
  isGuess?: boolean;
}

/** The season where the viewer is, else the one that they look at, else the first. */
function chooseSeason(seasons: SeriesMetadata[], resource?: ResourceRecord, selectedId?: string): SeriesMetadata {
  const wanted =
    resource?.seriesInfo?.seasonNumber ||
    resource?.programInfo?.seasonNumber ||
    useDetailsStore.getState().defaultSeasonNumber.get(getSeriesResourceId(resource) ?? '');
  return (
    seasons.find(({ seasonNumber }) => wanted && seasonNumber === wanted) ??
    seasons.find(({ id }) => id === selectedId) ??
    seasons[0]
  );
}

/** The seasons of a series, and the episodes of the season that is chosen, with what the viewer has seen of them. */
export function useSeasonsAndEpisodes({
  resource,
  pageSize = 100,
  pageNumber = 1,
  sortBy,
  sortOrder,
  seasonsOrder,
  shouldMakeInitialApiCall = false,
  bookmarkIncludeWatchHistory: withHistory = false,
  loadsWholeSeason = false,
}: SeasonsAndEpisodesOptions) {
  const seriesId = getSeriesResourceId(resource);
  const contentType = getSeriesType(resource?.contentType);
  const hasEpisodes = isSeries(resource) || isEpisode(resource);

  const seasons = useLoad(
    fetchSeasons,
    shouldMakeInitialApiCall && seriesId && contentType
      ? {
          seriesId,
          contentType,
          subContentType: getSeriesSubContentType(resource?.contentType) ?? '',
          sortOrder: seasonsOrder,
        }
      : undefined,
  );
  const seasonList = seasons.args?.seriesId === seriesId && seasons.data?.length ? seasons.data : undefined;

  const [isBookmarkWanted, setIsBookmarkWanted] = useState(false);
  const bookmarks = useLoad(
    fetchBookmarks,
    (shouldMakeInitialApiCall || isBookmarkWanted) && seriesId ? { id: seriesId, withHistory } : undefined,
  );

  const list = useGetAllEpisodes({
    pageNumber,
    pageSize,
    seriesId: seriesId ?? '',
    contentType: contentType ?? '',
    subContentType: getEpisodeSubContentType(contentType) ?? '',
    sortBy,
    sortOrder,
    shouldMakeApiCall: false,
    context: 'useSeasonsAndEpisodes',
  });

  const [selection, setSelection] = useState<Selection>();
  const selectedSeasonId = selection?.seriesId === seriesId ? selection?.id : undefined;
  const isPlaceKnown = useDetailsStore((state) => state.defaultSeasonNumber.has(seriesId ?? ''));
  if (seriesId && seasonList && (selection?.from !== seasonList || (selection.isGuess && isPlaceKnown))) {
    const { id } = chooseSeason(seasonList, resource, selectedSeasonId);
    setSelection({ seriesId, id, from: seasonList, isGuess: !isPlaceKnown });
  }
  const fetchEpisodes = useCallback(
    (id: string) => setSelection((current) => ({ from: current?.from, seriesId, id })),
    [seriesId],
  );

  const { doRequest, clear } = list;
  const [hasFailed, setHasFailed] = useState(false);
  useLayoutEffect(() => {
    if (!hasEpisodes || !selectedSeasonId) return;
    // Otherwise the episodes of another season would stand under this one's name.
    clear();
    doRequest({ seasonId: selectedSeasonId }).catch(() => setHasFailed(true));
  }, [hasEpisodes, selectedSeasonId, clear, doRequest]);
  useEffect(() => {
    if (seriesId && seasonList) setSeasonList(seriesId, seasonList);
  }, [seriesId, seasonList]);

  const errors = useCollected<UseSeasonsAndEpisodesError>({
    SeriesIdNotFound: shouldMakeInitialApiCall && !seriesId,
    SeriesMetadataFetchFailed: !!seasons.error || seasons.isMissing || seasons.data?.length === 0,
    FetchEpisodesListNotFound: hasFailed,
  });

  const episodes = useMemo(
    () => (selectedSeasonId ? (list.data ?? []).map((episode) => addProgress(episode, bookmarks.data)) : []),
    [selectedSeasonId, list.data, bookmarks.data],
  );

  const { data: loaded, loadMore, hasMore, loading } = list;
  // With each page that has come, and only then: what fails is asked for again by the list itself.
  useEffect(() => {
    if (loadsWholeSeason && loaded && hasMore) void loadMore();
  }, [loadsWholeSeason, loaded, hasMore, loadMore]);
  const loadMoreEpisodes = useCallback(async () => {
    if (hasMore && !loading) await loadMore();
  }, [loadMore, hasMore, loading]);

  const { reload: reloadBookmarks } = bookmarks;
  const refreshSeriesBookmark = useCallback(
    async (delayMs = 0) => {
      if (!seriesId || !hasEpisodes) return;
      if (delayMs > 0) await new Promise((resolve) => setTimeout(resolve, delayMs));
      setIsBookmarkWanted(true);
      reloadBookmarks();
    },
    [seriesId, hasEpisodes, reloadBookmarks, setIsBookmarkWanted],
  );

  const areEpisodesAwaited = hasEpisodes && !!selectedSeasonId && !list.data && !isMissing(list.error);
  return {
    fetchEpisodes,
    episodes,
    selectedSeasonId,
    selectedSeason: seasonList?.find(({ id }) => id === selectedSeasonId),
    seasonList,
    /** Something of what is shown hasn't come yet, be it that it will be asked for again. */
    isLoading: seasons.isLoading || loading || areEpisodesAwaited,
    isError: errors.length > 0,
    errors,
    hasMore,
    loadMoreEpisodes,
    refreshSeriesBookmark,
  };
}
