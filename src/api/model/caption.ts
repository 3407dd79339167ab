import type { CaptionMetadataAdapter, RatingEntry, RatingMetadataAdapter, RawResource } from '../../types';
import { getLocalizedValues } from './localized';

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
