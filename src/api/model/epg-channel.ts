import { getLocalizedValue, type LocalizedText } from './localized';
import type { RawResource } from './raw-resource';
import { ResourceClass } from './resource-class';

export interface RawEpgChannel {
  cid?: string;
  lon?: LocalizedText;
  lod?: LocalizedText;
  airing: RawResource[];
}

/** A channel of the guide with its airings over the requested time. */
export interface EpgChannel {
  id: string;
  getTitle: (lang?: string) => string;
  getDescription: (lang?: string) => string;
  programs: ResourceClass[];
  supportedChannelImageAspectRatios?: string[];
}

export const adaptEpgChannel = (channel: RawEpgChannel): EpgChannel => ({
  id: channel.cid ?? '',
  getTitle: (lang = 'en') => getLocalizedValue(channel.lon, lang),
  getDescription: (lang = 'en') => getLocalizedValue(channel.lod, lang),
  programs: channel.airing.map((airing, resourcePosition) =>
    ResourceClass.fromRawData(airing, undefined, { resourcePosition }),
  ),
  supportedChannelImageAspectRatios: channel.airing[0]?.ch?.ia,
});
