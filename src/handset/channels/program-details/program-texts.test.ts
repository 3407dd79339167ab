import { describe, expect, it } from 'vitest';
import type { ResourceRecord } from '../../../types';
import { getEpisodeLine, getProgramProgress, getProgramTime } from './program-texts';
import { getStartsInText } from './starts-in';

const NOW = new Date('2027-03-01T19:30:00').getTime();
const MINUTE_MS = 60_000;
const at = (minutes: number) => new Date(NOW + minutes * MINUTE_MS);

it.each([
  [0.5, 'STARTS IN 1 MIN'],
  [1.5, 'STARTS IN 1 MINS'],
  [59, 'STARTS IN 59 MINS'],
  [60, 'STARTS IN 1 HR'],
  [75, 'STARTS IN 1 HR 15 MIN'],
  [120, 'STARTS IN 2 HR'],
  [0, ''],
])('a programme that begins in %d minutes: "%s"', (minutes, text) => {
  const texts = { min: '1 MIN', mins: '{0} MINS', hr: '{0} HR', hrMin: '{0} HR {1} MIN' };
  expect(getStartsInText(at(minutes), NOW, 'STARTS IN ', texts)).toBe(text);
  expect(getStartsInText(at(minutes), NOW, '', texts)).toBe('');
});

it.each([
  [-30, 45, 40, '45 MINS LEFT'],
  [-60, 60, 50, '1 HOUR LEFT'],
  [-123, 123, 50, '2 HOUR 3 MINS LEFT'],
  [-60, 180, 25, '3 HOURS LEFT'],
  [-60, 0, 0, ''],
  [10, 40, 0, ''],
])('from %d to %d minutes: %d percent, "%s"', (start, end, progress, timeRemaining) => {
  const program = { scheduledStartDate: at(start), scheduledEndDate: at(end) } as ResourceRecord;
  expect(getProgramProgress(program, NOW)).toEqual({ progress, timeRemaining });
});

describe('the lines of a sheet', () => {
  const text = ((key: string) => ({ 'uiLibrary.season': 'Season', 'uiLibrary.episode': 'Episode' })[key]) as never;
  const programOf = (programInfo: object, seriesInfo?: object) => ({ programInfo, seriesInfo }) as ResourceRecord;
  const getTitle = () => 'Harbour';
  const getEpisodeTitle = () => 'Finale';
  it.each([
    ['S2 E5: Finale', { programType: 'series', seasonNumber: 2, episodeNumber: 5, getTitle, getEpisodeTitle }, {}],
    ['Season 2 Episode 5', { programType: 'movie', getTitle }, { seasonNumber: 2, episodeNumber: 5 }],
    ['Harbour', { programType: 'event', getTitle }, {}],
  ])('%s', (line, programInfo, seriesInfo) => {
    expect(getEpisodeLine(programOf(programInfo, seriesInfo), text)).toBe(line);
  });
  it('tell when it is on', () => {
    const program = { scheduledStartDate: at(0), scheduledEndDate: at(30) } as ResourceRecord;
    expect(getProgramTime(program)).toBe('7:30pm - 8:00pm');
    expect(getProgramTime({ ...program, scheduledEndDate: undefined })).toBe('');
  });
});
