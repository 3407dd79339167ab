import { useEffect } from 'react';
import { analyticsReporter, getNpawEndpointDetail, getSegmentEndpoint } from '../../analytics';
import { device } from '../../platform/device';
import { usePlayerStore } from '../../player';
import { SegmentAnalyticsSDK } from '../../segments-analytics';
import { useAppSelector } from '../../store';
import { ContactType, type ProfileRecord } from '../../types';

const PROFILE_TYPES: Readonly<Record<string, string | undefined>> = {
  [ContactType.REGULAR]: 'regular',
  [ContactType.KIDS]: 'kids',
  [ContactType.PRESCHOOL]: 'preschool',
};
const getProfileType = ({ main, contactType = '' }: ProfileRecord) =>
  main ? 'regular' : (PROFILE_TYPES[contactType] ?? '');

/** Tells the playback measurement who watches what, whenever one of them changes. */
export function useNpawContentDimensions(): void {
  const resource = usePlayerStore((state) => state.resource);
  const clientStreamId = usePlayerStore((state) => state.clientStreamId);
  const profileType = useAppSelector(({ user }) => user.selectedProfile && getProfileType(user.selectedProfile));
  const accountId = useAppSelector(({ user }) => user.userAccount?.accountId) ?? '';
  const { sessionId } = SegmentAnalyticsSDK.getInstance();

  useEffect(() => {
    if (!resource || !clientStreamId || !sessionId || profileType === undefined) return;
    const dimensions = {
      1: getSegmentEndpoint(),
      2: getNpawEndpointDetail(),
      5: accountId,
      6: profileType,
      9: clientStreamId,
      10: sessionId,
      11: device.uniqueId,
      12: resource.id ?? '',
      13: resource.seriesInfo?.externalSeriesId ?? '',
    };
    analyticsReporter.setCustomDimension(dimensions, undefined, false).catch(() => undefined);
  }, [resource, clientStreamId, sessionId, profileType, accountId]);
}
