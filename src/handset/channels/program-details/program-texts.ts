import dayjs from 'dayjs';
import type { useText } from '../../../localization';
import type { ResourceRecord } from '../../../types';

const HOUR_MS = 3_600_000;
const MINUTE_MS = 60_000;

/** "7:30pm - 8:00pm" */
export function getProgramTime({ scheduledStartDate, scheduledEndDate }: ResourceRecord): string {
  if (!scheduledStartDate || !scheduledEndDate) return '';
  return [scheduledStartDate, scheduledEndDate].map((date) => dayjs(date).format('h:mma')).join(' - ');
}

/** "S2 E5: Finale", "Season 2 Episode 5", or the title. */
export function getEpisodeLine({ programInfo, seriesInfo }: ResourceRecord, text: ReturnType<typeof useText>): string {
  const title = programInfo?.getEpisodeTitle?.() || programInfo?.getTitle() || '';
  const own = [programInfo?.seasonNumber, programInfo?.episodeNumber];
  if (programInfo?.programType === 'series' && own[0] && own[1] && title) return `S${own[0]} E${own[1]}: ${title}`;
  const season = own[0] || seriesInfo?.seasonNumber;
  const episode = own[1] || seriesInfo?.episodeNumber;
  if (!season || !episode) return title;
  return `${text('uiLibrary.season')} ${season} ${text('uiLibrary.episode')} ${episode}`;
}

function getTimeRemaining(left: number): string {
  const hours = Math.floor(left / HOUR_MS);
  const minutes = Math.floor((left % HOUR_MS) / MINUTE_MS);
  if (hours && minutes) return `${hours} HOUR ${minutes} MINS LEFT`;
  if (hours) return `${hours} HOUR${hours > 1 ? 'S' : ''} LEFT`;
  return minutes ? `${minutes} MINS LEFT` : '';
}

/** How far a programme has got, in percent, and how long it still takes; 0 and nothing when it isn't on. */
export function getProgramProgress({ scheduledStartDate, scheduledEndDate }: ResourceRecord, now = Date.now()) {
  const start = scheduledStartDate?.getTime() ?? Number.NaN;
  const end = scheduledEndDate?.getTime() ?? Number.NaN;
  if (!(start < now && now < end)) return { progress: 0, timeRemaining: '' };
  return { progress: ((now - start) / (end - start)) * 100, timeRemaining: getTimeRemaining(end - now) };
}
