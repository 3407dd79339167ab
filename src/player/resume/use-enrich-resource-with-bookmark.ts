import { useCallback, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import type { ResourceRecord } from '../../api';
import { useLatest } from '../../components';
import { useAskAgain } from '../../store';
import type { UserType } from '../../types';
import { hasAccount } from '../../utils';
import { enrichResource, enrichResourceById } from './enrich-resource';
import { EnrichmentRuns } from './enrichment-runs';
import { BookmarkFetchSource, UseEnrichResourceWithBookmarkError as Failure } from './types';

export interface EnrichmentOptions {
  resource?: ResourceRecord;
  /** Stands in for a record that isn't at hand. */
  resourceId?: string;
  resourceType?: string;
  userType?: UserType;
  bookmarkFetchSource?: BookmarkFetchSource;
  enabled?: boolean;
}

export interface RefreshOptions {
  /** How long to wait first, in milliseconds. */
  delay?: number;
  /** Looked up in place of the screen's own record. */
  resource?: ResourceRecord;
}

/** Failures that pass. */
const OUT_OF_REACH: readonly Failure[] = [Failure.SmartWatchFetchFailed, Failure.BookMarkFetchFailed];

/** Finds out where a record goes on, and for a series with which episode. */
export function useEnrichResourceWithBookmark({
  resource,
  resourceId,
  resourceType,
  userType,
  bookmarkFetchSource = BookmarkFetchSource.SmartWatch,
  enabled = true,
}: EnrichmentOptions) {
  const id = resource?.id || resourceId;
  const contentType = resource?.contentType || resourceType;
  const isSignedIn = hasAccount(userType);
  const viewer = useMemo(() => ({ isSignedIn, bookmarkFetchSource }), [isSignedIn, bookmarkFetchSource]);

  const [runs] = useState(() => new EnrichmentRuns());
  const { cause, ...state } = useStore(runs.state);
  const { enrichedResource, errors, isLoading } = state;
  const failure = cause ?? errors.find((error) => OUT_OF_REACH.includes(error));
  useAskAgain({ error: enrichedResource ? undefined : failure, isLoading, askAgain: runs.repeat });

  const enrichOwn = useMemo(() => {
    if (!id || !contentType) return undefined;
    const isComplete = resource?.id && resource.contentType;
    return () => (isComplete ? enrichResource(resource, viewer) : enrichResourceById(id, contentType, viewer));
  }, [resource, id, contentType, viewer]);

  useEffect(() => {
    if (enabled && enrichOwn) void runs.run(enrichOwn);
    else runs.settle(enabled ? undefined : resource);
  }, [enabled, enrichOwn, resource, runs]);
  useEffect(() => () => runs.cancel(), [runs]);

  const current = useLatest({ enrichOwn, viewer });
  const refreshEnrichedResource = useCallback(
    async ({ delay = 0, resource: other }: RefreshOptions = {}) => {
      if (delay > 0 && !(await runs.wait(delay))) return;
      const { enrichOwn: own, viewer: currentViewer } = current.current;
      const enrich = other ? () => enrichResource(other, currentViewer) : own;
      if (enrich) await runs.run(enrich);
      else runs.state.setState({ isLoading: false });
    },
    [current, runs],
  );

  return { ...state, refreshEnrichedResource };
}
