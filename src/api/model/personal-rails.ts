import type { LocalizedText, RawResource, ResourceRecord } from '../../types';
import { adaptResource } from './container';
import { asList, recordsOf } from './lists';
import { getLocalizedValue } from './localized';

export interface RawPersonalRail {
  tag: string;
  lon?: LocalizedText;
  data: { info?: RawResource; offset?: number; ut?: string; episodeId?: string; seasonId?: string }[];
}

/** A content record with what the viewer did with it. */
export interface PersonalResource extends ResourceRecord {
  ut?: string;
  episodeId?: string;
  seasonId?: string;
}

export interface PersonalRail {
  resources: PersonalResource[];
  /** Absent when the service had no rails at all. */
  getTitle?: (lang?: string) => string;
}

/** A viewer's own rails by tag ("continue_watching", "favorite" …). */
export type PersonalizationMap = Record<string, PersonalRail>;

export const personalizationAdapter = (rails: RawPersonalRail[]): PersonalizationMap =>
  Object.fromEntries(recordsOf(rails).map((rail) => [rail.tag, adaptRail(rail)]));

export const emptyPersonalizationAdapter = (tags: string[]): PersonalizationMap =>
  Object.fromEntries(tags.map((tag) => [tag, { resources: [] }]));

function adaptRail(rail: RawPersonalRail): PersonalRail {
  const containerName = getLocalizedValue(rail.lon, 'en');
  return {
    // positions count the items as they were sent, also those that the service couldn't describe
    resources: asList(rail.data).flatMap((item, resourcePosition) => {
      if (!item?.info) return [];
      const { info, offset, ut, episodeId, seasonId } = item;
      const record = adaptResource(info, undefined, { resourcePosition, containerName });
      // The record itself, not a copy: the store would walk through each member of a plain object.
      return Object.assign(record, { progressOffset: offset, ut, episodeId, seasonId });
    }),
    getTitle: (lang = 'en') => getLocalizedValue(rail.lon, lang),
  };
}
