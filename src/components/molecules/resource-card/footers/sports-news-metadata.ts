/*
 * Builds the metadata line for rails of sports and news. getSportsNewsMetadata picks one of four
 * builders by the record and the rail's decorators, and passes the same Line on to it. The theme's
 * footer style may replace separators and date formats; the defaults stand beside their use.
 */
import { ContentDecoratorType, ResourceType } from '../../../../types';
import {
  isLiveEventInReplayWindow,
  isNewClip,
  isSportsClip,
  isSportsEvent,
  isSportsHighlight,
} from '../../../../utils';
import type { CardFooterStyle } from '../../../theme';
import type { CardRecord } from '../types';
import { daysFromToday, formatDate, formatTimeRange, wholeDaysSince } from './dates';
import { type FooterMetadata, getVideoType, type TextLookup } from './metadata-formatters';

interface Line {
  record: CardRecord;
  style: CardFooterStyle;
  decorators: readonly string[];
  text: TextLookup;
}

const MAX_DAYS_AGO = 3;
const REPLAY_SEPARATOR = ' • ';

/**
 * An empty dateFormat1 counts as missing here, whereas joined keeps an empty metaSeparator and
 * uses its default only when there is none.
 */
const fullDate = ({ style }: Line, date?: Date) => formatDate(date, style.dateFormat1 || 'D MMMM YYYY');
const joined = ({ style }: Line, parts: readonly (string | undefined)[]) =>
  parts.filter(Boolean).join(style.metaSeparator ?? ' • ');

/**
 * Empty for a record that is neither a replay nor a known kind of video; joined then drops it.
 */
const typeLabel = ({ record, text }: Line) =>
  (isLiveEventInReplayWindow(record) ? text('replay') : getVideoType(record, text)).toUpperCase();

const getNewsLine = (line: Line): FooterMetadata => {
  const date = fullDate(line, line.record.licenseWindowStartDate);
  return { metaData: joined(line, [line.record.programSubType, date]) };
};

/** "Today", "2 days ago", or the date. */
function getReleaseDay(line: Line): string {
  const { text, record } = line;
  const date = record.licenseWindowStartDate;
  // Calendar days decide on today and yesterday, full periods of 24 hours on the rest: a release
  // 72 hours ago gives "3 days ago", one 96 hours ago its date.
  const days = daysFromToday(date);
  if (days === 0) return text('today');
  if (days === -1) return text('yesterday');
  const daysAgo = wholeDaysSince(date);
  // days < 0 keeps future releases out, whose negative daysAgo would pass the limit. It also fails
  // for NaN, so a missing date ends as an empty text.
  return days < 0 && daysAgo <= MAX_DAYS_AGO ? `${daysAgo} ${text('daysAgo')}` : fullDate(line, date);
}

function getOtherMetadata(line: Line): FooterMetadata {
  const { record, style, decorators } = line;
  // Both the theme and the rail must ask for the genre; otherwise the type label comes first.
  const showsGenre = style.useDecorator && decorators.includes(ContentDecoratorType.DetailRail);
  const first = showsGenre ? record.getGenres?.()?.[0] : typeLabel(line);
  return { metaData: joined(line, [first, getReleaseDay(line)]) };
}

function getLiveUpcomingMetadata(line: Line): FooterMetadata {
  const { record, style, text } = line;
  const { eventStartDate, eventEndDate } = record;
  const days = daysFromToday(eventStartDate);
  const day =
    days === 0
      ? text('today')
      : days === 1
        ? text('tomorrow')
        : formatDate(eventStartDate, style.dateFormat ?? 'ddd D MMMM');
  const range = formatTimeRange(eventStartDate, eventEndDate, style.timeFormat ?? 'h:mm a');
  // Upper case covers the day alone, so the time range keeps its "pm".
  return { metaData: joined(line, [day.toUpperCase(), range]) };
}

function getReplaysMetadata(line: Line): FooterMetadata {
  const { record } = line;
  const { text: expiry, colorCode } = record.pdpExpiryText ?? {};
  const date = record.contentType === ResourceType.LiveEvent ? record.eventStartDate : record.licenseWindowStartDate;
  // metaData ends with the separator because subMetaData follows it in a style of its own. The
  // colour applies only to an expiry text, not to the date that stands in for it.
  return {
    metaData: `${typeLabel(line)}${REPLAY_SEPARATOR}`,
    subMetaData: expiry || fullDate(line, date),
    subMetaDataStyle: expiry && colorCode ? { style: { color: colorCode } } : undefined,
  };
}

const isSportsVideo = (record: CardRecord) =>
  isSportsClip(record) || isSportsHighlight(record) || isSportsEvent(record);

/** What kind of sports or news this is, and when it was or will be. */
export function getSportsNewsMetadata(line: Line): FooterMetadata {
  const { record, decorators } = line;
  const canBeReplay = isSportsVideo(record) || isLiveEventInReplayWindow(record);
  // Comes before the other tests, so on this rail a replay gets the line with its expiry instead
  // of its release day.
  if (canBeReplay && decorators.includes(ContentDecoratorType.ReplayHighlightsRail)) return getReplaysMetadata(line);
  if (isNewClip(record)) return getNewsLine(line);
  return record.contentType === ResourceType.LiveEvent ? getLiveUpcomingMetadata(line) : getOtherMetadata(line);
}
