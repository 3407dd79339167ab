/*
 * Turns the picture, people, playback and preview keys of a service item into record fields, one
 * pure function for each field. The record's constructor hands each of them the service item and
 * the adapted item. When there is a service item, it alone decides: a key that it lacks gives the
 * field's empty form, not the adapted value. The functions share no state and don't build on each
 * other's results, so their order is free.
 */
import { type RawPerson, type ResourceImages, type ResourcePerson, ResourceType } from '../../../types';
import { listOnly, recordsOf, textsOnly } from '../lists';
import { getImageUrl, getLocalizedValue, secondsToFormattedString } from '../localized';
import { listOrOne, type Step } from './step';

/**
 * An empty text counts as missing and gives ResourceType.None. The cast checks nothing, so a kind
 * that the enum lacks passes through as it came.
 */
export const initContentType: Step<'contentType'> = (raw, adapted) =>
  ((raw ? raw.cty : adapted?.contentType) as ResourceType) || ResourceType.None;

export const initImages: Step<'images'> = (raw, adapted) => (raw ? readImages(raw.ia) : (adapted?.images ?? {}));

/**
 * Each picture asks for one fixed key among those that the item lists: with ['0-2x3'], the poster
 * becomes '0-2x3'.
 */
function readImages(keys: string[] | undefined): ResourceImages {
  return {
    poster: getImageUrl(keys, '0-2x3'),
    banner: getImageUrl(keys, '0-16x9'),
    thumbnail: getImageUrl(keys, '0-1x1'),
    landscape: getImageUrl(keys, '0-3x1'),
    portrait: getImageUrl(keys, '0-9x16'),
    posterV2: getImageUrl(keys, '11-16x9'),
    title: getImageUrl(keys, '12-16x9'),
  };
}

/**
 * Entries that aren't texts are dropped: ['0-2x3', 2, null, {}] gives ['0-2x3'].
 */
export const initSupportedImageAspectRatios: Step<'supportedImageAspectRatios'> = (raw, adapted) =>
  raw ? textsOnly(raw.ia) : adapted?.supportedImageAspectRatios;

export const initRuntime: Step<'runtime'> = (raw, adapted) => (raw ? raw.rt : adapted?.runtime);

export const initDuration: Step<'duration'> = (raw, adapted) => {
  if (!raw) return adapted?.duration;
  // A duration given as a text is dropped, while the runtime above passes on whatever came.
  return typeof raw.dur === 'number' ? raw.dur : undefined;
};

export const initFormattedRuntime: Step<'formattedRuntime'> = (raw, adapted) => {
  if (!raw) return adapted?.formattedRuntime ?? '';
  // Missing and 0 both give an empty text; 5400 seconds give '1h 30m'.
  return raw.rt ? secondsToFormattedString(Number(raw.rt)) : '';
};

export const initReleaseYear: Step<'releaseYear'> = (raw, adapted) => (raw ? raw.r : adapted?.releaseYear);

export const initCast: Step<'cast'> = (raw, adapted) => (raw ? readPeople(raw.locs) : (adapted?.cast ?? []));

export const initDirectors: Step<'directors'> = (raw, adapted) =>
  raw ? readPeople(raw.lodr) : (adapted?.directors ?? []);

/**
 * The steps above may use this constant before its declaration, because they run only after the
 * module has loaded.
 */
const readPeople = (people: RawPerson[] | undefined): ResourcePerson[] =>
  recordsOf(people).map((person) => ({
    id: person.id,
    // The name is looked up at each call, so a person holds a function, which JSON drops.
    getName: (lang = 'en') => getLocalizedValue(person.lon, lang),
    imageUrl: getImageUrl(person.ia, '0-1x1'),
  }));

export const initVideoQuality: Step<'videoQuality'> = (raw, adapted) => (raw ? raw.vq : adapted?.videoQuality);

export const initVideoCodec: Step<'videoCodec'> = (raw, adapted) =>
  raw ? listOrOne(raw.vidc) : (adapted?.videoCodec ?? []);

export const initStreamingUrls: Step<'streamingUrls'> = (raw, adapted) => {
  if (!raw) return adapted?.streamingUrls;
  return raw.ap_url ? { dash: raw.ap_url.dash, hls: raw.ap_url.hls } : undefined;
};

export const initMarkers: Step<'markers'> = (raw, adapted) => {
  if (!raw) return adapted?.markers ?? [];
  // A value that isn't a list, such as {}, gives no markers instead of an error.
  return recordsOf(raw.mar).map((marker) => ({ type: marker.t, startTime: marker.m_st, endTime: marker.m_ed }));
};

export const initSubtitleTrackLanguages: Step<'subtitleTrackLanguages'> = (raw, adapted) =>
  raw ? listOrOne(raw.txt_lg) : (adapted?.subtitleTrackLanguages ?? []);

/**
 * Reads the same key as the track languages, but passes it on as it came: a missing one stays
 * undefined instead of becoming an empty list.
 */
export const initSupportedSubtitleLanguages: Step<'supportedSubtitleLanguages'> = (raw, adapted) =>
  raw ? raw.txt_lg : adapted?.supportedSubtitleLanguages;

export const initTrailerIds: Step<'trailerIds'> = (raw, adapted) => (raw ? listOnly(raw.tids) : adapted?.trailerIds);

export const initFreePreview: Step<'freePreview'> = (raw, adapted) => (raw ? raw.fp : adapted?.freePreview);

export const initProgressOffset: Step<'progressOffset'> = (raw, adapted) =>
  raw ? raw.offset : adapted?.progressOffset;

export const initSmartWatchActionType: Step<'smartWatchActionType'> = (raw, adapted) =>
  raw ? ((raw.actionType || undefined) as ReturnType<Step<'smartWatchActionType'>>) : adapted?.smartWatchActionType;

export const initAopCount: Step<'aopCount'> = (raw, adapted) => (raw ? raw.cust_aop_cnt : adapted?.aopCount);
