/*
 * Keeps the answers of an adapted item's getters as plain data, for a fixed set of languages and
 * countries. One table pairs each getter with its field, and the types, the empty defaults and the
 * collecting loop all follow from it, so a new pair needs no change elsewhere here. The record
 * class puts the defaults on its prototype and lays collected answers over them.
 */
import type { AdaptedResource, EntitlementInfo, RatingEntry } from '../../../types';

/** The field that keeps what an adapted item's getter answers per language. */
export const STORED_BY_GETTER = {
  getTitle: 'storedTitleByLang',
  getEventTitle: 'storedEventTitleByLang',
  getSubtitle: 'storedSubtitleByLang',
  getDescription: 'storedDescriptionByLang',
  getLongDescription: 'storedLongDescriptionByLang',
  getShortDescription: 'storedShortDescriptionByLang',
  getGenres: 'storedGenresByLang',
  getDisplayTags: 'storedDisplayTagsByLang',
  getContentTagForHero: 'storedContentTagByLangForHero',
  getContentTagApartHero: 'storedContentTagByLangApartHero',
  getCustomMsgForHero: 'storedCustomMsgByLangAForHero',
  getCustomMsgApartHero: 'storedCustomMsgByLangApartHero',
  getMoods: 'storedMoodsByLang',
  getProductionHouse: 'storedProductionHouseByLang',
  getKeywords: 'storedKeywordsByLang',
  getCustomTag1: 'storedCustomTag1ByLang',
  getCustomTag2: 'storedCustomTag2ByLang',
  getCustomTag3: 'storedCustomTag3ByLang',
  getSmartWatchCTA: 'storedSmartWatchCTA',
} as const;

type StoredGetter = keyof typeof STORED_BY_GETTER;
/**
 * The getters are optional on an adapted item, so undefined has to be removed before the return
 * type can be taken.
 */
type Answer<Getter extends StoredGetter> = ReturnType<NonNullable<AdaptedResource[Getter]>>;

/**
 * Renames each getter to its field, which gives text getters a record of texts and list getters a
 * record of lists.
 */
type StoredByLang = {
  [Getter in StoredGetter as (typeof STORED_BY_GETTER)[Getter]]: Readonly<Record<string, Answer<Getter>>>;
};

export interface StoredResults extends StoredByLang {
  storedEntitlementsByCountry: Readonly<Record<string, EntitlementInfo | undefined>>;
  /**
   * These two have no empty default, since undefined already means that there is no answer.
   */
  storedCaptionMetadata?: string;
  storedRatingMetadata?: RatingEntry[];
}

/**
 * One object serves all fields of all records, so it is frozen: an answer written into it would
 * show up everywhere. Looking up a language in it gives undefined, which the getters turn into an
 * empty text or list.
 */
const NO_ANSWERS = Object.freeze({});
export const NOTHING_STORED: Readonly<Record<string, object>> = Object.fromEntries(
  [...Object.values(STORED_BY_GETTER), 'storedEntitlementsByCountry'].map((field) => [field, NO_ANSWERS]),
);

/**
 * A language outside this list, such as 'ta', has no stored answer and can be had only from a live
 * getter.
 */
const LANGUAGES = ['en', 'es', 'fr', 'de', 'it', 'pt', 'ru', 'ja', 'ko', 'zh'];
const COUNTRIES = ['US', 'CA', 'GB', 'DE', 'FR', 'ES', 'IT', 'BR', 'MX', 'JP', 'KR', 'CN'];

/** A getter of an adapted item is foreign code: one that fails leaves its answer out and the rest intact. */
function collect<Value>(keys: string[], ask: (key: string) => Value): Record<string, Value> {
  const answers: Record<string, Value> = {};
  for (const key of keys) {
    try {
      // A getter that returns undefined still leaves its key behind; only one that throws leaves
      // none.
      answers[key] = ask(key);
    } catch {}
  }
  return answers;
}

/** Asks the getters that an adapted item has, once, for the languages and countries that are kept. */
export function takeStoredResults(adapted: AdaptedResource): Partial<StoredResults> {
  const results: Record<string, unknown> = {};
  for (const [getter, field] of Object.entries(STORED_BY_GETTER)) {
    // Without an entry here, the record goes on showing the empty default of its prototype.
    if (typeof adapted[getter as StoredGetter] !== 'function') continue;
    // Called as a member of the item, so a getter that relies on `this` keeps working.
    results[field] = collect(LANGUAGES, (lang) => adapted[getter as StoredGetter]?.(lang));
  }
  if (typeof adapted.getEntitlements === 'function') {
    results.storedEntitlementsByCountry = collect(COUNTRIES, (country) => adapted.getEntitlements?.(country));
  }
  if (typeof adapted.getCaptionMetadata === 'function') {
    // A single answer goes through the same helper for the sake of its catch: a getter that throws
    // gives undefined.
    results.storedCaptionMetadata = collect(['en'], (lang) => adapted.getCaptionMetadata?.(lang)).en;
  }
  if (typeof adapted.getRatingMetadata === 'function') {
    results.storedRatingMetadata = collect([''], () => adapted.getRatingMetadata?.())[''];
  }
  return results;
}
