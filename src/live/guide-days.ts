import dayjs from 'dayjs';
import type { EpgDateRange } from '../types';
import type { EPGSDKConfig } from './epg-sdk';

const DEFAULT_DAYS = 7;
const LOCAL_FORM = 'YYYY-MM-DDTHH:mm:ss.SSSZ';

/** The days that the guide offers, from the first one back to the last one ahead. */
export function getAvailableDates(
  { dayRange, allowCatchUp = false }: EPGSDKConfig = {},
  now = dayjs(),
): EpgDateRange[] {
  const count = dayRange || DEFAULT_DAYS;
  const daysBack = allowCatchUp ? Math.floor((count - 1) / 2) : 0;
  return Array.from({ length: count }, (_, index) => {
    const day = now.add(index - daysBack, 'day');
    return { startDate: day.startOf('day').format(LOCAL_FORM), endDate: day.endOf('day').format(LOCAL_FORM) };
  });
}

/** What the guide service is asked for: whole local days, in its own time and to the second. */
export function getGuideRequest({ startDate, endDate }: EpgDateRange): { start: string; end: string } | undefined {
  const start = dayjs(startDate).startOf('day');
  const end = dayjs(endDate).endOf('day');
  if (!start.isValid() || !end.isValid()) return undefined;
  const toSecond = (time: dayjs.Dayjs) => time.toISOString().replace(/\.\d+/, '');
  return { start: toSecond(start), end: toSecond(end) };
}
