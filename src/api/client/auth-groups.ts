/** Endpoints of the viewer's own data. */
export const AuthGroups = {
  GET_BOOKMARK: 'getBookmark',
  GET_BOOKMARK_LIST: 'getBookmarkList',
  DELETE_BOOKMARK: 'deleteBookmark',
  GET_SERIES_BOOKMARK: 'getSeriesBookmark',
  GET_WATCH_LIST: 'getWatchList',
  PUT_FAVORITE: 'putFavorite',
  DELETE_FAVORITE: 'deleteFavorite',
  IS_FAVORITE: 'isFavorite',
  GET_PERSONALISATION: 'getPersonalization',
  GET_EPG: 'getEpg',
  GET_SEARCH_HISTORIES: 'getSearchHistories',
  CREATE_SEARCH_HISTORY: 'createSearchHistory',
  DELETE_SEARCH_HISTORY: 'deleteSearchHistory',
  GET_USER_COHORT: 'getUserCohort',
  SMART_WATCH_INFO: 'smartWatchInfo',
} as const;

/** The guide is the same for everybody, so its requests carry no tokens. */
const authorisedNames = new Set<string>(Object.values(AuthGroups).filter((name) => name !== AuthGroups.GET_EPG));

export const carriesUserTokens = (endpointName: string) => authorisedNames.has(endpointName);
