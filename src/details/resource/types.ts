import type { BookmarkFetchSource, ResourceRecord } from '../../api';

/** What went wrong while a record was loaded. */
export const UseGetResourceDetailsError = Object.freeze({
  ResourceFetchFailed: 'ResourceFetchFailed',
  SmartWatchFetchFailed: 'SmartWatchFetchFailed',
  SmartWatchNotFound: 'SmartWatchNotFound',
  BookmarkNotFound: 'BookmarkNotFound',
  BookMarkFetchFailed: 'BookMarkFetchFailed',
  ResourceIdOrTypeMissing: 'ResourceIdOrTypeMissing',
  SeriesIdNotFound: 'SeriesIdNotFound',
} as const);
export type UseGetResourceDetailsError = (typeof UseGetResourceDetailsError)[keyof typeof UseGetResourceDetailsError];

export interface ResourceDetails {
  /** The record that is shown. */
  detailsResource?: ResourceRecord;
  /** What the play button starts, from its `progressOffset` on: for a series this is an episode. */
  playableResource?: ResourceRecord;
  seriesDetails?: ResourceRecord;
  errors?: UseGetResourceDetailsError[];
}

export interface Viewer {
  isSignedIn: boolean;
  bookmarkFetchSource: BookmarkFetchSource;
}
