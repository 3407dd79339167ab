import type { ChannelInfo, RawChannel } from '../../types';
import { listOnly } from './lists';
import { getLocalizedValue } from './localized';

/**
 * `fallback` is the channel of an item that was adapted before: it fills what the raw record lacks. `cid` is the
 * identifier that the content item itself gives for its channel.
 */
export function mapChannelInfo(
  ch: RawChannel | undefined,
  fallback?: ChannelInfo,
  cid?: string,
): ChannelInfo | undefined {
  if (!ch) return fallback;
  return {
    id: ch.ex_id || fallback?.id || cid,
    externalId: ch.ex_id ?? fallback?.externalId,
    callSign: ch.cs || fallback?.callSign || '',
    affiliateCallSign: ch.acs ?? fallback?.affiliateCallSign,
    imageAssets: listOnly(ch.ia) ?? fallback?.imageAssets,
    dvrEnabled: ch.de ?? fallback?.dvrEnabled,
    dvrDurationSeconds: ch.dd ?? fallback?.dvrDurationSeconds,
    getTitle: (lang = 'en') => getLocalizedValue(ch.lon, lang) || fallback?.getTitle?.(lang) || '',
    getGenre: ch.log?.length
      ? (lang = 'en') => getLocalizedValue(ch.log, lang) || fallback?.getGenre?.(lang) || ''
      : fallback?.getGenre,
    getDescription: (lang = 'en') => getLocalizedValue(ch.lod, lang) || fallback?.getDescription?.(lang) || '',
  };
}
