import { ContentBadgeContext, type ResourceRecord, type TagColorMap } from '../types';
import { isSportsContent } from './content-kinds';
import { nonBlank } from './values';

type TextGetter = (language?: string) => string | undefined;
type TagsGetter = (language?: string) => string[] | undefined;

/** Rating and advisory in one text. */
export const getRatingAdvisory = (rating?: string | null, advisory?: string | null, isAdvisoryFirst = false): string =>
  nonBlank(isAdvisoryFirst ? [advisory, rating] : [rating, advisory]).join('');

/** What the record warns of: its first custom tag. */
export const getWarningText = (resource?: { getCustomTag1?: TextGetter } | null): string | undefined =>
  resource?.getCustomTag1?.('en') || undefined;

export const isSubtitlesAvailable = (languages: unknown): boolean =>
  Array.isArray(languages) && languages.some((language) => typeof language === 'string' && language.trim() !== '');

interface SportsRecord {
  contentType?: string;
  competitionStage?: unknown;
  sportsLeague?: unknown;
  getShortDescription?: TextGetter;
  getEventTitle?: TextGetter;
}
const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

const stageAndDescription = (resource: SportsRecord) =>
  nonBlank([trimmed(resource.competitionStage), trimmed(resource.getShortDescription?.())]).join(' - ');

/** "Event: stage - description" for sports, with whatever of it the record has. */
export const getSportsTitle = (resource?: SportsRecord | null): string | undefined => {
  if (!resource || !isSportsContent(resource)) return undefined;
  return nonBlank([trimmed(resource.getEventTitle?.()), stageAndDescription(resource)]).join(': ') || undefined;
};

/** "League : stage - description" for sports. */
export const getCompetitionPhase = (resource?: SportsRecord | null): string =>
  resource && isSportsContent(resource)
    ? nonBlank([trimmed(resource.sportsLeague), stageAndDescription(resource)]).join(' : ')
    : '';

export interface ContentBadge {
  text: string;
  style: { backgroundColor?: string };
  additionalTextStyles: { color?: string };
}
type Tagged = Partial<
  Record<'getContentTagForHero' | 'getContentTagApartHero' | 'getTags' | 'getDisplayTags', TagsGetter>
>;

const TAG_GETTERS = {
  [ContentBadgeContext.HeroCard]: 'getContentTagForHero',
  [ContentBadgeContext.Details]: 'getContentTagApartHero',
  [ContentBadgeContext.Other]: 'getTags',
} as const satisfies Record<ContentBadgeContext, keyof Tagged>;

/** The badge that a record shows in this place: its first tag, in the tag's colours. */
export const getContentBadge = (
  resource: Tagged | ResourceRecord | null | undefined,
  context: ContentBadgeContext,
  colors: TagColorMap | null | undefined,
): ContentBadge | undefined => {
  const record = resource as Tagged | null | undefined;
  const tags = record?.[TAG_GETTERS[context]]?.();
  const text = (tags?.length ? tags : record?.getDisplayTags?.())?.[0];
  if (!text) return undefined;
  const own = colors?.[text.toLowerCase()];
  return {
    text,
    style: { backgroundColor: own?.backgroundColor ?? colors?.default?.backgroundColor },
    additionalTextStyles: { color: own?.textColor ?? colors?.default?.textColor },
  };
};
