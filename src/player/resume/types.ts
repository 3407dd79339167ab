import type { ResourceRecord } from '../../api';

/** Who names the episode that a series goes on with. */
export const BookmarkFetchSource = Object.freeze({
  SmartWatch: 'SmartWatch',
  BookmarkAPI: 'BookmarkAPI',
} as const);
export type BookmarkFetchSource = (typeof BookmarkFetchSource)[keyof typeof BookmarkFetchSource];

/** Why there is no resume position, or nothing to play at all. */
export const UseEnrichResourceWithBookmarkError = Object.freeze({
  ResourceNotFound: 'ResourceNotFound',
  ResourceFetchFailed: 'ResourceFetchFailed',
  SmartWatchFetchFailed: 'SmartWatchFetchFailed',
  SmartWatchNotFound: 'SmartWatchNotFound',
  BookmarkNotFound: 'BookmarkNotFound',
  BookMarkFetchFailed: 'BookMarkFetchFailed',
  ResourceIdOrTypeMissing: 'ResourceIdOrTypeMissing',
  SeriesIdNotFound: 'SeriesIdNotFound',
  EpisodeNotFound: 'EpisodeNotFound',
} as const);
export type UseEnrichResourceWithBookmarkError =
  (typeof UseEnrichResourceWithBookmarkError)[keyof typeof UseEnrichResourceWithBookmarkError];

export interface Enrichment {
  /** What to play, from its `progressOffset` on. */
  enrichedResource?: ResourceRecord;
  errors?: UseEnrichResourceWithBookmarkError[];
}
