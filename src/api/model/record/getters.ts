import type {
  CaptionMetadataAdapter,
  EntitlementInfo,
  LocalizedText,
  LocalizedTexts,
  RatingEntry,
  RatingMetadataAdapter,
  RawResource,
  ResourceGetters,
  ResourceRecord,
} from '../../../types';
import { getResourceCaptionMetadata, getResourceRatingMetadata } from '../caption';
import { recordsOf } from '../lists';
import { getLocalizedValue, getLocalizedValues } from '../localized';
import { STORED_BY_GETTER, type StoredResults } from './stored-results';

/** The record that a getter stays bound to, wherever the getter is copied. */
type Owner = Pick<ResourceRecord, 'rawData' | 'adaptedData'> & StoredResults;

type KeysHolding<Source, Value> = {
  [Key in keyof Source]-?: [Source[Key], Value] extends [Value, Source[Key]] ? Key : never;
}[keyof Source];
type TextKey = KeysHolding<RawResource, LocalizedText | undefined>;
type ListKey = KeysHolding<RawResource, LocalizedTexts | undefined>;
type TextGetter = KeysHolding<ResourceGetters, (lang?: string) => string>;
type ListGetter = KeysHolding<ResourceGetters, (lang?: string) => string[]>;
type StoredListGetter = ListGetter & keyof typeof STORED_BY_GETTER;

function adaptedText(owner: Owner, getter: TextGetter, lang: string): string {
  const adapted = owner.adaptedData;
  if (typeof adapted?.[getter] === 'function') return adapted[getter](lang) || '';
  return owner[STORED_BY_GETTER[getter]][lang] || '';
}

/** A text of the service item, "" when it lacks one. The adapted item answers only when there is no service item. */
export const textOf = (owner: Owner, getter: TextGetter, key: TextKey, lang: string): string =>
  owner.rawData ? getLocalizedValue(owner.rawData[key], lang) || '' : adaptedText(owner, getter, lang);

/** An airing without a subtitle of its own shows its programme's. */
export function subtitleOf(owner: Owner, lang: string): string {
  const raw = owner.rawData;
  return raw ? getLocalizedValue(raw.losn ?? raw.pgm?.losn, lang) || '' : adaptedText(owner, 'getSubtitle', lang);
}

export function listOf(owner: Owner, getter: StoredListGetter, key: ListKey, lang: string): string[] {
  if (owner.rawData) return getLocalizedValues(owner.rawData[key], lang);
  const adapted = owner.adaptedData;
  if (typeof adapted?.[getter] === 'function') return adapted[getter](lang);
  return owner[STORED_BY_GETTER[getter]][lang] ?? [];
}

/** The two tag lists of which no answers are stored. */
export const tagsOf = (
  owner: Owner,
  getter: 'getTags' | 'getCustomBannerTags',
  key: ListKey,
  lang: string,
): string[] =>
  owner.rawData ? getLocalizedValues(owner.rawData[key], lang) : owner.adaptedData?.[getter]?.(lang) || [];

/** The first of an item's custom tags. A service item that lacks the key leaves the answer to the adapted item. */
export function customTagOf(owner: Owner, getter: TextGetter, key: ListKey, lang: string): string {
  const tags = owner.rawData?.[key];
  return tags ? getLocalizedValues(tags, lang)[0] || '' : adaptedText(owner, getter, lang);
}

export function smartWatchCtaOf(owner: Owner, lang: string): string {
  const label = owner.rawData?.cta;
  return label ? getLocalizedValue(label, lang) || '' : adaptedText(owner, 'getSmartWatchCTA', lang);
}

export function captionOf(
  owner: Owner,
  lang: string,
  adapter?: CaptionMetadataAdapter,
  extra?: unknown,
): string | undefined {
  if (owner.rawData) return getResourceCaptionMetadata(lang, owner.rawData, adapter, extra);
  const adapted = owner.adaptedData;
  if (typeof adapted?.getCaptionMetadata === 'function') return adapted.getCaptionMetadata(lang, adapter, extra);
  return owner.storedCaptionMetadata;
}

export function ratingsOf(owner: Owner, adapter?: RatingMetadataAdapter): RatingEntry[] | undefined {
  if (owner.rawData) return getResourceRatingMetadata(owner.rawData, adapter);
  const adapted = owner.adaptedData;
  if (typeof adapted?.getRatingMetadata === 'function') return adapted.getRatingMetadata(adapter);
  return owner.storedRatingMetadata;
}

export function entitlementOf(owner: Owner, countryCode: string): EntitlementInfo | undefined {
  const entitlements = owner.rawData?.ent;
  if (Array.isArray(entitlements)) {
    // in the service's order: an entry for all countries that stands first wins over the country's own
    const match = recordsOf(entitlements).find(({ con }) => con === countryCode || con === 'all');
    return { countryCode: match?.con, product: match?.prd, servicePackage: match?.sp };
  }
  const adapted = owner.adaptedData;
  if (typeof adapted?.getEntitlements === 'function') return adapted.getEntitlements(countryCode);
  return owner.storedEntitlementsByCountry[countryCode];
}
