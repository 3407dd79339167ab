import { fetchBookmark, fetchSeriesBookmarks, fetchSmartWatch, type ResourceRecord } from '../../api';
import { getSeriesResourceId, isEpisode, isSeriesType } from '../../utils';
import { playerContext } from '../context';
import { type Answer, fetchEpisode, fetchResource } from './lookups';
import { BookmarkFetchSource, type Enrichment, UseEnrichResourceWithBookmarkError as Failure } from './types';

export interface Viewer {
  isSignedIn: boolean;
  bookmarkFetchSource: BookmarkFetchSource;
}

const failed = (error: Failure): Enrichment => ({ errors: [error] });
const resultOf = ({ value, error }: Answer<ResourceRecord>): Enrichment => ({
  enrichedResource: value,
  errors: error && [error],
});

const keepsBookmarks = (contentType: string): boolean => {
  const config = playerContext.config;
  if (!config) throw new Error('The player has no configuration yet');
  return !!config.bookmarkSupportedContentTypes?.some((supported) => supported === contentType);
};

/** The episode that the viewer goes on with. */
async function enrichSeries(id: string, seriesType: string, viewer: Viewer): Promise<Enrichment> {
  if (!viewer.isSignedIn) return failed(Failure.ResourceNotFound);
  if (viewer.bookmarkFetchSource === BookmarkFetchSource.SmartWatch) {
    return resultOf(await fetchSmartWatch(id, seriesType));
  }
  const { value: bookmarks, error } = await fetchSeriesBookmarks(id);
  if (error) return failed(error);
  const [latest] = bookmarks ?? [];
  if (!latest?.episodeId) return failed(Failure.BookmarkNotFound);
  return resultOf(await fetchEpisode(latest.episodeId, seriesType, latest.offset));
}

/** What fails a service for a moment is over then. */
const ASK_AGAIN_MS = 1000;

/** Once more: a film without its bookmark begins at its start. */
const insist = async <Value>(ask: () => Promise<Answer<Value>>): Promise<Answer<Value>> => {
  const answer = await ask();
  if (answer.error !== Failure.BookMarkFetchFailed) return answer;
  await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_MS));
  return ask();
};

async function findEpisodeBookmark(episode: ResourceRecord) {
  const seriesId = getSeriesResourceId(episode);
  if (!seriesId) return { error: Failure.SeriesIdNotFound };
  const { value: bookmarks, error } = await insist(() => fetchSeriesBookmarks(seriesId));
  return { value: bookmarks?.find(({ episodeId }) => episodeId === episode.id), error };
}

/** The record with its resume position. Without one it is played from the beginning. */
async function enrichItem(resource: ResourceRecord, contentType: string, viewer: Viewer): Promise<Enrichment> {
  const unchanged = { enrichedResource: resource };
  if (resource.progressOffset || !viewer.isSignedIn || !keepsBookmarks(contentType)) return unchanged;
  const { value: bookmark, error } = isEpisode(contentType)
    ? await findEpisodeBookmark(resource)
    : await insist(() => fetchBookmark(resource.id));
  if (error === Failure.BookMarkFetchFailed) {
    return { enrichedResource: { ...resource, isPlaceUnknown: true }, errors: [error] };
  }
  if (error) return { ...unchanged, errors: [error] };
  return bookmark ? { enrichedResource: { ...resource, progressOffset: bookmark.offset } } : unchanged;
}

/** What to play for a record, and from where. */
export async function enrichResource(resource: ResourceRecord, viewer: Viewer): Promise<Enrichment> {
  const { id, contentType } = resource;
  if (!id || !contentType) return failed(Failure.ResourceIdOrTypeMissing);
  if (!isSeriesType(contentType)) return enrichItem(resource, contentType, viewer);
  return enrichSeries(resource.seriesInfo?.seriesId || id, contentType, viewer);
}

/** The same where only identifier and kind are known. */
export async function enrichResourceById(id: string, contentType: string, viewer: Viewer): Promise<Enrichment> {
  const { resource, error } = await fetchResource(id, contentType);
  return resource ? enrichResource(resource, viewer) : { ...failed(Failure.ResourceFetchFailed), cause: error };
}
