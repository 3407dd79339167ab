/*
 * Derives the fields that say where, when and on what terms an item is offered, along with two
 * coloured texts for its details page. Each step prefers the service item, and all but the
 * recording flag ignore the adapted item once a service item is there. Nested records are checked
 * for being objects before they are read, and their dates are kept both parsed and as the text
 * they came from. The two parsing helpers at the end are exported because the record class offers
 * them as methods too.
 */
import type { PdpDisplayText, RawResource } from '../../../types';
import { asList, recordsOf } from '../lists';
import { isRecordPremium } from '../premium';
import { listOrOne, readDate, type Step } from './step';

export const initLanguages: Step<'languages'> = (raw, adapted) =>
  raw ? listOrOne(raw.acl) : (adapted?.languages ?? []);

export const initRegions: Step<'regions'> = (raw, adapted) =>
  raw ? asList(raw.appliesif?.reg) : (adapted?.regions ?? []);

export const initDeviceTypes: Step<'deviceTypes'> = (raw, adapted) =>
  raw ? asList(raw.appliesif?.dt) : (adapted?.deviceTypes ?? []);

/**
 * Only this exact text counts as published; a missing or differently written state gives false.
 */
export const initIsPublished: Step<'isPublished'> = (raw, adapted) =>
  raw ? raw.st === 'published' : (adapted?.isPublished ?? false);

export const initIsPremium: Step<'isPremium'> = (raw, adapted) =>
  raw ? isRecordPremium(raw.ent) : (adapted?.isPremium ?? false);

export const initEntitlements: Step<'entitlements'> = (raw, adapted) => {
  if (!raw) return adapted?.entitlements;
  // A package may be one text or a list, and flatMap levels both: 'p1' followed by ['p2', 'p3']
  // gives ['p1', 'p2', 'p3']. Anything else adds nothing.
  const packages = recordsOf(raw.ent).flatMap(({ sp }) => (Array.isArray(sp) || typeof sp === 'string' ? sp : []));
  // Having no packages is told as undefined, so callers never get an empty list from a service
  // item.
  return packages.length ? packages : undefined;
};

export const initIsDvrEnabled: Step<'isDvrEnabled'> = (raw, adapted) => {
  // The real boolean wins over the textual form: de true beside dvr_te 'false' gives true.
  if (typeof raw?.de === 'boolean') return raw.de;
  const text = raw?.dvr_te && String(raw.dvr_te).toLowerCase();
  // Letter case doesn't matter, so 'TRUE' gives true. Any other text, such as 'later', says
  // nothing and leaves the answer to the adapted item, even though there is a service item.
  if (text === 'true' || text === 'false') return text === 'true';
  return adapted?.isDvrEnabled;
};

export const initDvrDuration: Step<'dvrDuration'> = (raw, adapted) => (raw ? raw.dd : adapted?.dvrDuration);

/** A nested record of the service; anything else counts as absent. */
const structure = <Value extends object>(value: Value | undefined): Value | undefined =>
  value && typeof value === 'object' ? value : undefined;

export const initContentRights: Step<'contentRights'> = (raw, adapted) => {
  if (!raw) return adapted?.contentRights;
  const rights = structure(raw.cr);
  // A missing or malformed structure makes the whole field undefined, rather than an object with
  // empty members.
  return (
    rights && {
      startDate: readDate(rights.st_dt),
      startDateRaw: rights.st_dt,
      endDate: readDate(rights.ed_dt),
      endDateRaw: rights.ed_dt,
      regions: asList(rights.reg),
    }
  );
};

export const initAvailability: Step<'availability'> = (raw, adapted) => {
  if (!raw) return adapted?.availability;
  const availability = structure(raw.avail);
  // The flag below is true only for the text 'true'; the boolean true gives false.
  return (
    availability && {
      isAvailable: availability.is_available === 'true',
      availableFrom: readDate(availability.from),
      availableFromRaw: availability.from,
      availableTo: readDate(availability.to),
      availableToRaw: availability.to,
      reason: availability.reason,
    }
  );
};

export const initPricing: Step<'pricing'> = (raw, adapted) => {
  if (!raw) return adapted?.pricing;
  const price = structure(raw.price);
  // The amount may come as a number or a text: '4.99' becomes 4.99.
  return (
    price && {
      type: price.type,
      amount: price.amount ? Number.parseFloat(String(price.amount)) : undefined,
      currency: price.currency,
      validFrom: readDate(price.valid_from),
      validFromRaw: price.valid_from,
      validTo: readDate(price.valid_to),
      validToRaw: price.valid_to,
    }
  );
};

/** The attributes that editors give an item for its details page. */
export function parsePdpAttrs(raw: RawResource | undefined): Record<string, string> {
  const attributes = raw?.cust_pdp_attrs;
  // The attributes come either as a list of name and value pairs or as one plain record, which is
  // returned itself, not copied.
  if (!Array.isArray(attributes)) return structure(attributes) ?? {};
  const byName: Record<string, string> = {};
  // Pairs without a name or a value are skipped, and of two pairs with the same name the later one
  // wins.
  for (const { k, v } of recordsOf(attributes)) if (k && v) byName[k] = v;
  return byName;
}

/** Splits "colour|text". */
export function extractTextAndColor(value: string | undefined): PdpDisplayText | undefined {
  if (!value) return undefined;
  // Parts after the second are dropped: '#f00|Last days|x' gives '#f00' and 'Last days'. Without a
  // bar, the whole value is the colour and the text stays undefined.
  const [colorCode, text] = String(value).split('|');
  return { colorCode, text };
}

export const initPdpExpiryText: Step<'pdpExpiryText'> = (raw, adapted) =>
  raw ? extractTextAndColor(parsePdpAttrs(raw).expire_display_text) : adapted?.pdpExpiryText;

export const initPdpUpComingText: Step<'pdpUpComingText'> = (raw, adapted) =>
  raw ? extractTextAndColor(parsePdpAttrs(raw).upcoming_display_text) : adapted?.pdpUpComingText;
