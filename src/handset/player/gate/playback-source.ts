import type { ResourceRecord } from '../../../api';
import type { RootRoutes } from '../../../navigation';
import { isAiringContent, isSeries } from '../../../utils';
import { PlaybackSource } from '../player-rules';

const BY_CONTEXT: Readonly<Partial<Record<string, PlaybackSource>>> = {
  epg: PlaybackSource.EPG,
  details: PlaybackSource.Details,
};

/** Where the playback of a route was started from. */
export const getPlaybackSource = ({
  context,
  playbackSource,
}: NonNullable<RootRoutes['Player']>): PlaybackSource | undefined =>
  Object.values(PlaybackSource).find((known) => known === playbackSource) ?? BY_CONTEXT[context ?? ''];

/** A programme that stands for its series, and a series itself, have a source of their own. */
export const resolvePlaybackSource = (
  source: PlaybackSource | undefined,
  resource: ResourceRecord | undefined,
  resourceType: string | undefined,
): PlaybackSource | undefined => {
  const standsForSeries = source === PlaybackSource.Details && isAiringContent(resource);
  return standsForSeries || isSeries(resource) || isSeries(resourceType) ? PlaybackSource.FromSeries : source;
};
