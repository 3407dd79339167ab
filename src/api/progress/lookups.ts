import { store } from '../../store';
import type { ResourceRecord } from '../../types';
import { APISDKInstance } from '../client/api-sdk';
import type { Bookmark } from '../endpoints/bookmark-endpoints';

/** Who knows where a viewer stopped, and with which episode a series goes on. */
export const BookmarkFetchSource = Object.freeze({
  SmartWatch: 'SmartWatch',
  BookmarkAPI: 'BookmarkAPI',
} as const);
export type BookmarkFetchSource = (typeof BookmarkFetchSource)[keyof typeof BookmarkFetchSource];

/** Why a lookup brought nothing. */
export type ProgressFailure =
  'SmartWatchFetchFailed' | 'SmartWatchNotFound' | 'BookMarkFetchFailed' | 'BookmarkNotFound';

/** A lookup that the service answered with nothing leaves both out. */
export interface ProgressAnswer<Value> {
  value?: Value;
  error?: ProgressFailure;
}

/** The item to go on with, and where. */
export async function fetchSmartWatch(contentId: string, contentType: string): Promise<ProgressAnswer<ResourceRecord>> {
  const { smartWatchInfo } = APISDKInstance.smartWatchApi.endpoints;
  const { data: reply } = await store.dispatch(smartWatchInfo.initiate({ contentId, contentType }));
  if (!reply) return { error: 'SmartWatchFetchFailed' };
  const item = reply.header?.code === 0 ? reply.data?.[0] : undefined;
  return item ? { value: item } : { error: 'SmartWatchNotFound' };
}

export async function fetchBookmark(id: string): Promise<ProgressAnswer<Bookmark>> {
  const { getBookmark } = APISDKInstance.bookmarkApi.endpoints;
  const { data: reply } = await store.dispatch(getBookmark.initiate({ id }));
  if (!reply) return { error: 'BookMarkFetchFailed' };
  return reply.header?.code === 0 ? { value: reply.data } : { error: 'BookmarkNotFound' };
}

/** The latest bookmark of each episode: numbered episodes in their order, then the others as the service lists them. */
export async function fetchSeriesBookmarks(
  id: string,
  includeWatchHistory = false,
): Promise<ProgressAnswer<Bookmark[]>> {
  const { getSeriesBookmark } = APISDKInstance.bookmarkApi.endpoints;
  const { data: reply } = await store.dispatch(getSeriesBookmark.initiate({ id, includeWatchHistory }));
  if (!reply) return { error: 'BookMarkFetchFailed' };
  const ofEpisodes = (reply.data ?? []).flatMap((bookmark) =>
    bookmark.episodeId ? [[bookmark.episodeId, bookmark] as const] : [],
  );
  // A record puts keys that are whole numbers first, in their order.
  return { value: Object.values(Object.fromEntries(ofEpisodes)) };
}
