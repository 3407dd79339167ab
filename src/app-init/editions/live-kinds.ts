import type { ResourceRecord } from '../../api';
import { ResourceType } from '../../types';

const LIVE_KINDS: readonly string[] = [ResourceType.Airing, ResourceType.Channel, ResourceType.LiveChannel];

/** Channels and what is on them, as casts and playback analytics tell them from other content. */
export const isLiveKind = ({ contentType }: Pick<ResourceRecord, 'contentType'>): boolean =>
  LIVE_KINDS.includes(contentType);
