import type { ExtraParams, SearchReply } from '../api';

export type SearchResultsResponse = SearchReply;

/** A kind of content under which matches were found. */
export interface AdaptedSearchFacet {
  term: string;
  count?: number;
  /** What restricts a search to this kind; empty for all kinds. */
  payload: ExtraParams;
}
