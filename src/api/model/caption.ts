import { getLocalizedValues } from './localized';
import type { RawResource } from './raw-resource';

/** A tag under a title: premium mark, picture or sound quality, or the age rating. */
export interface RatingEntry {
  rating: string;
  ratingIcon?: string;
  ageRating?: boolean;
}

/** Chooses the parts of a caption line, such as year, genre and run time. */
export type CaptionMetadataAdapter = (
  readTexts: typeof getLocalizedValues,
  lang: string,
  raw: RawResource,
  extra?: unknown,
) => string[];

export type RatingMetadataAdapter = (raw: RawResource) => RatingEntry[];

export function getResourceCaptionMetadata(
  lang: string,
  raw: RawResource | undefined,
  captionMetadataAdapter?: CaptionMetadataAdapter,
  extra?: unknown,
): string {
  if (!raw || !captionMetadataAdapter) return '';
  return captionMetadataAdapter(getLocalizedValues, lang, raw, extra).join(' • ');
}

export function getResourceRatingMetadata(
  raw: RawResource | undefined,
  ratingMetadataAdapter?: RatingMetadataAdapter,
): RatingEntry[] {
  if (!raw) return [];
  if (ratingMetadataAdapter) return [...ratingMetadataAdapter(raw)];

  const entries: RatingEntry[] = [];
  if (raw.pr) entries.push({ rating: 'Premium', ratingIcon: 'premium_rating' });
  if (raw.vq) entries.push({ rating: '4K UHD' });
  if (raw.aq) entries.push({ rating: 'Dolby Atmos', ratingIcon: 'dolby' });
  const ageRating = raw.rat?.[0];
  if (ageRating) entries.push({ rating: String(ageRating.v ?? ''), ageRating: true });
  return entries;
}
