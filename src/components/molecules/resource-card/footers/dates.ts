import dayjs from 'dayjs';

type Moment = Date | string | undefined;

/** Nothing for a date that is missing or can't be read. */
export function formatDate(date: Moment, format: string): string {
  const day = date ? dayjs(date) : undefined;
  return day?.isValid() ? day.format(format) : '';
}

/** Calendar days from today, in local time: 1 for tomorrow. */
export const daysFromToday = (date: Moment): number =>
  date ? dayjs(date).startOf('day').diff(dayjs().startOf('day'), 'day') : Number.NaN;

/** Whole periods of 24 hours since then. */
export const wholeDaysSince = (date: Moment): number => dayjs().diff(dayjs(date), 'day');

/** "7:30pm - 9:00pm"; nothing unless both ends are known. */
export function formatTimeRange(start: Moment, end: Moment, format: string): string {
  const times = [formatDate(start, format), formatDate(end, format)];
  return times.every(Boolean) ? times.join(' - ') : '';
}
