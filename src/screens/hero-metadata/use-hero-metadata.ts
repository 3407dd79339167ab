/*
 * Builds the line below a hero's title, and picks its title and description, for heroes of both
 * sizes. getHeroMetadata chooses a format by the kind of record and hands the parts to join, which
 * drops what is missing, so a format may ask for fields that a record lacks. The hook adds the
 * translated words and, for sport, prefers the event's own title.
 */
import dayjs from 'dayjs';
import type { ResourceRecord } from '../../api';
import { useText } from '../../localization';
import { ResourceType } from '../../types';
import {
  getCompetitionPhase,
  getDisplayDurationFromRuntime,
  getLiveEventReplayDuration,
  isAiringContent,
  isLiveEventInReplayWindow,
  isMovie,
  isNewClip,
  isSeries,
  useToday,
} from '../../utils';

const SEPARATOR = ' • ';
const DATE = 'D MMM YYYY';
const TIME = 'h:mmA';
const GENRES_SHOWN = 3;

/**
 * Zero and empty text are dropped from a line just like undefined and false.
 */
type Part = string | number | undefined | false;
/** The parts that have something to say in one line; nothing when none has. */
const join = (...parts: Part[]) => parts.filter(Boolean).join(SEPARATOR) || undefined;

/**
 * An invalid Date is still an object, so its time is tested too; dayjs would otherwise print
 * "Invalid Date".
 */
const isDate = (date?: Date): date is Date => !!date && !Number.isNaN(date.getTime());
const formatDate = (date?: Date) => (isDate(date) ? dayjs(date).format(DATE) : undefined);

const SPORT_RECORDINGS: readonly string[] = [ResourceType.SportClip, ResourceType.SportHighlight, ResourceType.Event];
const isLiveEvent = ({ contentType }: ResourceRecord) => contentType === ResourceType.LiveEvent;
/** Sport that can be watched at any time. */
const isSportVod = (resource: ResourceRecord) =>
  SPORT_RECORDINGS.includes(resource.contentType) || isLiveEventInReplayWindow(resource);

const durationOf = (seconds?: number) => (seconds ? getDisplayDurationFromRuntime(seconds) : undefined);

/**
 * With one date there's no dash; with none, the inner join gives an empty text, which the outer
 * one drops.
 */
const describeCompetition = ({ sportType, competitionStartDate, competitionEndDate }: ResourceRecord) =>
  join(sportType, [formatDate(competitionStartDate), formatDate(competitionEndDate)].filter(Boolean).join(' - '));

interface Words {
  today: string;
  tomorrow: string;
}

function describeTimes({ eventStartDate: start, eventEndDate: end }: ResourceRecord, words: Words) {
  if (!isDate(start) || !isDate(end)) return undefined;
  const times = `${dayjs(start).format(TIME)} - ${dayjs(end).format(TIME)}`;
  const now = dayjs();
  // An event that has begun shows its times alone. With now at noon on 1 January, 19:00 that day
  // gets "Today" and 9:00 on the 2nd "Tomorrow", as calendar days count and not hours, while the
  // 8th gets its date in capitals.
  if (!dayjs(start).isAfter(now)) return times;
  if (now.isSame(start, 'day')) return join(words.today, times);
  return join(now.add(1, 'day').isSame(start, 'day') ? words.tomorrow : formatDate(start)?.toUpperCase(), times);
}

function describeSportVod(resource: ResourceRecord) {
  const date = isLiveEvent(resource) ? resource.eventStartDate : resource.licenseWindowStartDate;
  return join(formatDate(date)?.toUpperCase(), durationOf(resource.runtime || getLiveEventReplayDuration(resource)));
}

/** What a hero says below its title; nothing for records that have no more to say. */
export function getHeroMetadata(resource: ResourceRecord, words: Words, withMoods = true): string | undefined {
  const genres = resource.getGenres() ?? [];
  const genresAndMoods = join(...genres, ...(withMoods ? (resource.getMoods() ?? []) : []));
  if (resource.contentType === ResourceType.Competition) return describeCompetition(resource);
  if (isSeries(resource) || isAiringContent(resource)) return genresAndMoods;
  if (isMovie(resource)) return join(resource.releaseYear, genresAndMoods, durationOf(resource.runtime));
  // Must come before the next check: an event that can be replayed may still be a live event by
  // type, and would show its times instead of its date and length.
  if (isSportVod(resource)) return describeSportVod(resource);
  if (isLiveEvent(resource)) return describeTimes(resource, words);
  return isNewClip(resource) ? undefined : join(...genres.slice(0, GENRES_SHOWN));
}

/** The texts that heroes of every size share. */
export function useHeroMeatDataMap({ resource }: { resource: ResourceRecord }) {
  const text = useText();
  useToday();
  // Other records have no description and use their plain title, which is also the fallback for
  // sport without an event title.
  const isSport = isSportVod(resource) || isLiveEvent(resource);
  return {
    getMetadata: (withMoods?: boolean) =>
      getHeroMetadata(resource, { today: text('uiLibrary.today'), tomorrow: text('uiLibrary.tomorrow') }, withMoods),
    /** The phase of the competition. */
    description: (isSport && getCompetitionPhase(resource)) || undefined,
    getTitle: () => (isSport && resource.getEventTitle()) || resource.getTitle(),
  };
}
