import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ProgramInfo, ResourceRecord, SeriesInfo } from '../types';
import {
  getChildResourceType,
  getCompetitionPhase,
  getContentBadge,
  getCurrentLiveProgram,
  getLiveEventReplayDuration,
  getNextProgram,
  getPlayingDetails,
  getProgramData,
  getRatingAdvisory,
  getSeriesResourceId,
  getSportsTitle,
  isAiringProgramInCatchupWindow,
  isComingSoon,
  isEpisode,
  isLive,
  isLiveContent,
  isLiveEventInReplayWindow,
} from '.';

const NOW = new Date('2027-01-10T12:00:00Z');
beforeEach(() => vi.useFakeTimers({ now: NOW }));
afterEach(() => vi.useRealTimers());

const hours = (offset: number) => new Date(NOW.getTime() + offset * 3_600_000);
const record = (fields: Partial<ResourceRecord>) =>
  ({ id: '', getTitle: () => '', getGenres: () => [], ...fields }) as ResourceRecord;

describe('content kinds', () => {
  it('takes a record or its kind', () => {
    expect([isEpisode('tvepisode'), isEpisode(record({ contentType: 'webepisode' })), isEpisode('tvseries')]).toEqual([
      true,
      true,
      false,
    ]);
    expect([isEpisode(undefined), isEpisode(null), isLive(undefined)]).toEqual([false, false, false]);
    expect([isLive('live'), isLiveContent('live'), isLiveContent('airing')]).toEqual([true, false, true]);
  });

  it('finds what belongs to a series', () => {
    expect(['tvseries', 'webseason', 'movie', undefined].map((kind) => getChildResourceType(kind))).toEqual([
      'tvepisode',
      'webepisode',
      'movie',
      undefined,
    ]);
    const episode = record({ id: 'e1', contentType: 'tvepisode', seriesInfo: { seriesId: 's1' } as SeriesInfo });
    expect([episode, record({ id: 'm1', contentType: 'movie' }), undefined].map(getSeriesResourceId)).toEqual([
      's1',
      'm1',
      undefined,
    ]);
  });
});

describe('live windows', () => {
  const event = (eventEndDate?: Date, eventReplayEndDate?: Date, isDvrEnabled = true) =>
    record({ contentType: 'liveevent', isDvrEnabled, eventStartDate: hours(-3), eventEndDate, eventReplayEndDate });

  it.each([
    ['over, and its recording lasts', event(hours(-1), hours(1)), true],
    ['the last moment of the recording', event(hours(-1), hours(0)), true],
    ['still on', event(hours(1), hours(2)), false],
    ['the recording is gone', event(hours(-2), hours(-1)), false],
    ['no recording', event(hours(-1), hours(1), false), false],
    ['no end of the recording', event(hours(-1), undefined), false],
    ['an unreadable end', event(new Date('soon'), hours(1)), false],
    ['no record', undefined, false],
  ])('replay of an event: %s', (_case, resource, expected) => {
    expect(isLiveEventInReplayWindow(resource)).toBe(expected);
  });

  it('lets the channel decide about recording', () => {
    const airing = (channel: boolean | undefined, own?: boolean) =>
      isAiringProgramInCatchupWindow({
        contentType: 'airing',
        scheduledEndDate: hours(-1),
        isDvrEnabled: own,
        channelInfo: channel === undefined ? undefined : ({ dvrEnabled: channel } as ResourceRecord['channelInfo']),
      });
    expect([airing(undefined, true), airing(false, true), airing(true, false), airing(undefined)]).toEqual([
      true,
      false,
      true,
      false,
    ]);
  });

  it('measures the recording in whole seconds', () => {
    expect(getLiveEventReplayDuration(event(hours(-1), undefined))).toBe(7200);
    expect(getLiveEventReplayDuration(event(undefined, undefined))).toBeUndefined();
  });

  it('compares dates with now', () => {
    expect([isComingSoon(hours(1)), isComingSoon(hours(-1)), isComingSoon(undefined), isComingSoon('?')]).toEqual([
      true,
      false,
      false,
      false,
    ]);
    expect(isLiveContent({ startDate: hours(0), endDate: hours(1) })).toBe(true);
    expect(isLiveContent({ startDate: hours(-1), endDate: hours(0) })).toBe(false);
    expect(isLiveContent({ startDate: hours(-1) })).toBe(false);
  });
});

describe('guide', () => {
  const airing = (id: string, start: number, end: number) =>
    record({ id, contentType: 'airing', scheduledStartDate: hours(start), scheduledEndDate: hours(end) });
  const programs = [airing('a', -2, -1), airing('b', -1, 1), airing('c', 1, 2)];

  it('finds what is on air and what follows', () => {
    expect(getCurrentLiveProgram({ programs })?.id).toBe('b');
    expect(getNextProgram({ programs })?.id).toBe('c');
    expect(getNextProgram({ programs: programs.slice(0, 2) })).toBeUndefined();
    expect(getNextProgram({ programs: programs.slice(0, 1) })).toBeUndefined();
  });

  it('finds a pressed programme by place or id', () => {
    expect(getProgramData(programs, { id: 'a', programIndex: 2 })?.id).toBe('c');
    expect(getProgramData(programs, { id: 'b', programIndex: 0 })?.id).toBe('b');
  });
});

describe('texts of a record', () => {
  it('names sports by event, stage and description', () => {
    const match = {
      contentType: 'sporthighlight',
      getEventTitle: () => ' Cup ',
      getShortDescription: () => 'A v B',
      competitionStage: 'Final',
      sportsLeague: 'League',
    };
    expect(getSportsTitle(match)).toBe('Cup: Final - A v B');
    expect(getCompetitionPhase(match)).toBe('League : Final - A v B');
    expect(getSportsTitle({ contentType: 'sportclip' })).toBeUndefined();
    expect(getSportsTitle({ ...match, contentType: 'movie' })).toBeUndefined();
    expect(getCompetitionPhase({ ...match, contentType: 'movie' })).toBe('');
  });

  it('joins rating and advisory without blanks', () => {
    expect([
      getRatingAdvisory('M', 'V'),
      getRatingAdvisory('M', 'V', true),
      getRatingAdvisory('M', ' ', true),
      getRatingAdvisory(),
    ]).toEqual(['MV', 'VM', 'M', '']);
  });

  it('chooses the badge by place, and its colours by tag or default', () => {
    const resource = { getContentTagForHero: () => ['New'], getDisplayTags: () => ['Other'] };
    const colors = { new: { backgroundColor: 'red' }, default: { backgroundColor: 'grey', textColor: 'white' } };
    expect(getContentBadge(resource, 'hero-card', colors)).toEqual({
      text: 'New',
      style: { backgroundColor: 'red' },
      additionalTextStyles: { color: 'white' },
    });
    expect(getContentBadge(resource, 'details', colors)?.text).toBe('Other');
    expect(getContentBadge({ getTags: () => [] }, 'other', colors)).toBeUndefined();
  });
});

describe('what the player says', () => {
  const words = { season: 'Season', episode: 'Episode', highlights: 'Highlights', replay: 'Replay', extra: 'Extra' };
  const details = (fields: Partial<ResourceRecord>, isLiveAiringEpisode = false) =>
    getPlayingDetails(record(fields), { separator: ' • ', words, isLiveAiringEpisode });
  const program = {
    programType: 'series',
    seasonNumber: 1,
    episodeNumber: 2,
    getTitle: () => 'Program',
    getSeriesTitle: () => 'Show',
    getEpisodeTitle: () => 'Pilot',
  } as ProgramInfo;
  const airing = {
    contentType: 'airing',
    scheduledStartDate: new Date('2027-01-10T12:00'),
    scheduledEndDate: new Date('2027-01-10T13:30'),
  } as const;

  it.each(['airing', 'program'] as const)('names what a channel shows by its programme, be it %s', (contentType) => {
    expect(details({ ...airing, contentType, programInfo: program })).toEqual({
      title: 'Show',
      programSubtitle: 'Season 1 Episode 2: Pilot',
      result: '12:00pm - 1:30pm',
    });
  });

  it('names a film on a channel by itself, and an airing that was chosen as an episode by its series', () => {
    expect(details({ ...airing, programInfo: { ...program, programType: 'movie' } })).toMatchObject({
      title: 'Program',
      programSubtitle: undefined,
    });
    expect(details({ ...airing, programInfo: program }, true)).toMatchObject({
      title: 'Show',
      result: 'Season 1 Episode 2: Pilot',
    });
  });

  it('names an episode by its series, and anything else by itself', () => {
    const seriesInfo = { seasonNumber: 1, episodeNumber: 2, getSeriesTitle: () => 'Show' } as unknown as SeriesInfo;
    expect(details({ contentType: 'tvepisode', getTitle: () => 'Pilot', seriesInfo })).toMatchObject({
      title: 'Show',
      result: 'Season 1 Episode 2: Pilot',
    });
    const film = { releaseYear: 2020, formattedRuntime: '1h 30m', getGenres: () => ['Drama', 'War'] };
    expect(details({ contentType: 'movie', getTitle: () => 'Film', ...film })).toMatchObject({
      title: 'Film',
      result: '2020 • Drama, War • 1h 30m',
    });
    expect(details({ contentType: 'sporthighlight', getTitle: () => 'Goals', sportsLeague: 'League' })).toMatchObject({
      title: 'Goals',
      result: 'HIGHLIGHTS • League',
    });
  });
});
