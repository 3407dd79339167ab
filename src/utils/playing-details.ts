/*
 * Turns the record that plays into the title and lines that the player shows. `getPlayingDetails`
 * hands the record to one of three builders: one for what is on a channel, one for series and one
 * for everything else. Each builder collects the parts that apply and joins those that aren't
 * blank, so a missing field leaves no stray separator. The replay and catch-up checks read the
 * clock, so the same record can give another line later.
 */
import dayjs from 'dayjs';
import { ProgramType, type ResourceRecord, ResourceType } from '../types';
import {
  isAiringContent,
  isExtraContent,
  isMovie,
  isSeriesContentDetails,
  isSportsClip,
  isSportsContent,
  isSportsEvent,
  isSportsHighlight,
} from './content-kinds';
import { getSportsTitle, getWarningText } from './content-texts';
import { isAiringProgramInCatchupWindow, isLiveEventInReplayWindow } from './live-windows';
import { nonBlank } from './values';

/** What the player says about the record that plays. */
export interface PlayingDetails {
  title: string;
  /** The metadata line. */
  result: string;
  /**
   * Set only for a series programme on a channel; a series record has its episode text in `result`
   * instead.
   */
  programSubtitle?: string;
  warningText?: string;
}

export type PlayingDetailsWords = Partial<Record<'season' | 'episode' | 'highlights' | 'replay' | 'extra', string>>;

export interface PlayingDetailsOptions {
  separator: string;
  /**
   * Only "CATCHUP" has an effect, and only on live events: it marks them as a replay even outside
   * their replay window.
   */
  livePlaybackMode?: string;
  /** An airing that was chosen as the latest episode of its series. */
  isLiveAiringEpisode?: boolean;
  words: PlayingDetailsWords;
}

/**
 * The check for a missing time comes first because dayjs reads undefined as the present moment.
 * Two good times give "7:00pm - 8:30pm", a single one gives "7:00pm" without a dash.
 */
const timeRange = (start?: Date, end?: Date) =>
  [start, end]
    .filter((time) => time && dayjs(time).isValid())
    .map((time) => dayjs(time).format('h:mma'))
    .join(' - ');

interface EpisodeName {
  seasonNumber?: number | string;
  episodeNumber?: number | string;
  title?: string;
}
/** "Season 1 Episode 2: Title", with whatever of it is known. */
const episodeText = ({ seasonNumber, episodeNumber, title }: EpisodeName, words: PlayingDetailsWords) => {
  // The word comes only with its number, so a missing season never leaves "Season" standing alone.
  const season = seasonNumber ? [words.season, String(seasonNumber)] : [];
  const episode = episodeNumber ? [words.episode, String(episodeNumber)] : [];
  // The colon needs both sides: without any numbers the inner text is empty and drops out, which
  // leaves just "Title".
  return nonBlank([nonBlank([...season, ...episode]).join(' '), title]).join(': ');
};

const airingDetails = (resource: ResourceRecord, { words }: PlayingDetailsOptions): PlayingDetails => {
  const program = resource.programInfo;
  // Only the record's side is lowercased, so `ProgramType.Series` itself has to be lowercase.
  const isSeriesProgram = program?.programType?.toLowerCase() === ProgramType.Series;
  // An empty title counts as missing here, so the search goes on from series to programme to the
  // airing itself.
  const title = (isSeriesProgram && program?.getSeriesTitle?.()) || program?.getTitle() || resource.getTitle();
  // An airing that is watched from the recording shows no broadcast times. In the subtitle,
  // `title` has to follow the spread, so that the episode's title replaces any that the programme
  // brings.
  return {
    title,
    result: isAiringProgramInCatchupWindow(resource)
      ? ''
      : timeRange(resource.scheduledStartDate, resource.scheduledEndDate),
    programSubtitle: isSeriesProgram
      ? episodeText({ ...program, title: program?.getEpisodeTitle?.() }, words)
      : undefined,
  };
};

const seriesDetails = (resource: ResourceRecord, { words }: PlayingDetailsOptions): PlayingDetails => {
  const { programInfo: program, seriesInfo: series } = resource;
  const seriesTitle = series?.getSeriesTitle() || program?.getSeriesTitle?.();
  // Numbers fall back only when null or undefined: a season 0 in `seriesInfo` hides the
  // programme's number and is then left out of the text. Titles also fall back when empty.
  const episode = {
    seasonNumber: series?.seasonNumber ?? program?.seasonNumber,
    episodeNumber: series?.episodeNumber ?? program?.episodeNumber,
    title: program?.getEpisodeTitle?.() || resource.getTitle(),
  };
  return {
    title: seriesTitle || resource.getTitle(),
    // a record that names no series is the series itself, and its title already stands above
    result: seriesTitle ? episodeText(episode, words) : '',
    warningText: getWarningText(resource),
  };
};

const otherDetails = (resource: ResourceRecord, options: PlayingDetailsOptions): PlayingDetails => {
  const { words, separator, livePlaybackMode } = options;
  const isLiveEvent = resource.contentType === ResourceType.LiveEvent;
  const isTrailer = resource.contentType === ResourceType.Trailer;
  // A trailer gets the film's year, genres and runtime, and is kept out of the extras below.
  const isFilm = isMovie(resource) || isTrailer;
  const isReplay =
    isSportsEvent(resource) || isLiveEventInReplayWindow(resource) || (isLiveEvent && livePlaybackMode === 'CATCHUP');
  const isExtra = isSportsClip(resource) || (isExtraContent(resource) && !isTrailer);
  // Live events are dated by their start and other sports content by the start of its licence; for
  // the rest this is false, and no date is shown.
  const day = isLiveEvent ? resource.eventStartDate : isSportsContent(resource) && resource.licenseWindowStartDate;

  // The order here is the order on screen. Parts that don't apply are false or undefined and
  // become blank texts, so a film of 2020 with one genre and no runtime gives "2020", the
  // separator and "Drama".
  const line = [
    isFilm && resource.releaseYear,
    isFilm && resource.getGenres().join(', '),
    isFilm && resource.formattedRuntime,
    isSportsHighlight(resource) && words.highlights?.toUpperCase(),
    isReplay && words.replay?.toUpperCase(),
    isExtra && words.extra?.toUpperCase(),
    day && dayjs(day).isValid() && dayjs(day).format('D MMM YYYY'),
    isLiveEvent && timeRange(resource.eventStartDate, resource.eventEndDate),
    resource.sportsLeague,
  ];
  return {
    title: getSportsTitle(resource) ?? resource.getTitle(),
    result: nonBlank(line.map((part) => String(part || ''))).join(separator),
    warningText: getWarningText(resource),
  };
};

export const getPlayingDetails = (resource: ResourceRecord, options: PlayingDetailsOptions): PlayingDetails => {
  // what follows on a channel while it plays comes as a programme, and not as an airing of the guide
  const isOnChannel = isAiringContent(resource) || resource.contentType === ResourceType.Program;
  // This test has to exclude the latest-episode airing, which is also an airing of a channel. It
  // goes on to the series builder and shows season and episode in place of broadcast times.
  if (isOnChannel && !options.isLiveAiringEpisode) return airingDetails(resource, options);
  if (isSeriesContentDetails(resource) || options.isLiveAiringEpisode) return seriesDetails(resource, options);
  return otherDetails(resource, options);
};
