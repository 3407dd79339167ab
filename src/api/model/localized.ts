import type { LocalizedText, LocalizedTexts } from '../../types';
import { asList, isText, recordsOf } from './lists';

/** The text in a language, else in the first language present, else "". */
export function getLocalizedValue(values: LocalizedText | undefined, lang: string): string {
  const texts = recordsOf(values);
  return (texts.find((entry) => entry.lang === lang) ?? texts[0])?.n ?? '';
}

/** The texts in a language. Unlike single texts, lists don't fall back to another language. */
export function getLocalizedValues(values: LocalizedTexts | undefined, lang: string): string[] {
  const entry = recordsOf(values).find((value) => value.lang === lang);
  return entry ? [entry.n].flat().filter(isText) : [];
}

/**
 * The first image key that contains the given one ("0-16x9"). Containment, not equality: "2-16x9" is found in
 * "12-16x9" when that stands first.
 */
export function getImageUrl(keys: string[] | undefined, key: string): string | undefined {
  return asList(keys).find((candidate) => typeof candidate === 'string' && candidate.includes(key));
}

/** A run time as "1h 30m", or "1hr 30min" in the long form. */
export function secondsToFormattedString(seconds: number, long = false): string {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds - hours * 3600) / 60);
  const minutesText = `${minutes}${long ? 'min' : 'm'}`;
  return hours > 0 ? `${hours}${long ? 'hr' : 'h'} ${minutesText}` : minutesText;
}
