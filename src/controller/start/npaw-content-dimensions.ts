/*
 * Collects the numbered dimensions that describe a playback and reports them whenever one of their
 * sources changes. The function reads profile, account and session id itself at the moment of the
 * call; the hook watches the same values only to know when to call it again. Nothing is reported
 * until there is a resource, a stream id, a session id and a selected profile.
 */
import { useEffect } from 'react';
import { analyticsReporter, getNpawEndpointDetail, getSegmentEndpoint } from '../../analytics';
import { device } from '../../platform/device';
import { usePlayerStore } from '../../player';
import { SegmentAnalyticsSDK } from '../../segments-analytics';
import { store, useAppSelector } from '../../store';
import { ContactType, type ProfileRecord, type ResourceRecord } from '../../types';

const PROFILE_TYPES: Readonly<Record<string, string | undefined>> = {
  [ContactType.REGULAR]: 'regular',
  [ContactType.KIDS]: 'kids',
  [ContactType.PRESCHOOL]: 'preschool',
};
/**
 * The main profile counts as regular whatever its contact type; a type that the table doesn't have
 * gives an empty string.
 */
const getProfileType = ({ main, contactType = '' }: ProfileRecord) =>
  main ? 'regular' : (PROFILE_TYPES[contactType] ?? '');

/** Who watches what. A playback begins before its stream has a name. */
export function getPlaybackDimensions(resource: ResourceRecord, clientStreamId = ''): object | undefined {
  const { selectedProfile, userAccount } = store.getState().user;
  const { sessionId } = SegmentAnalyticsSDK.getInstance();
  // Without a session or a profile there is nobody to describe, so callers have to expect
  // undefined. A missing account or stream id, in contrast, only leaves its dimension empty.
  if (!sessionId || !selectedProfile) return undefined;
  return {
    1: getSegmentEndpoint(),
    2: getNpawEndpointDetail(),
    5: userAccount?.accountId ?? '',
    6: getProfileType(selectedProfile),
    9: clientStreamId,
    10: sessionId,
    11: device.uniqueId,
    12: resource.id ?? '',
    13: resource.seriesInfo?.externalSeriesId ?? '',
  };
}

/** Tells the playback measurement who watches what, whenever one of them changes. */
export function useNpawContentDimensions(): void {
  const resource = usePlayerStore((state) => state.resource);
  const clientStreamId = usePlayerStore((state) => state.clientStreamId);
  const selectedProfile = useAppSelector(({ user }) => user.selectedProfile);
  const accountId = useAppSelector(({ user }) => user.userAccount?.accountId);
  // This is no subscription: a changed id is noticed with the next render.
  const { sessionId } = SegmentAnalyticsSDK.getInstance();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is a part of the dimensions
  useEffect(() => {
    // The hook waits for the stream id, although the function would do without one.
    const dimensions = resource && clientStreamId && getPlaybackDimensions(resource, clientStreamId);
    if (dimensions) analyticsReporter.setCustomDimension(dimensions, undefined, false).catch(() => undefined);
  }, [resource, clientStreamId, sessionId, selectedProfile, accountId]);
}
