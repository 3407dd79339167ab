/*
 * Turns a card record into display texts: a metadata line, a title and a notice of how long it can
 * still be watched. getMetadata picks a formatter by the kind of record, and sports branch once
 * more into recordings, live events and the rest. Words come from the lookup that the caller
 * passes in, so nothing is stored here, but lines with "Today" or "Tomorrow" change with the
 * clock.
 */
import { ResourceType } from '../../../../types';
import {
  isChannel,
  isMovie,
  isNewClip,
  isSportsClip,
  isSportsContent,
  isSportsEvent,
  isSportsHighlight,
  isTvContent,
  nonBlank,
} from '../../../../utils';
import type { TextStyle } from '../../../theme';
import type { CardRecord } from '../types';
import { daysFromToday, formatDate, formatTimeRange } from './dates';

// The metadata line of search results. Rails of sports and news have a line of their own, see sports-news-metadata.ts.

/** Gives the library's text of that key. */
export type TextLookup = (key: string) => string;

export interface FooterMetadata {
  metaData: string;
  /** Follows the line in a style of its own. */
  subMetaData?: string;
  subMetaDataStyle?: TextStyle & { readonly style?: { readonly color: string } };
}

const SEPARATOR = ' • ';
const LIST_SEPARATOR = ', ';

/**
 * Drops undefined and empty parts first, so that no separator is left next to a gap.
 */
const joined = (parts: readonly (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

const genresAndMoods = ({ getGenres, getMoods }: CardRecord) =>
  joined([getGenres?.()?.join(LIST_SEPARATOR), getMoods?.()?.join(LIST_SEPARATOR)], LIST_SEPARATOR);

/**
 * The separator belongs to the year, not to the join: a film of 2024 without genres or moods gives
 * "2024 • ", which the tests expect.
 */
export const getMovieMetadata = (record: CardRecord): FooterMetadata => ({
  metaData: (record.releaseYear ? `${record.releaseYear}${SEPARATOR}` : '') + genresAndMoods(record),
});

export const getShowsMetadata = (record: CardRecord): FooterMetadata => ({ metaData: genresAndMoods(record) });

export const getNewsMetadata = ({ licenseWindowStartDate, programSubType }: CardRecord): FooterMetadata => ({
  metaData: joined([programSubType, formatDate(licenseWindowStartDate, 'D MMMM YYYY')], SEPARATOR),
});

export const getGeneralMetadata = ({ getGenres }: CardRecord): FooterMetadata => ({
  metaData: getGenres?.()?.[0] ?? '',
});

/**
 * The first match wins. An empty result means that the record is none of these, and
 * getSportsMetadata relies on that to go on to live events.
 */
export function getVideoType(record: CardRecord, text: TextLookup): string {
  if (isSportsHighlight(record)) return text('highlights');
  if (isSportsClip(record)) return text('extras');
  return isSportsEvent(record) ? text('replay') : '';
}

function getUpcomingLiveMetadata(record: CardRecord, text: TextLookup): FooterMetadata {
  const { eventStartDate, eventEndDate } = record;
  // Without a start date this is NaN, which equals neither 0 nor 1; the formatted date and the
  // time range are then empty too, and so is the whole line.
  const days = daysFromToday(eventStartDate);
  const day =
    days === 0 ? text('today') : days === 1 ? text('tomorrow') : formatDate(eventStartDate, 'ddd D MMM').toUpperCase();
  return { metaData: joined([day, formatTimeRange(eventStartDate, eventEndDate, 'h:mma')], SEPARATOR) };
}

export function getSportsMetadata(record: CardRecord, text: TextLookup): FooterMetadata {
  const label = getVideoType(record, text).toUpperCase();
  if (label) return { metaData: joined([label, formatDate(record.licenseWindowStartDate, 'D MMM YYYY')], SEPARATOR) };
  return record.contentType === ResourceType.LiveEvent
    ? getUpcomingLiveMetadata(record, text)
    : getGeneralMetadata(record);
}

/** The line that tells what kind of content this is. */
export function getMetadata(record: CardRecord, text: TextLookup): FooterMetadata {
  // The order matters, as the first match decides: competitions, categories and collections are
  // named by their kind before the record is tested as a film, show, news clip or sports. What
  // matches nothing gets its first genre.
  const { contentType, resContainerType } = record;
  if (contentType === ResourceType.Competition) return { metaData: text('competition') };
  if (contentType === ResourceType.Category) return { metaData: text('category') };
  if (resContainerType === 'Collection') return { metaData: text('collection') };
  if (isMovie(record)) return getMovieMetadata(record);
  if (isTvContent(record)) return getShowsMetadata(record);
  if (isNewClip(record)) return getNewsMetadata(record);
  if (isSportsContent(record)) return getSportsMetadata(record, text);
  if (isChannel(record)) return { metaData: text('channel') };
  return getGeneralMetadata(record);
}

/** "Title: stage - description | league" of sports content. The cards' overlays have a title without the league. */
export function getSportsTitle(record: CardRecord): string | undefined {
  if (!isSportsContent(record)) return undefined;
  // An empty event title falls through to the plain title, which ?? would not do.
  const title = record.getEventTitle?.() || record.getTitle?.();
  const rest = nonBlank([record.getShortDescription?.(), record.sportsLeague?.trim()]).join(' | ');
  // Stage "Semi", description "A v B" and league "League" give the rest "A v B | League" and the
  // tail "Semi - A v B | League". The colon appears only when both title and tail have text.
  const tail = nonBlank([record.competitionStage, rest]).join(' - ');
  return joined([title, tail], ': ');
}

export const getFooterTitle = (record: CardRecord): string =>
  (isSportsContent(record) ? getSportsTitle(record) : record.getTitle?.()) ?? '';

/**
 * At most one of the two texts is filled: eventDate for a plain notice, subMetaData for one that
 * stands out.
 */
export interface ExpiryMetadata {
  eventDate: string;
  subMetaData: string;
  subMetaDataStyle?: { textColorToken: 'error' | 'warning' };
}

const LAST_WARNING_DAY = 3;

/** How long a record can still be watched; the last days stand out. */
export function getExpiryMetaData(
  daysLeft: number,
  hoursLeft: number,
  dayLimit: number,
  text: TextLookup,
): ExpiryMetadata {
  // With a limit of 7, 8 days give no text, 5 days a plain notice, 3 days a warning, and 1 day an
  // error colour.
  if (daysLeft > dayLimit) return { eventDate: '', subMetaData: '' };
  if (daysLeft === 0) {
    const words = text(hoursLeft > 1 ? 'hoursLeftToView' : 'hourLeftToView');
    return { eventDate: '', subMetaData: `${hoursLeft} ${words}`, subMetaDataStyle: { textColorToken: 'error' } };
  }
  const days = `${daysLeft} ${text(daysLeft > 1 ? 'daysLeftToView' : 'dayLeftToView')}`;
  if (daysLeft < 0 || daysLeft > LAST_WARNING_DAY) return { eventDate: days, subMetaData: '' };
  return {
    eventDate: '',
    subMetaData: days,
    subMetaDataStyle: { textColorToken: daysLeft === 1 ? 'error' : 'warning' },
  };
}
