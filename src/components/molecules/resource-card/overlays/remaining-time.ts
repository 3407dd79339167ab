import type { StringGroup } from '../../../../types';

const MINUTE_MS = 60_000;

const countKey = (count: number, one: string, many: string) => (count === 0 ? '' : count === 1 ? one : many);

/** "1 hr 30 mins remaining", from the texts of that section; nothing in the last minute. */
export function getRemainingTimeText(end: Date | undefined, texts: StringGroup | string | undefined): string {
  const remainingMs = end ? new Date(end).getTime() - Date.now() : 0;
  if (!(remainingMs > 0) || typeof texts !== 'object') return '';
  const totalMinutes = Math.floor(remainingMs / MINUTE_MS);
  const hours = Math.floor(totalMinutes / 60);
  const minutes = totalMinutes % 60;
  const hourKey = countKey(hours, 'hour', 'hours');
  const minuteKey = hours ? countKey(minutes, 'Minute', 'Minutes') : countKey(minutes, 'minute', 'minutes');
  const text = texts[hourKey + minuteKey];
  if (typeof text !== 'string') return '';
  // A text has places only for what it names.
  const [first, second] = [hours, minutes].filter(Boolean);
  return text.replace('{0}', String(first)).replace('{1}', String(second));
}
