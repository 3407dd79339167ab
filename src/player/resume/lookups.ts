import { APISDKInstance, type Bookmark, type ResourceRecord } from '../../api';
import { store } from '../../store';
import { getChildResourceType } from '../../utils';
import { UseEnrichResourceWithBookmarkError as Failure } from './types';

/** A lookup that the service answered with nothing leaves both out. */
export interface Answer<Value> {
  value?: Value;
  error?: Failure;
}

export async function fetchResource(id: string, resourceType: string): Promise<ResourceRecord | undefined> {
  const { getResource } = APISDKInstance.dataStoreApi.endpoints;
  const { data } = await store.dispatch(getResource.initiate({ id, resourceType }));
  return data;
}

/** The item to go on with, and where. */
export async function fetchSmartWatch(contentId: string, contentType: string): Promise<Answer<ResourceRecord>> {
  const { smartWatchInfo } = APISDKInstance.smartWatchApi.endpoints;
  const { data: reply } = await store.dispatch(smartWatchInfo.initiate({ contentId, contentType }));
  if (!reply) return { error: Failure.SmartWatchFetchFailed };
  const item = reply.header?.code === 0 ? reply.data?.[0] : undefined;
  return item ? { value: item } : { error: Failure.SmartWatchNotFound };
}

export async function fetchBookmark(id: string): Promise<Answer<Bookmark>> {
  const { getBookmark } = APISDKInstance.bookmarkApi.endpoints;
  const { data: reply } = await store.dispatch(getBookmark.initiate({ id }));
  if (!reply) return { error: Failure.BookMarkFetchFailed };
  return reply.header?.code === 0 ? { value: reply.data } : { error: Failure.BookmarkNotFound };
}

/** The latest bookmark of each episode: numbered episodes in their order, then the others as the service lists them. */
export async function fetchSeriesBookmarks(id: string): Promise<Answer<Bookmark[]>> {
  const { getSeriesBookmark } = APISDKInstance.bookmarkApi.endpoints;
  const { data: reply } = await store.dispatch(getSeriesBookmark.initiate({ id, includeWatchHistory: false }));
  if (!reply) return { error: Failure.BookMarkFetchFailed };
  const ofEpisodes = (reply.data ?? []).flatMap((bookmark) =>
    bookmark.episodeId ? [[bookmark.episodeId, bookmark] as const] : [],
  );
  // A record puts keys that are whole numbers first, in their order.
  return { value: Object.values(Object.fromEntries(ofEpisodes)) };
}

export async function fetchEpisode(
  id: string,
  seriesType: string,
  progressOffset: number | undefined,
): Promise<Answer<ResourceRecord>> {
  const episode = await fetchResource(id, getChildResourceType(seriesType) ?? seriesType);
  return episode ? { value: { ...episode, progressOffset } } : { error: Failure.EpisodeNotFound };
}
