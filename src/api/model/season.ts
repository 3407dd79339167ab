import type { LocalizedText, RawEntitlement } from '../../types';
import { listOnly, recordsOf, requireList } from './lists';
import { getLocalizedValue } from './localized';

export interface RawSeason {
  id: string;
  lon?: LocalizedText;
  lostl?: LocalizedText;
  cty?: string;
  ex_id?: string;
  snum?: number;
  tg?: string[];
  st?: string;
  ent?: RawEntitlement[];
  ad?: string;
  net?: string;
  urn?: string;
  pn?: string;
  st_dt?: string;
  ed_dt?: string;
  ct?: string;
  ut?: string;
  lws?: string;
  lwe?: string;
}

/** One season of a series. Times are the service's texts. */
export interface SeriesMetadata {
  id: string;
  getTitle: (lang?: string) => string;
  getSubtitle: (lang?: string) => string;
  contentType?: string;
  externalId?: string;
  seasonNumber?: number;
  tags?: string[];
  status?: string;
  entitlements?: RawEntitlement[];
  isExclusive?: boolean;
  adsEnabled: boolean;
  networkData: { network?: string; urn?: string; providerName?: string };
  publicationTime: { startDate?: string; endDate?: string };
  contentUpdateData: { creationTimestampt?: string; updatedTimestampt?: string };
  license: { licenseWindowStart?: string; licenseWindowEnd?: string };
}

export const adaptSeriesMetadata = (season: RawSeason): SeriesMetadata => ({
  id: season.id,
  getTitle: (lang = 'en') => getLocalizedValue(season.lon, lang),
  getSubtitle: (lang = 'en') => getLocalizedValue(season.lostl, lang),
  contentType: season.cty,
  externalId: season.ex_id,
  seasonNumber: season.snum,
  tags: season.tg,
  status: season.st,
  entitlements: season.ent,
  isExclusive: listOnly(season.tg)?.includes('exclusive'),
  adsEnabled: season.ad === 'true',
  networkData: { network: season.net, urn: season.urn, providerName: season.pn },
  publicationTime: { startDate: season.st_dt, endDate: season.ed_dt },
  contentUpdateData: { creationTimestampt: season.ct, updatedTimestampt: season.ut },
  license: { licenseWindowStart: season.lws, licenseWindowEnd: season.lwe },
});

/** Fails without a list. */
export const adaptSeriesMetadataArray = (seasons: RawSeason[]): SeriesMetadata[] =>
  recordsOf(requireList(seasons)).map(adaptSeriesMetadata);
