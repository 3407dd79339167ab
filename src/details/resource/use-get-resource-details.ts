import { useCallback, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { BookmarkFetchSource, isMissing, type ResourceRecord, useAskAgain } from '../../api';
import { useLatest } from '../../components';
import type { UserType } from '../../types';
import { hasAccount } from '../../utils';
import { DetailsLoads, type DetailsRequest } from './details-loads';

export interface ResourceDetailsOptions {
  resourceId?: string;
  resourceType?: string;
  /** Shown as it is, without asking the platform for it. */
  resource?: ResourceRecord;
  userType?: UserType;
  bookmarkFetchSource?: BookmarkFetchSource;
  /** Loads the series as well, to which a series or an episode belongs. */
  fetchSeriesDetailsFromDataStore?: boolean;
}

/**
 * Everything that a page about one record shows of it: the record, what its play button starts, and its series. It's
 * loaded once for each page, so a page that changes its record needs a `key`.
 */
export function useGetResourceDetails({
  resourceId,
  resourceType,
  resource,
  userType,
  bookmarkFetchSource = BookmarkFetchSource.SmartWatch,
  fetchSeriesDetailsFromDataStore: withSeries = false,
}: ResourceDetailsOptions) {
  const type = resource?.contentType ?? resourceType;
  const isSignedIn = hasAccount(userType);
  const viewer = useMemo(() => ({ isSignedIn, bookmarkFetchSource }), [isSignedIn, bookmarkFetchSource]);
  const request = useMemo((): DetailsRequest | undefined => {
    if (!type || !(resourceId || resource)) return undefined;
    return { id: resourceId, type, resource, viewer, withSeries };
  }, [resourceId, type, resource, viewer, withSeries]);

  const [loads] = useState(() => new DetailsLoads());
  const { details, isLoading, failure } = useStore(loads.state);
  useEffect(() => () => loads.close(), [loads, type]);
  useEffect(() => {
    if (request && !loads.hasLoaded) void loads.load(request);
  }, [loads, request]);

  useAskAgain({
    error: failure,
    isLoading,
    askAgain: () => request && loads.load({ ...request, resource: details.detailsResource ?? request.resource }),
  });

  const latestViewer = useLatest(viewer);
  const refreshBookmarkWithDelay = useCallback(
    (delayMs = 0): Promise<void> => loads.refresh(latestViewer.current, delayMs),
    [loads, latestViewer],
  );
  return {
    details,
    isLoading: isLoading && !!request,
    /** The platform knows no such record, or has none for this profile. */
    isMissing: isMissing(failure),
    refreshBookmarkWithDelay,
  };
}
