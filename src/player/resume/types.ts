import type { ResourceRecord } from '../../api';

export { BookmarkFetchSource } from '../../api';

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
  /** The request for want of which there's nothing to play. */
  cause?: unknown;
}
