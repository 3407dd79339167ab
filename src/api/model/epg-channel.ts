/*
 * Turns a channel of the programme guide into a record with its airings as resources, numbered
 * from 0 in the order sent.
 */
import type { EpgChannel, LocalizedText, RawResource } from '../../types';
import { recordsOf } from './lists';
import { getLocalizedValue } from './localized';
import { ResourceClass } from './resource-class';

export interface RawEpgChannel {
  cid?: string;
  lon?: LocalizedText;
  lod?: LocalizedText;
  airing?: RawResource[];
}

/**
 * The image ratios come from the channel data inside the first airing, so a channel without
 * airings has none, and its programs are an empty list.
 */
export const adaptEpgChannel = (channel: RawEpgChannel): EpgChannel => ({
  id: channel.cid ?? '',
  getTitle: (lang = 'en') => getLocalizedValue(channel.lon, lang),
  getDescription: (lang = 'en') => getLocalizedValue(channel.lod, lang),
  programs: recordsOf(channel.airing).map((airing, resourcePosition) =>
    ResourceClass.fromRawData(airing, undefined, { resourcePosition }),
  ),
  supportedChannelImageAspectRatios: recordsOf(channel.airing)[0]?.ch?.ia,
});
