import type { ResourceRecord } from '../../api';
import { isChannel, isDvrEnabled, isLinear, isLive } from '../../utils';

/** Where a playback was started from. */
export const PlaybackSource = Object.freeze({ EPG: 'epg', Details: 'details', FromSeries: 'fromSeries' } as const);
export type PlaybackSource = (typeof PlaybackSource)[keyof typeof PlaybackSource];

type Kind = string | null | undefined;

/** What runs on a channel can be sought in only when it's watched as an episode of its series. */
export const doNeedToShowSeekFeatureOnPlayer = (kind: Kind, source?: PlaybackSource): boolean =>
  !!kind && !(source === PlaybackSource.FromSeries ? isChannel(kind) : isLinear(kind));

/** Whether the viewer can go anywhere else in a record than to the newest picture of what's on. */
export const canSeekIn = (resource: ResourceRecord | undefined, source?: PlaybackSource): boolean =>
  !isLive(resource) || (doNeedToShowSeekFeatureOnPlayer(resource?.contentType, source) && isDvrEnabled(resource));

/** Whether advertisements have controls of their own. */
export const enableAdControlsForResourceType = (kind: Kind, source?: PlaybackSource): boolean =>
  source === PlaybackSource.FromSeries || (!!kind && !isLinear(kind));
